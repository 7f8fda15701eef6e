#include "characters/people/visitors/AI_IntruderPlay.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Random.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/texts/AnyKey.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "world/objects/ways/TFloor.h"

using namespace platform;
using enum EPlayerActions;

COMPONENT_FROM(AI_IntruderPlay, AI_Base)

namespace {

constexpr float looksAround = .4f, afterGreeting = .2f, betweenMeals = .3f;  // game days

}  // namespace

void AI_IntruderPlay::Init() {
    AI_Base::Init();
    Arrive(2, false);
    lastMeal_ = 0;
    timeAction = looksAround;
    sparesWornComputers = false;
}

void AI_IntruderPlay::Update() {
    if (IsGameStill() || IsLeaving()) return;
    const bool isAtLeisure = IsAtLeisure();
    if (isAtLeisure && manager->currentAction == EPlayerActions::PA_None && !onceSalutation) {
        if (!MeetsTheStarsEye()) return;
        onceSalutation = true;
        timeAction = afterGreeting;
        static std::string words;  // the last ones, because two guests in a row shouldn't say the same
        words = AnyKey("_friend_invite_salut_msg_", 1, 6, {words});
        return Greet("_friend_invite_salut_title", LocaleManager::getLiteral(words));
    }
    if (!isAtLeisure && !IsBusy()) return;
    if (isAtLeisure && forceMove) return NewAction(true);
    timeAction -= Engine::Get()->delta_time;
    if (timeAction <= 0 || StandsAboutAtParty()) NewAction(false);
}

bool AI_IntruderPlay::StandsAboutAtParty() const {
    return Game::instance->IsPartyOn() && IsIdle();
}

void AI_IntruderPlay::NewAction(bool forceWalk) {
    if (IsDuo(manager->currentAction)) return;
    canDo.clear();
    timeAction = Random::Shared().Range(kMinTimeAction, kMaxTimeAction);
    if (forceWalk) {
        const bool isHungry = timeInHouse - lastMeal_ > betweenMeals;
        if (!isHungry || !Eat()) return StepAside();
        lastMeal_ = timeInHouse;
        return;
    }
    const ChannelType channel = Engine::GetChannelType();
    const bool isFree = manager->currentStateEnum == EPlayerStates::PS_Idle ||
                        manager->currentStateEnum == EPlayerStates::PS_Dance;
    if (isFree && channel == ChannelType::Cocina && IsThereAfreeCocinaSeat()) canDo.push_back(ECanDO::Cocina);
    if (isFree && channel == ChannelType::Music && IsThereAFreeMusicSeat()) canDo.push_back(ECanDO::Music);
    if (isFree && channel == ChannelType::Gaming && IsThereAFreeConsole()) canDo.push_back(ECanDO::Console);
    if (isFree && IsThereAFreeComputer()) canDo.push_back(ECanDO::PC);
    if (canDo.empty()) return StepAside();

    const ECanDO chosen = canDo[Random::Shared().Index(canDo.size())];
    if (chosen == ECanDO::Cocina) {
        CookAtTheStove();
        if (StandsAboutAtParty()) StepAside();  // there is nothing to cook
        return;
    }
    if (chosen == ECanDO::Music)
        MakeMusic();
    else if (chosen == ECanDO::Console)
        PlayConsole();
    else
        UseComputer();
    forceMove = true;
}

// Walks to a free spot. At a party, the guest dances there until something to play with is free.
void AI_IntruderPlay::StepAside() {
    if (!Game::instance->IsPartyOn()) return ForceWalk();
    forceMove = false;
    if (manager->currentStateEnum == EPlayerStates::PS_Dance) return;
    Order(EPlayerStates::PS_Dance, PA_DanceFloor, floor.Get(),
          FindFreeSpot().value_or(GetObject().GetPosition()));
}
