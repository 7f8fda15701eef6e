// The comments of a video, one after the other. They cheer the Vidstar up, or don't.
#pragma once
#include <vector>

#include "data/Link.h"
#include "platform/core/Ref.h"
#include "ui/framework/UIGenericScreen.h"

namespace DAO {
struct Video;
}
class UICommentBox;

class UIVideoComments : public UIGenericScreen {
public:
    void OnButtonClose();
    void OnSkip();

    DAO::Link<DAO::Video> video;  // set before it opens

    // ---- Set by its template.
    std::vector<platform::Ref<UICommentBox>> commentRows;

    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void OnDisable() override;
};
