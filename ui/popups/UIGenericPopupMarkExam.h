// An envelope with the mark of an exam.
#pragma once

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/ui/Style.h"
#include "ui/popups/UIGenericPopup.h"

namespace platform {
class Button;
class Label;
class Widget;
}  // namespace platform

class UIGenericPopupMarkExam : public UIGenericPopup {
public:
    platform::Ref<platform::Label> labelMarktext, labelMarkNum;
    // Hides the mark until ShowMark; In restores it.
    platform::Ref<platform::Widget> envelope;
    // One of these, chosen by the mark, colours both labels.
    platform::Tone failColor, okColor, goodColor, excellentColor;
    platform::Ref<platform::Button> buttonClose;
    // Must be set before TellNarrative, which reads it.
    int mark = 0;
    void Show(const Data& data);
    void ButtonClose();
    void ShowMark();
    void TellNarrative();
    void In(delegate_InFinished callback, delegate_Result callbackResult) override;

    void Awake() override;
    // Cancel obeys the same checks as the button, so it can't skip the mark either.
    void OnCancel() override { ButtonClose(); }
};
