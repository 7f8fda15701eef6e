#include "world/objects/HouseRules.h"

#include <cmath>
#include <stdexcept>

#include "characters/camera/OutlineObject.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/SceneObject.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Game.h"
#include "simulation/market/Collaborators.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/collections/UICollectionModaSet.h"
#include "ui/collections/UICookingCollection.h"
#include "ui/collections/UIGamesCollection.h"
#include "ui/collections/UISongsCollection.h"
#include "ui/framework/UIController.h"
#include "ui/hud/UIGame.h"
#include "ui/tutorial/TutorialManager.h"
#include "world/objects/TObject.h"

PlayerStateManager& HouseRules::GetPlayer() {
    if (Game::instance->player.empty()) throw platform::NoneError();
    return *Game::instance->player.front();
}

static EObjective Named(std::string_view objective) {
    if (const auto found = platform::FromName<EObjective>(objective)) return *found;
    throw std::invalid_argument("EObjective has no member " + std::string(objective));
}

bool HouseRules::IsTutorialRunning() {
    const auto engine = Engine::Get();
    return engine && engine->tutorial && engine->tutorial->istutorialActive;
}
bool HouseRules::IsObjectiveActive(std::string_view objective) {
    return IsTutorialRunning() && Engine::Get()->tutorial->IsActiveObjective(Named(objective));
}
void HouseRules::CompleteObjective(std::string_view objective) {
    const EObjective done = Named(objective);
    if (IsTutorialRunning()) Engine::Get()->tutorial->CompleteObjective(done);
}
bool HouseRules::IsFreeOr(std::string_view objective) {
    return !IsTutorialRunning() || IsObjectiveActive(objective);
}
void HouseRules::EndTutorialOutline(const TObject* object) {
    if (!object) return;
    if (OutlineObject* outline = object->GetObject().GetComponent<OutlineObject>())
        outline->DisableTutorialOutline();
}
void HouseRules::HidePhoneHint() {
    if (UIController::instance && UIController::instance->uiGame)
        UIController::instance->uiGame->HideIconTutorialMobile();
}

bool HouseRules::HasPlans() {
    const auto& vidstar = Engine::Get()->vidstar;
    return vidstar && vidstar->futureParty;
}
bool HouseRules::IsPartyGoing() {
    return Game::instance->isParty || Game::instance->isPartyOutside;
}
bool HouseRules::IsAnybodyInCourse() {
    for (const auto& collaborator : Engine::Get()->collaborators->collaborators)
        if (collaborator && collaborator->action() == VidstarAction::Coursing) return true;
    return false;
}
bool HouseRules::IsOrdered(EOrderActions order) {
    return GetPlayer().IsOrderEnqueued(order);
}

void HouseRules::OpenWebShop(Store store, platform::Ref<TObject> computer) {
    UIController::instance->HideAllScreens();
    UIWebShopScreen::directOpenStore = store;
    PlayerStateManager& player = GetPlayer();
    player.EnqueueAction(computer ? OrderQueue(EOrderActions::OA_Shop, player, computer)
                                  : OrderQueue(EOrderActions::OA_Shop, player));
}

void HouseRules::ForgetDuoVideos() {
    UIGamesCollection::MultiplayerGamePending = false;
    UISongsCollection::MultiplayerGamePending = false;
    UICookingCollection::MultiplayerVideoPending = false;
    UICollectionModaSet::MultiplayerVideoPending = false;
}

std::string HouseRules::WithPrice(std::string_view key, float price) {
    return LocaleManager::getLiteral(key) + " (" +
           LocaleManager::formatMoney(price, price == std::floor(price) ? 0 : 2) + ")";
}
