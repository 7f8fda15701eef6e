#include "world/objects/outside/TPoseFor.h"

#include <utility>

#include "characters/machine/PlayerStateManager.h"
#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"
#include "platform/space/Collider.h"
#include "services/interface/Ui.h"
#include "services/sound/PlayerSoundManager.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/scene/PlayersBody.h"
#include "world/furnishing/ItemsAssigner.h"
#include "world/objects/HouseRules.h"

using namespace platform;

COMPONENT_FROM(TPoseFor, TActionObject, goFXCameraFlash, animatorCameraFlash, associatedSecurity, theCollider,
               sound)

static bool IsPosing(const Character& character) {
    return character && character->currentStateEnum == EPlayerStates::PS_Pose;
}

void TPoseFor::Start() {
    TActionObject::Start();
    StartRoutine(cMark());
}

Routine TPoseFor::cMark() {
    co_await Until([] { return Game::instance && Game::instance->loaded; });  // until the scene has its props
    sign_ = Game::instance->itemsAssigner->GetFactoryItem("player_alert_sign");
    if (!sign_) co_return;
    sign_->SetParent(*trStart, false);
    sign_->SetLocalPosition(vec3(0));
    sign_->SetLocalDegrees(vec3(0));
    sign_->SetLocalScale(1);
    sign_->SetActive(true);
}

std::vector<MenuData> TPoseFor::Offer() {
    if (!IsPlayerFree()) return {};
    return {Option("_pose_photocall", 0)};
}

void TPoseFor::OnActionClicked(int action) {
    NotClickedObject();
    PlayerStateManager& player = HouseRules::GetPlayer();
    if (action == 0) player.EnqueueAction({EOrderActions::OA_Pose, player, Ref<TObject>(this)});
}

// ---- The flashes.

void TPoseFor::Update() {
    const Ref<Game> game = Game::instance;
    if (!game || game->loading) return;
    countPosing =
        int(std::ranges::count_if(game->friends, IsPosing) + std::ranges::count_if(game->player, IsPosing));
    if (countPosing == 0) {
        is_reset = true;
        if (goFXCameraFlash->IsActiveSelf()) sound->stopSound("photocall");
        return goFXCameraFlash->SetActive(false);
    }
    const bool begins = !goFXCameraFlash->IsActiveSelf();
    goFXCameraFlash->SetActive(true);
    if (!animatorCameraFlash) return;
    if (!IsPosing(PlayersBody())) {
        if (begins || !animatorCameraFlash->IsIn("med")) Flash("med");
    } else if (std::exchange(is_reset, false)) {
        const auto subs = ChannelDAO::total_subscribers;
        Flash(subs > 99'999 ? "high" : subs > 9'999 ? "med" : "slow");
    }
}

void TPoseFor::Flash(std::string_view rate) {
    animatorCameraFlash->Play(rate);
    sound->stopSound("photocall");
    sound->playSound("photocall");
}

// ---- The guard.

void TPoseFor::TriggerSecurityStop() {
    if (associatedSecurity) associatedSecurity->AnimatorSetTrigger("security_stop");
}

void TPoseFor::TriggerSecurityPass() {
    if (!associatedSecurity) return;
    userPosed = true;
    canDoClick = false;
    if (theCollider) theCollider->GetObject().SetActive(false);
    if (sign_) sign_->SetActive(false);
    associatedSecurity->AnimatorSetTrigger("security_pass");
}

void TPoseFor::MakeSecurityTellWait() {
    TriggerSecurityStop();
    GuardSays("_pose_full_title", LocaleManager::getLiteral("_pose_full_message"));
}

void TPoseFor::GuardSays(std::string_view titleKey, std::string text) {
    Ui::Say({.title = LocaleManager::getLiteral(titleKey),
             .text = std::move(text),
             .picture = AssetsLoader::Instance().GetImage("Store/Other/segurata_face", "").sprite});
}
