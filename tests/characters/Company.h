// For tests in which the player has company.
#pragma once
#include <doctest/doctest.h>

#include "characters/machine/BasePlayerState.h"
#include "characters/people/relations/NPCController.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Vidstar.h"
#include "platform/scene/SceneObject.h"
#include "simulation/people/FriendData.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/framework/UIController.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/people/TPlayer.h"
#include "world/objects/people/UnexpectedIntruders.h"

inline bool IsFree(const PlayerStateManager& person) {
    return person.currentStateEnum == EPlayerStates::PS_Idle &&
           person.currentAction == EPlayerActions::PA_None && person.actionQueue.empty() &&
           person.currentState->IsBodyAtRest("idle");
}

inline DAO::Friend_data& MakeFriend(EFriendRelation relation) {
    const std::int64_t id = VidstarDAO::GetOtherVidstars().front()->Id;
    DAO::Friend_data* row = FriendData::GetByVidstar(id);
    if (!row) row = FriendData::NewFriendData(id);
    row->Relation = std::int64_t(relation);
    row->Save();
    return *row;
}

inline PlayerStateManager& Invite(LivingHouse& house, const DAO::Friend_data& row) {
    house.engine().unexpectedIntruders->MakeAppearence(int(row.Vidstar));
    const auto guest = [&] { return Game::instance->GetPlayerInSceneWithId(row.Vidstar); };
    REQUIRE(house.LiveUntil([&] { return bool(guest()); }, 10));
    house.LiveSeconds(1);
    REQUIRE(house.LiveUntil([&] { return IsFree(*guest()); }, 20));
    return *guest();
}

inline void Ask(LivingHouse& house, PlayerStateManager& guest, EFriendActions action) {
    house.engine().npc->PerformAction(&house.player(), &guest, action,
                                      guest.GetObject().FindComponent<TPlayer>(),
                                      FriendData::GetByVidstar(guest.vidstarID), ETalkSubject::Money, 1);
}

// Whatever pops up meanwhile is put away unanswered.
inline bool LiveUndisturbedUntil(LivingHouse& house, const std::function<bool()>& isSo, float seconds) {
    return house.LiveUntil(
        [&] {
            if (UIController::instance->IsTherePopupVisible()) UIController::instance->Reset();
            return isSo();
        },
        seconds);
}

inline bool BothBecomeFree(LivingHouse& house, const PlayerStateManager& guest) {
    // Whoever has joined the team goes on with a day of their own.
    const auto isGuestFree = [&] {
        return IsFree(guest) || (guest.isCollaborator && !IsInteraction(guest.currentAction));
    };
    return LiveUndisturbedUntil(house, [&] { return IsFree(house.player()) && isGuestFree(); }, 18);
}

// Lets a teammate pass the time at a computer.
inline TComputer& PlayAtComputer(LivingHouse& house, PlayerStateManager& teammate, int group = 0) {
    TComputer& desk = *ComputerAt(group);
    teammate.CancelAllOrders();
    teammate.BeginNow({EOrderActions::OA_None, teammate, platform::Ref<TObject>(&desk)},
                      EPlayerStates::PS_ComputerUse, EPlayerActions::PA_UseComputer);
    REQUIRE(LiveUndisturbedUntil(house, [&] { return teammate.currentState->IsBodyAtRest("sit_idle"); }, 40));
    return desk;
}
