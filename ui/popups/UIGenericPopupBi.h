// A message with one or two buttons.
#pragma once

#include "platform/core/Ref.h"
#include "ui/popups/UIGenericPopup.h"

namespace platform {
class Button;
class Image;
class Label;
class Portrait;
}  // namespace platform
class PlayerStateManager;

class UIGenericPopupBi : public UIGenericPopup {
public:
    platform::Ref<platform::Image> image;
    platform::Ref<platform::Portrait> face;  // who speaks, in the medallion
    platform::Ref<platform::Label> textTitle, textDes;
    platform::Ref<platform::Button> buttonOk, buttonCancel;
    Data shown;
    void Show(const Data& data);
    void OnButtonOk();
    void OnButtonCancel();
    const Data* Unanswered() const override { return &shown; }
    void OnCancel() override;  // answers no, or what alone can be answered: somebody waits for it

    void Awake() override;

protected:
    void OnClosed() override;

private:
    void LeaveFacesFree();
    bool LookAtSpeaker();

    platform::Ref<PlayerStateManager> speaker_;  // of the words that are shown, if they are here
};
