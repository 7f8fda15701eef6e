#include "ui/popups/UIGenericPopupBi.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "ui/framework/UIController.h"

using namespace platform;

COMPONENT_FROM(UIGenericPopupBi, UIGenericPopup, image, textTitle, textDes, buttonOk, buttonCancel)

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
    const Sprite shown = data.spriteMarket ? data.spriteMarket : data.sprite;  // the ware says more
    image->picture = shown;
    image->GetObject().SetActive(bool(shown));
    timeToHide = data.waitTime;
    StopsTime = timeToHide < 0;
    In({}, data.callbackResult);
}

void UIGenericPopupBi::In(delegate_InFinished callback, delegate_Result result) {
    UIGenericPopup::In(std::move(callback), std::move(result));
    if (timeToHide > 0) CallLater(timeToHide, [this] { DelayedOut(); });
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

void UIGenericPopupBi::DelayedOut() {
    if (isVisible) OnButtonCancel();
}
