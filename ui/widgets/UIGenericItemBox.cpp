/*
 * Fills one entry with texts, a picture, a price and signs, and passes clicks on. Awake connects
 * the button once; SetData stores the callback and the data that a click hands to it, so a box can
 * be filled again without listening again. The other setters adjust single parts afterwards.
 */
#include "ui/widgets/UIGenericItemBox.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"

using namespace platform;

COMPONENT(UIGenericItemBox, textTitle, textDescUpper, textDescMid, textDescLow, textPrice, textExtra,
          imageItem, button, goCheck, goExclamation, goMark, goCoinIcon)

namespace {

// Layouts may lack some of the labels; text for a missing one is dropped.
void Write(const Ref<Label>& label, std::string text) {
    if (label) label->text = std::move(text);
}

}  // namespace

void UIGenericItemBox::Awake() {
    Listen(button->clicked, [this] { OnButtonClicked(); });
}

// Price, middle, lower and extra texts and the other signs are left alone, so a box that is used
// again keeps them until their own setters are called.
void UIGenericItemBox::SetData(std::string title, std::string des, std::string buttonText,
                               std::shared_ptr<Picture> sprite, bool isButtonInteractable, bool isCheckMark,
                               std::any newData, DelegateOnItemClicked newCallback) {
    Write(textTitle, std::move(title));
    Write(textDescUpper, std::move(des));
    button->text = std::move(buttonText);
    button->interactable = isButtonInteractable;
    if (imageItem) imageItem->picture = std::move(sprite);
    data = std::move(newData);
    callback = std::move(newCallback);
    Show(goCheck, isCheckMark);
}

void UIGenericItemBox::SetDesMid(std::string text) {
    Write(textDescMid, std::move(text));
}
void UIGenericItemBox::SetDesLow(std::string text) {
    Write(textDescLow, std::move(text));
}
void UIGenericItemBox::SetExtra(std::string text) {
    Write(textExtra, std::move(text));
}
void UIGenericItemBox::SetExclamation(bool shown) {
    Show(goExclamation, shown);
}

void UIGenericItemBox::SetType(TYPE type) {
    // FOOD leaves the box as it is, and so does UNAVAILABLE or whatever follows it in the enum.
    if (type == TYPE::FOOD || type >= TYPE::UNAVAILABLE) return;
    // This hides the tick that SetData may have shown, so the order of the two calls matters.
    Show(goCheck, false);
    Show(textExtra, type == TYPE::CLOTHES || type == TYPE::PC || type == TYPE::CONSOLES);
    for (const auto& line : {textDescLow, textDescUpper, textDescMid}) Show(line, true);
}

void UIGenericItemBox::setPrice(float price) {
    Show(goCoinIcon, true);
    Write(textPrice, LocaleManager::formatNumber(price, 2));
    // The price takes the place of the button's text; a caption wanted beside it has to be set
    // after this call.
    button->text = "";
}
// The button's text stays empty after this until SetButton or SetData gives it one.
void UIGenericItemBox::RemovePrice() {
    Show(goCoinIcon, false);
    Write(textPrice, "");
}
void UIGenericItemBox::SetButton(std::string text) {
    button->text = std::move(text);
}

void UIGenericItemBox::OnButtonClicked() {
    // A box without a callback takes the click and does nothing.
    if (callback) callback(data);
}
// This is goMark, apart from the goCheck that SetData and SetType switch.
void UIGenericItemBox::SetCheckMark(bool shown) {
    Show(goMark, shown);
}
// The sign itself holds the state, so no flag can disagree with what is shown.
bool UIGenericItemBox::GetCheckMark() const {
    return goMark && goMark->IsActiveSelf();
}
