// Everything about one video: figures, what it was made with, comments, and trouble over copyright.
#pragma once
#include <vector>

#include "data/Link.h"
#include "platform/core/Ref.h"
#include "ui/framework/UIGenericScreen.h"

namespace DAO {
struct Video;
}
class Termometer;
class UICommentBox;

class UIVideoDetailsScreen : public UIGenericScreen {
public:
    void onClickBox(int index);  // 0 details, 1 comments
    void LBClick();
    void RBClick();
    void OnAlt();
    void OnButtonResolveStrike();
    void OnPromote();
    void OnButtonClose();
    void setTemperatura(float value);

    DAO::Link<DAO::Video> video;  // set before it opens
    bool commentsb = false;       // open on the comments

    // ---- Set by its template.
    platform::Ref<Termometer> trending1_termo, trending2_termo;
    std::vector<platform::Ref<UICommentBox>> commentsGO;

    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void OnDisable() override;
};
