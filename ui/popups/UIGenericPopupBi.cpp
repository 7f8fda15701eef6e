#include "ui/popups/UIGenericPopupBi.h"

#include "characters/avatar/PlayerCustomizer.h"
#include "characters/camera/CameraMove.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/collaborators/AI_Colaborator.h"
#include "characters/people/visitors/AI_Mom.h"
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
#include "ui/hud/UIGame.h"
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

// Returns the speaker if they can be seen at home: on the shown floor, and neither coming nor leaving. Mom's
// popups have a picture but no speaker's id, so during her visit such a popup is hers.
static Game::Character FindSpeaker(const UIGenericPopup::Data& words) {
    if (!Game::instance || !Loader::IsInHouse()) return nullptr;
    const Game& game = *Game::instance;
    const bool isMom = !words.speaker && words.sprite && AI_Mom::Visiting();
    const Game::Character speaker = isMom           ? game.momReference
                                    : words.speaker ? game.GetPlayerInSceneWithId(words.speaker)
                                                    : nullptr;
    const bool isThere = speaker && speaker->GetObject().IsActive() &&
                         speaker->currentFloor == game.currentActiveFloor &&
                         speaker->currentStateEnum != EPlayerStates::PS_EnterHouse &&
                         speaker->currentStateEnum != EPlayerStates::PS_ExitHouse;
    return isThere ? speaker : nullptr;
}

// Lets the speaker talk, and shows them with the camera. Returns false if there is nobody to show, or if the
// camera can't move.
bool UIGenericPopupBi::LookAtSpeaker() {
    speaker_ = FindSpeaker(shown);
    if (!speaker_) return false;
    speaker_->AnimatorSetBool("speaks", true);
    if (auto* const teammate = dynamic_cast<AI_Colaborator*>(speaker_->currentAI.Get()))
        teammate->StayToTalk();
    const Ref<CameraMove>& camera = CameraMove::instance;
    if (!camera || !camera->IsActive() || !camera->canMoveCamera) return false;
    const Game::Character star = Game::instance->player.empty() ? nullptr : Game::instance->player.front();
    camera->pairShot.BeginWords(speaker_->GetObject(), star ? &star->GetObject() : nullptr);
    return true;
}

static void ShowBarBelow(bool shown) {
    const auto& screens = UIController::instance;
    if (screens && screens->uiGame) screens->uiGame->ShowBar(shown);
}

void UIGenericPopupBi::OnClosed() {
    ShowBarBelow(true);
    if (!speaker_) return;
    speaker_->AnimatorSetBool("speaks", false);
    if (CameraMove::instance) CameraMove::instance->pairShot.EndOfWords();
}

// Places the popup at the bottom if the camera shows the people who talk, and else in the middle. At the
// awards, it stands at the top if the winner's face is in the lower half of the picture.
void UIGenericPopupBi::LeaveFacesFree() {
    constexpr float belowTop = 66, aboveBottom = 16, beside = 374, face = 1.3f;  // pixels; `face` in metres
    const Ref<CameraMove>& house = CameraMove::instance;
    const auto* const awards =
        Game::instance ? dynamic_cast<const PrizeGiveAway*>(Game::instance->place.Get()) : nullptr;
    Popup& box = GetObject().NeedComponent<Popup>();
    box.anchor = Anchor::Centre;
    if (LookAtSpeaker() || (house && house->pairShot.IsOnShow())) box.anchor = Anchor::Bottom;
    if (const Camera* const camera = Camera::Main(); awards && camera) {
        const vec3 winner = awards->player->GetObject().GetPosition() + vec3(0, face, 0);
        const bool isFar = camera->WorldToScreen(winner).y > float(Screen::Size().y) / 2;
        box.anchor = isFar ? Anchor::Top : Anchor::Bottom;
    }
    ShowBarBelow(box.anchor != Anchor::Bottom);
    // A tall popup at the bottom would cover the faces, so it stands aside.
    const bool isTall = shown.spriteMarket && box.anchor == Anchor::Bottom;
    const float aside = isTall ? beside : 0;
    box.offset = {aside, box.anchor == Anchor::Top      ? belowTop
                         : box.anchor == Anchor::Bottom ? -aboveBottom
                                                        : 0};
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
    if (shown.isForGood) return;
    buttonCancel->GetObject().IsActiveSelf() ? OnButtonCancel() : OnButtonOk();
}
