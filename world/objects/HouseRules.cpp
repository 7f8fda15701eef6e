#include "world/objects/HouseRules.h"

#include <cmath>
#include <stdexcept>
#include <utility>

#include "characters/camera/OutlineObject.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Video.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Errands.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/stories/EventController.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/TObject.h"

PlayerStateManager& HouseRules::GetPlayer() {
    if (Game::instance->player.empty()) throw platform::NoneError();
    return *Game::instance->player.front();
}

void HouseRules::EndTutorialOutline(const TObject* object) {
    if (!object) return;
    if (OutlineObject* outline = object->GetObject().GetComponent<OutlineObject>())
        outline->DisableTutorialOutline();
}

bool HouseRules::HasPlans() {
    return Engine::Get()->eventController->HasPlans();
}
Refusal HouseRules::WhyNotNow() {
    // The star is the host even before the first guest comes.
    const bool isHost = HasPlans() && Engine::Get()->eventController->IsAtHome();
    return RefuseIf(isHost || Game::instance->IsPartyOn(), "refused_party");
}
Refusal HouseRules::WhyNotBeforeOuting() {
    return RefuseIf(HasPlans(), Game::instance->IsPartyOn() ? "refused_party" : "refused_plans");
}
Refusal HouseRules::WhyNotMeetGuests() {
    return RefuseIf(GetPlayer().IsOrderEnqueued(EOrderActions::OA_GoParty), "refused_plans");
}
Refusal HouseRules::WhyNotLearn() {
    for (const auto& one : Engine::Get()->collaborators->collaborators)
        if (one && one->action() == VidstarAction::Coursing) return {"refused_learns", one->name()};
    const PlayerStateManager* const reader = FindReader(&GetPlayer());
    return reader ? Refusal{"refused_learns", reader->vidstar->name()} : Refusal{};
}
const PlayerStateManager* HouseRules::FindReader(const PlayerStateManager* besides) {
    for (const auto& one : Game::instance->player)
        if (one && one != besides &&
            (one->currentAction == EPlayerActions::PA_Study ||
             one->currentStateEnum == EPlayerStates::PS_Study))
            return one.Get();
    return nullptr;
}
// True while the star makes a video, and at home also while a video has to be edited by hand. A published
// video doesn't count, even if the star still has to get up from the desk.
bool HouseRules::IsPlayerFilming() {
    return HasVideoToCut() || (Engine::Get()->GetMyVidstarWorkingVideo() &&
                               GetPlayer().currentOrder == EOrderActions::OA_CreateVideo);
}
bool HouseRules::HasVideoToCut() {
    const auto video = Engine::Get()->GetMyVidstarWorkingVideo();
    return video && Loader::IsInHouse() && video->data->Automatic != 1 &&
           video->status == VideoMaker::EState::Editing;
}
bool HouseRules::IsOrdered(EOrderActions order) {
    const PlayerStateManager& player = GetPlayer();
    return player.currentOrder == order || (player.QueueContainsAction(order) && !player.GoesOnWith(order));
}
bool HouseRules::CanFinishVideo() {
    const auto video = Engine::Get()->GetMyVidstarWorkingVideo();
    return video && video->status != VideoMaker::EState::Pending && !IsOrdered(EOrderActions::OA_CreateVideo);
}

void HouseRules::OpenWebShop(Store store, platform::Ref<TObject> computer, std::int64_t wanted) {
    Ui::HideAllScreens();
    PlayerStateManager& player = GetPlayer();
    OrderQueue order(EOrderActions::OA_Shop, player, computer);
    order.store = store;
    order.wantedInStore = wanted;
    player.EnqueueAction(std::move(order));
}

platform::Ref<TObject> HouseRules::ComputerToImprove(const OrderQueue& shopping) {
    return shopping.targetObjectExtra ? shopping.targetObjectExtra : shopping.targetObject;
}

void HouseRules::ForgetDuoVideos() {
    Errands::Get().MultiplayerVideoPending = false;
}

Refusal HouseRules::WhyNotUnpacked(PuchaseState state, std::string name) {
    if (state == PuchaseState::Delivered) return {"refused_in_parcel", std::move(name)};
    return {"refused_on_its_way"};
}

std::string HouseRules::WithPrice(std::string_view key, float price) {
    const int decimals = price == std::floor(price) ? 0 : 2;
    return LocaleManager::getLiteral(key) +
           LocaleManager::InBrackets(LocaleManager::formatMoney(price, decimals));
}
