#include "ui/popups/UIGenericPopupBi.h"

#include "characters/avatar/PlayerCustomizer.h"
#include "characters/camera/CameraMove.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/render/Camera.h"
#include "platform/render/Screen.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Popup.h"
#include "platform/ui/widgets/Portrait.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/scene/Game.h"
#include "ui/framework/UIController.h"
#include "world/places/PrizeGiveAway.h"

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

// Whoever speaks at home is seen. True if they are there.
static bool LookAt(std::int64_t speaker) {
    const Ref<CameraMove>& camera = CameraMove::instance;
    if (!speaker || !Loader::IsInHouse() || !camera || !camera->IsActive() || !camera->canMoveCamera)
        return false;
    const Game::Character body = Game::instance->GetPlayerInSceneWithId(speaker);
    if (!body || !body->GetObject().IsActive() || body->currentFloor != Game::instance->currentActiveFloor)
        return false;
    camera->pairShot.Begin(body->GetObject());
    return true;
}

void UIGenericPopupBi::OnClosed() {
    if (shown.speaker && CameraMove::instance) CameraMove::instance->pairShot.EndOfWords();
}

// What is said while the view is on two people, or on who speaks, stands below them; on the night of the
// awards above them as long as the camera is far away.
void UIGenericPopupBi::LeaveFacesFree() {
    constexpr float belowTop = 66, aboveBottom = 16, face = 1.3f;  // pixels for the medallion; metres
    const Ref<CameraMove>& house = CameraMove::instance;
    const auto* const awards =
        Game::instance ? dynamic_cast<const PrizeGiveAway*>(Game::instance->place.Get()) : nullptr;
    Popup& box = GetObject().NeedComponent<Popup>();
    box.anchor = Anchor::Centre;
    if (LookAt(shown.speaker) || (house && house->pairShot.IsOnShow())) box.anchor = Anchor::Bottom;
    if (const Camera* const camera = Camera::Main(); awards && camera) {
        const vec3 winner = awards->player->GetObject().GetPosition() + vec3(0, face, 0);
        const bool isFar = camera->WorldToScreen(winner).y > float(Screen::Size().y) / 2;
        box.anchor = isFar ? Anchor::Top : Anchor::Bottom;
    }
    box.offset = {0, box.anchor == Anchor::Top ? belowTop : box.anchor == Anchor::Bottom ? -aboveBottom : 0};
    box.veil = box.anchor == Anchor::Centre ? Style::veil : Style::phoneVeil;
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
