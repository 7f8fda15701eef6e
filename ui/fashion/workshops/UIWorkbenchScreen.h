// What the screens of the workbenches have in common: tabs of things to choose from, and a live picture of
// the Vidstar, who tries on what is chosen.
#pragma once
#include "ui/fashion/workshops/LivePlayer.h"
#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Counter;
class Image;
class Label;
class Tabs;
}  // namespace platform

class UIWorkbenchScreen : public UIWindowScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;

    // ---- Set by its template.
    platform::Ref<platform::Tabs> sections;
    platform::Ref<platform::Label> sectionTitle;
    platform::Ref<platform::SceneObject> hint;  // while nothing is chosen
    platform::Ref<platform::Image> playerImageCopy;
    platform::Ref<platform::Counter> purse;

protected:
    void Begin(platform::Rect partOfPicture);  // the first step of FillData
    void ClickWithKey(platform::Button& payButton);

    LivePlayer model_;
};
