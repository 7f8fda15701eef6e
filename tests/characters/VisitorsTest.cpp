// People come into the house, do something with the player, and go again.
#include <doctest/doctest.h>

#include <set>

#include "characters/machine/BasePlayerState.h"
#include "characters/people/relations/FriendData.h"
#include "characters/people/relations/NPCController.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Savegame.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Log.h"
#include "platform/scene/SceneObject.h"
#include "simulation/market/Collaborators.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/framework/UIController.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/people/TPlayer.h"
#include "world/objects/people/TalkInteraction.h"
#include "world/objects/people/UnexpectedIntruders.h"

using namespace platform;
using enum EFriendRelation;

namespace {

bool IsFree(const PlayerStateManager& person) {
    return person.currentStateEnum == EPlayerStates::PS_Idle &&
           person.currentAction == EPlayerActions::PA_None && person.actionQueue.empty() &&
           person.currentState->IsBodyAtRest("idle");
}

DAO::Friend_data& MakeFriend(EFriendRelation relation) {
    const std::int64_t id = VidstarDAO::GetOtherVidstars().front()->Id;
    DAO::Friend_data* row = FriendData::GetByVidstar(id);
    if (!row) row = FriendData::NewFriendData(id);
    row->Relation = std::int64_t(relation);
    row->Save();
    return *row;
}

PlayerStateManager& Invite(LivingHouse& house, const DAO::Friend_data& row) {
    house.engine().unexpectedIntruders->MakeAppearence(int(row.Vidstar));
    const auto guest = [&] { return Game::instance->GetPlayerInSceneWithId(row.Vidstar); };
    REQUIRE(house.LiveUntil([&] { return bool(guest()); }, 10));
    house.LiveSeconds(1);
    REQUIRE(house.LiveUntil([&] { return IsFree(*guest()); }, 20));
    return *guest();
}

void Ask(LivingHouse& house, PlayerStateManager& guest, EFriendActions action) {
    house.engine().npc->PerformAction(&house.player(), &guest, action,
                                      guest.GetObject().FindComponent<TPlayer>(),
                                      FriendData::GetByVidstar(guest.vidstarID), ETalkSubject::Money, 1);
}

bool BothBecomeFree(LivingHouse& house, const PlayerStateManager& guest) {
    return house.LiveUntil(
        [&] {
            if (UIController::instance->IsTherePopupVisible()) UIController::instance->Reset();
            return IsFree(house.player()) && IsFree(guest);
        },
        18);
}

}  // namespace

TEST_SUITE_BEGIN("visitors");

TEST_CASE("what two do together ends for both, and moves them on the ladder only when it should") {
    using enum EFriendActions;
    struct Case {
        EFriendActions action;
        EFriendRelation from;
        float ofNextLevel;
        std::int64_t affinity;
        EFriendRelation to;
    };
    LivingHouse house(ChannelType::Gaming);
    house.engine().money = 1000;
    DAO::Friend_data& row = MakeFriend(Friend);
    PlayerStateManager& guest = Invite(house, row);
    ForgetErrors();
    for (const Case& one : {Case{Talk, Friend, .5f, 100, Friend},
                            {Dance, Friend, .5f, 100, Friend},
                            {Dance, Friend, .5f, 0, Friend},
                            {Flirt, Friend, .5f, 100, Friend},
                            {Flirt, Friend, .5f, 0, Friend},
                            {Gift, Friend, .5f, 100, Friend},
                            {Gift, Friend, .5f, 0, Friend},
                            {Hug, Friend, .5f, 100, Friend},
                            {Hug, Friend, .5f, 0, Friend},
                            {Kiss, Dating, .5f, 100, Dating},
                            {Kiss, Dating, .5f, 0, Dating},
                            {SuperKiss, Dating, .5f, 100, Dating},
                            {SuperKiss, Dating, .5f, 0, Dating},
                            {AskDate, Friend, .5f, 100, Friend},
                            {AskDate, Friend, 1, 0, Friend},
                            {AskDate, Friend, .95f, 100, More_than_friends},
                            {AskSeriousRelation, More_than_friends, .95f, 100, Dating},
                            {AskEngage, Dating, .95f, 100, Dating},
                            {AskEngage, Dating, 1, 0, Dating},
                            {AskEngage, Dating, 1, 100, Engaged},
                            {StopRelation, Dating, .5f, 100, More_than_friends},
                            {StopRelation, Friend, .5f, 100, Friend},
                            {AskColaboration, Friend, .5f, 0, Colaborator}}) {
        INFO(NameOf(one.action), " from ", NameOf(one.from), ", affinity ", one.affinity);
        row.Relation = std::int64_t(one.from);
        row.Level = one.ofNextLevel * FriendData::GetNextLevel(row);
        row.Affinity = one.affinity;
        const float before = row.Level;
        house.engine().vidstar->SetEnergy(100);
        Ask(house, guest, one.action);
        REQUIRE(house.LiveUntil([&] { return guest.currentStateEnum != EPlayerStates::PS_Idle; }, 20));
        REQUIRE(BothBecomeFree(house, guest));
        CHECK(NameOf(EFriendRelation(row.Relation)) == NameOf(one.to));
        if (one.to == one.from && one.action != StopRelation)
            CHECK((row.Level > before) == (one.affinity > 0));
        CHECK_FALSE(house.engine().vidstar->currentFriendInteraction);
    }
    CHECK(ErrorCount() == 0);
}

