// The comments of a video, one after the other. They cheer the Vidstar up, or don't.
#pragma once
#include <vector>

#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Label;
}
class UICommentBox;

class UIVideoComments : public UIWindowScreen {
public:
    // ---- Set by its template.
    platform::Ref<platform::Label> title;
    std::vector<platform::Ref<UICommentBox>> commentRows;
    platform::Ref<platform::Button> skipLeyenda;

    void FillData() override;
    void Out(delegate_OutFinished callback) override;

private:
    platform::Routine Reveal();

    bool skip = false;
};
