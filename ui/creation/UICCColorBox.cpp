/*
 * Shows one colour and tells its owner when the player picks it. The boxes under one parent act as
 * a group without a manager: setActive looks through the siblings itself and switches off the one
 * that was active. Fill sets colour and callback; a click marks the box first and then calls back.
 */
#include "ui/creation/UICCColorBox.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/Control.h"
#include "platform/ui/widgets/Panel.h"

using namespace platform;

COMPONENT(UICCColorBox, button, imgColor, goActive, goLock)

void UICCColorBox::Awake() {
    if (!button) button = GetObject().GetComponent<Control>();
    Listen(button->clicked, [this] { OnButtonClick(); });
}
void UICCColorBox::Fill(bool isActive, Colour colour, OnClick newCallback) {
    callback = std::move(newCallback);
    imgColor->fill = colour.WithAlpha(1);
    setActive(isActive);
}
void UICCColorBox::setActive(bool isActive) {
    // Only switching on looks at the neighbours, so the nested calls with false go no deeper.
    if (isActive && GetObject().GetParent())
        for (const auto& neighbour : GetObject().GetParent()->GetChildren())
            if (auto* other = neighbour->GetComponent<UICCColorBox>();
                other && other != this && other->isActive_)
                other->setActive(false);
    isActive_ = isActive;
    goActive->SetActive(isActive);
}
void UICCColorBox::Lock(std::string needs) {
    goLock->SetActive(!needs.empty());
    button->interactable = needs.empty();
    button->tooltip = std::move(needs);
}
void UICCColorBox::OnButtonClick() {
    if (isActive_) return;
    setActive(true);
    if (callback) OnClick{callback}();  // a copy, because the call may remove this swatch
}