TEST_CASE("a hug can be given up at any moment, and by a guest who vanishes") {
    LivingHouse house(ChannelType::Gaming);
    DAO::Friend_data& row = MakeFriend(Friend);
    PlayerStateManager& guest = Invite(house, row);
    for (float seconds = 0; seconds < 4; seconds += .3f) {
        CAPTURE(seconds);
        row.Affinity = 100;
        Ask(house, guest, EFriendActions::Hug);
        house.LiveSeconds(seconds);
        house.player().CancelAllOrders();
        REQUIRE(BothBecomeFree(house, guest));
    }
    ForgetErrors();
    Ask(house, guest, EFriendActions::Hug);
    REQUIRE(house.LiveUntil([&] { return guest.currentStateEnum == EPlayerStates::PS_Hug; }, 20));
    guest.GetObject().Destroy();
    CHECK(house.LiveUntil([&] { return IsFree(house.player()); }, 10));
    CHECK(ErrorCount() == 0);
}

TEST_CASE("a spouse drops in, goes home, and comes again") {
    LivingHouse house(ChannelType::Gaming);
    MakeFriend(Married);
    house.engine().unexpectedIntruders->Init();
    ForgetErrors();
    for (const bool isHere : {true, false, true}) {
        CAPTURE(isHere);
        REQUIRE(house.LiveUntil(
            [&] {
                if (UIController::instance->IsTherePopupVisible()) UIController::instance->Reset();
                return bool(Game::instance->loverReference) == isHere;
            },
            500));
    }
    CHECK(ErrorCount() == 0);
}

TEST_CASE("the archery club's arrow wears the computer, and leaves the house as it was") {
    LivingHouse house(ChannelType::Gaming);
    UnexpectedIntruders& visitors = *house.engine().unexpectedIntruders;
    const TComputer& computer = *FindThing<TComputer>();
    ForgetErrors();
    REQUIRE(visitors.MakeArrowAppearence());
    CHECK_FALSE(visitors.MakeArrowAppearence());
    REQUIRE(house.LiveUntil([&] { return !visitors.IsThereIntruder(); }, 10));
    CHECK(computer.GetRemainingLifetime() == computer.GetLifeTimeRepair());
    CHECK(house.engine().savegameData->Arrow_times == 1);
    CHECK(ErrorCount() == 0);
}

TEST_CASE("there are always three subjects to talk about: one pleases, one doesn't") {
    LivingHouse house(ChannelType::Gaming);
    VidstarController& partner = *VidstarDAO::GetVidstarController(MakeFriend(Dating).Vidstar);
    for (int draw = 0; draw < 200; ++draw) {
        const std::vector<ETalkSubject> subjects = TalkInteraction::GetPossibleTalkSubjects(partner);
        REQUIRE(std::set(subjects.begin(), subjects.end()).size() == 3);
        const auto pleases = [](ETalkSubject subject) {
            return TalkInteraction::subjectValues.at(subject) > 0;
        };
        CHECK(std::ranges::any_of(subjects, pleases));
        CHECK_FALSE(std::ranges::all_of(subjects, pleases));
    }
    for (const ETalkSubject never :
         {ETalkSubject::Dating, ETalkSubject::People, ETalkSubject::Party, ETalkSubject::Movies})
        CHECK_FALSE(TalkInteraction::subjectValues.contains(never));
}

TEST_SUITE_END();
