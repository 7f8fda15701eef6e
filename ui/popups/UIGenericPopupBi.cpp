#include "ui/popups/UIGenericPopupBi.h"

#include "characters/camera/CameraMove.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Popup.h"
#include "platform/ui/widgets/Portrait.h"
#include "services/texts/LocaleManager.h"
#include "ui/framework/UIController.h"

using namespace platform;

COMPONENT_FROM(UIGenericPopupBi, UIGenericPopup, image, face, textTitle, textDes, buttonOk, buttonCancel)

void UIGenericPopupBi::Awake() {
    Listen(buttonOk->clicked, [this] { OnButtonOk(); });
    Listen(buttonCancel->clicked, [this] { OnButtonCancel(); });
}

void UIGenericPopupBi::Show(const Data& data) {
    shown = data;
    textTitle->text = data.title;
    textDes->text = data.des;
    buttonOk->text = data.textOK.empty() ? LocaleManager::getLiteral("ok_exclam") : data.textOK;
    buttonCancel->text = data.textNO.empty() ? LocaleManager::getLiteral("no_history") : data.textNO;
    buttonCancel->GetObject().SetActive(data.hasCancel);
    image->picture = data.spriteMarket;
    image->GetObject().SetActive(bool(data.spriteMarket));
    face->picture = data.sprite;
    face->GetObject().SetActive(bool(data.sprite));
    LeaveFacesFree();
    In({}, data.callbackResult);
}

// What is said while the view is on two people stands below them.
void UIGenericPopupBi::LeaveFacesFree() {
    const Ref<CameraMove>& camera = CameraMove::instance;
    const bool isTalk = camera && camera->pairShot.IsOnShow();
    Popup& box = GetObject().NeedComponent<Popup>();
    box.anchor = isTalk ? Anchor::Bottom : Anchor::Centre;
    box.offset = {0, isTalk ? -16 : 0};
    box.veil = isTalk ? Style::phoneVeil : Style::veil;
}

void UIGenericPopupBi::OnButtonOk() {
    if (!HasINAnimationEnded) return;
    const delegate_Result result = callbackResult;
    Out({});
    if (result) result(true);
}

void UIGenericPopupBi::OnButtonCancel() {
    if (!HasINAnimationEnded || UIController::instance->IsPauseActive()) return;
    const delegate_Result result = callbackResult;
    Out({});
    if (result) result(false);
}

void UIGenericPopupBi::OnCancel() {
    buttonCancel->GetObject().IsActiveSelf() ? OnButtonCancel() : OnButtonOk();
}
