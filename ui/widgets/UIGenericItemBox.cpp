#include "ui/widgets/UIGenericItemBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UIGenericItemBox, textTitle, textDescUpper, textDescMid, textDescLow, textPrice, textExtra,
          imageItem, button, goCheck, goExclamation, goMark, goCoinIcon)

void UIGenericItemBox::SetData(std::string title, std::string des, std::string button,
                               std::shared_ptr<platform::Picture> sprite, bool isButtonInteractable,
                               bool isCheckMark, std::any data, DelegateOnItemClicked callback) {
    UNBUILT;
}
void UIGenericItemBox::SetDesMid(std::string text) {
    UNBUILT;
}
void UIGenericItemBox::SetDesLow(std::string text) {
    UNBUILT;
}
void UIGenericItemBox::SetExtra(std::string text) {
    UNBUILT;
}
void UIGenericItemBox::SetExclamation(bool shown) {
    UNBUILT;
}
void UIGenericItemBox::SetType(TYPE type) {
    UNBUILT;
}
void UIGenericItemBox::setPrice(float price) {
    UNBUILT;
}
void UIGenericItemBox::RemovePrice() {
    UNBUILT;
}
void UIGenericItemBox::SetButton(std::string text) {
    UNBUILT;
}
void UIGenericItemBox::OnButtonClicked() {
    UNBUILT;
}
void UIGenericItemBox::SetCheckMark(bool shown) {
    UNBUILT;
}
bool UIGenericItemBox::GetCheckMark() const {
    return UNBUILT;
}
void UIGenericItemBox::Awake() {
    UNBUILT;
}
