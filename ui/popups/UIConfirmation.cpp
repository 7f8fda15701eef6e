#include "ui/popups/UIConfirmation.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UIConfirmation, textDes, yes, cancel)

void UIConfirmation::Awake() {
    Listen(yes->clicked, [this] { ButtonYes(); });
    Listen(cancel->clicked, [this] { ButtonCancel(); });
}

void UIConfirmation::Show(std::string text, OnResult result) {
    callback = std::move(result);
    textDes->text = std::move(text);
    GetObject().SetActive(true);
}

void UIConfirmation::ButtonYes() {
    if (callback) callback(true);
    GetObject().SetActive(false);
}
void UIConfirmation::ButtonCancel() {
    if (callback) callback(false);
    GetObject().SetActive(false);
}
