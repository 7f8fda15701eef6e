// What teammates do without work: a pastime, then a break, and so on until it is time to go home.
#include <cmath>

#include "characters/machine/BasePlayerState.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/collaborators/AI_Colaborator.h"
#include "platform/core/Random.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/rooms/CocinaSpots.h"
#include "world/furnishing/rooms/ModaSpots.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/ways/TFloor.h"
#include "world/objects/work/TModaDesk.h"

using namespace platform;
using enum EPlayerStates;
using enum EPlayerActions;

// ---------------------------------------------------------------- the night

// Bedtime begins between 22:00 and 23:30, depending on the teammate. There is none during a party, or while
// the teammate has an outfit or a recipe to show to the player.
bool AI_Colaborator::IsBedtime() const {
    if (Game::instance->IsPartyOn() || colaborator->hasModaSetReady || colaborator->hasRecetaReady)
        return false;
    constexpr float evening = 22, morning = 7, apart = .5f;  // hours
    const float today = Engine::Get()->current_day, hour = 24 * (today - std::floor(today));
    const float own = apart * float(std::abs(manager->vidstarID) % 4);
    return hour >= evening + own || hour < morning + own;
}

bool AI_Colaborator::SleepsOn() const {
    const Engine::Video video = Engine::Get()->GetCurrentWorkingVideo(manager->vidstarID);
    return IsBedtime() && !(video && video->status < VideoMaker::EState::Editing);
}

// ---------------------------------------------------------------- pastimes

// True if the pastime has lasted long enough, or if the player's Vidstar or a teammate who makes a video
// wants the same thing.
bool AI_Colaborator::HasHadEnough() const {
    if (manager->currentOrder != EOrderActions::OA_None || !IsBusy() || IsAtWork() ||
        manager->currentAction == PA_None)
        return false;
    const PlayerStateManager::Order& order = manager->currentOrderQueue;
    // All who cook or sew have the same desk as their target, but a teammate has a place of their own there.
    const bool hasOwnPlace = order && (order->cocinaStatedata.colaboratorStartAction ||
                                       order->modaStatedata.colaboratorStartAction);
    return (timeAction <= 0 && manager->currentAction != PA_UseFreezer) ||
           (order && !hasOwnPlace && order->targetObject && order->targetObject != floor &&
            Game::instance->MainPlayersAnyIsWillBeUsing(order->targetObject.Get(), manager.Get()));
}

void AI_Colaborator::ChoosePastime() {
    if (IsBedtime()) return ForceGoToSleep();
    ObjectsLoader& house = *Engine::Get()->objectsLoader;
    // Give back the workplace that the teammate was called away from on the way there.
    house.ReturnAndSetFreeCocinaSeat_Collaborator(manager);
    house.ReturnAndSetFreeModaSeat_Collaborator(manager);
    const ChannelType channel = Engine::GetChannelType();
    canDo.clear();
    if (channel == ChannelType::Cocina && house.CheckFreeCocinaSeat_Collaborator())
        canDo.push_back(ECanDO::Cocina);
    if (channel == ChannelType::Music && IsThereAFreeMusicSeat()) canDo.push_back(ECanDO::Music);
    if (channel == ChannelType::Gaming && IsThereAFreeConsole()) canDo.push_back(ECanDO::Console);
    if (channel == ChannelType::Gaming && IsThereAFreeComputer()) canDo.push_back(ECanDO::PC);
    if (channel == ChannelType::Moda && house.CheckFreeModaSeat_Collaborator() &&
        ModaLibraryDAO::GetModaSetForId(1))
        canDo.push_back(ECanDO::Fashion);
    if (canDo.empty() || Game::instance->IsPartyOn()) canDo.push_back(ECanDO::Dance);
    Begin(canDo[Random::Shared().Index(canDo.size())]);
}

void AI_Colaborator::Begin(ECanDO pastime) {
    informativeLastCanDo = pastime;
    forceMove = true;
    timeAction = Random::Shared().Range(kMinTimeAction, kMaxTimeAction);
    Do(pastime);
}

void AI_Colaborator::Do(ECanDO pastime) {
    ObjectsLoader& house = *Engine::Get()->objectsLoader;
    switch (pastime) {
        case ECanDO::Console:
            return PlayConsole();
        case ECanDO::PC:
            Order(PS_ComputerUse, PA_UseComputer, Game::instance->GetRealFreeComputer(manager.Get()).Get());
            return;
        case ECanDO::Music:
            return MakeMusic();
        case ECanDO::Cocina: {
            CocinaStateData plan;
            plan.colaboratorStartAction = house.GetFreeCocinaSeat_Collaborator(manager);
            if (plan.colaboratorStartAction) Cook(plan);
            if (manager->currentAction != PA_HouseCocinaAuto)
                house.ReturnAndSetFreeCocinaSeat_Collaborator(manager);
            return;
        }
        case ECanDO::Fashion: {
            TModaDesk* desk = FindThing<TModaDesk>();
            const auto seat = desk ? house.GetFreeModaSeat_Collaborator(manager) : nullptr;
            if (!seat) return;
            ModaStateData& plan = Order(PS_HouseModaAuto, PA_HouseModaAuto, desk).modaStatedata;
            plan.modaSet = ModaLibraryDAO::GetModaSetForId(1);
            plan.colaboratorStartAction = seat;
            return;
        }
        default:
            if (const std::optional<vec3> spot = FindFreeSpot())
                Order(PS_Dance, PA_DanceFloor, floor.Get(), *spot);
    }
}

// ---------------------------------------------------------------- breaks

void AI_Colaborator::TakeBreak() {
    if (SleepsOn()) return ForceGoToSleep();
    if (informativeLastCanDo == ECanDO::Cocina && timeAction > 0) {  // go on with the next dish
        Do(ECanDO::Cocina);
        if (!IsIdle()) return;
    }
    informativeLastCanDo = ECanDO::None;
    timeAction = Random::Shared().Range(.2f, .5f);
    constexpr float hungry = 97;  // hunger some hours after they came
    if (colaborator->hunger() < hungry && Eat()) return;
    forceMove = false;  // ForceWalk leaves it on if there is no dance floor
    if (!Chat()) ForceWalk();
}

// Talks with another idle person, but never with the player's Vidstar.
bool AI_Colaborator::Chat() {
    const Game& game = *Game::instance;
    for (const auto* people : {&game.player, &game.friends})
        for (const Game::Character& one : *people) {
            if (!one || one == manager || one->IsMainPlayer() || !one->GetObject().IsActive() ||
                (!one->isCollaborator && !one->isFriend) || one->currentOrder != EOrderActions::OA_None ||
                one->currentAction != PA_None || !one->currentState->IsBodyAtRest("idle"))
                continue;
            Approach(*one, PS_Talk, PA_Talk_Interaction);
            return true;
        }
    return false;
}
