// Checks that one movement follows the other smoothly: nobody whirls round or jumps.
#include "characters/machine/CharacterMoveTo.h"
#include "characters/people/visitors/AI_HouseGuest.h"
#include "platform/scene/World.h"
#include "platform/space/NavAgent.h"
#include "services/interface/Bubble.h"
#include "services/interface/Ui.h"
#include "simulation/people/EFriendRelation.h"
#include "simulation/shops/FoodDAO.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "tests/characters/JointWatch.h"
#include "tests/characters/Workplace.h"
#include "world/RollingChair.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/computer/THeadphone.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/furniture/TClothCloset.h"
#include "world/objects/furniture/TFreezer.h"

using namespace platform;

TEST_SUITE_BEGIN("joins");

TEST_CASE("people turn to each other, act and part without a jump") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    PlayerStateManager& star = house.player();
    PlayerStateManager& guest = Invite(house, MakeFriend(EFriendRelation::Friend));
    for (const EFriendActions action : {EFriendActions::Talk, EFriendActions::Hug, EFriendActions::Dance}) {
        CAPTURE(NameOf(action));
        const vec3 away = guest.GetObject().GetPosition() - star.GetObject().GetPosition();
        star.GetObject().SetTurn(TurnTowards({-away.x, 0, -away.z}));
        guest.GetObject().SetTurn(TurnTowards({away.x, 0, away.z}));
        house.LiveSeconds(1);
        JointWatch watch(house, {&star, &guest});
        Ask(house, guest, action);
        REQUIRE(watch.Until([&] { return IsInteraction(star.currentAction); }, 5));
        watch.Until(
            [&] {
                if (UIController::instance->IsTherePopupVisible()) UIController::instance->Reset();
                return IsFree(star) && IsFree(guest);
            },
            20);
        watch.Check();
    }
}

TEST_CASE("the day's acts at home join without a jump") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    PlayerStateManager& star = house.player();
    const std::pair<EOrderActions, TObject*> acts[] = {
        {EOrderActions::OA_Rest, FindThing<TBed>()},
        {EOrderActions::OA_Eat, FindThing<TFreezer>()},
        {EOrderActions::OA_ChangeAppearance, FindThing<TClothCloset>()},
        {EOrderActions::OA_Shop, FindThing<TComputer>()}};
    for (const auto& [order, thing] : acts) {
        CAPTURE(NameOf(order));
        house.engine().vidstar->SetEnergy(60);
        house.engine().vidstar->SetHunger(60);
        JointWatch watch(house, {&star});
        REQUIRE(house.Order(order, thing));
        watch.Until([] { return false; }, 12);
        Ui::HideAllScreens();
        star.CancelAllOrders();
        CHECK(watch.Until([&] { return IsFree(star); }, 20));
        watch.Check();
    }
}

TEST_CASE("hands open the wardrobe, and shut it again") {
    constexpr float shut = 1, open = 104, touches = .15f;  // degrees; `touches`: metres from hand to door
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    const PlayerStateManager& star = house.player();
    TClothCloset* const closet = FindThing<TClothCloset>();
    const SceneObject& door = *closet->GetObject().Find("door_left");
    const auto swung = [&] { return std::abs(DegreesFromTurn(door.GetLocalTurn()).y); };
    const auto isTouched = [&] {
        const BipedBones& body = *star.GetBipedbones();
        const vec3 edge = door.ToWorld({.48f, .9f, .03f});
        return std::min(glm::distance(body.handBoneL->GetPosition(), edge),
                        glm::distance(body.handBoneR->GetPosition(), edge)) < touches;
    };
    REQUIRE(house.Order(EOrderActions::OA_ChangeAppearance, closet));
    REQUIRE(house.LiveUntil([&] { return swung() > shut; }, 30));
    CHECK(isTouched());
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenLoadedAndActive(EPopup::Closet); }, 10));
    CHECK(swung() > open);
    Ui::HideAllScreens();
    REQUIRE(house.LiveUntil([&] { return swung() < open / 2; }, 10));
    CHECK(isTouched());
    REQUIRE(house.LiveUntil([&] { return IsFree(star); }, 10));
    CHECK(swung() < shut);
}

TEST_CASE("whoever makes a video walks from the camera to the computer, and stands right before beginning") {
    constexpr float twirl = .15f;  // how far the arms may swing in a frame, in metres
    for (const ChannelType type : {ChannelType::Cocina, ChannelType::Moda}) {
        CAPTURE(NameOf(type));
        Workplace house(type);
        const Engine::Video video = house.Begin(Plan(house.player()));
        JointWatch watch(house, {&house.player()});
        const auto opens = [&](EPopup screen) {
            return watch.Until([&] { return Ui::HideAllPopups(), Ui::IsScreenLoadedAndActive(screen); }, 60);
        };
        REQUIRE(opens(EPopup::VideoCardsGame));
        Videos::AddClip(*video);
        house.GoOn(*video, EPopup::VideoCardsGame);
        REQUIRE(opens(EPopup::CreateVideo));
        watch.Check(twirl);
    }
}

TEST_CASE("whoever sets out while scratching their head lowers the hand gently") {
    constexpr float gently = .06f;  // metres in a frame
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    PlayerStateManager& star = house.player();
    const auto shows = [&](std::string_view state) { return star.root_animator_player()->IsIn(state); };
    for (const float moment : {.5f, .8f, 1.1f, 1.4f, 1.7f, 2.f, 2.3f}) {
        CAPTURE(moment);
        star.AnimatorSetInteger("Break_Idle_Index", 2);
        star.AnimatorSetTrigger("Break_Idle_Transition");
        REQUIRE(house.LiveUntil([&] { return shows("anim_break_2"); }, 5));
        house.LiveSeconds(moment);
        REQUIRE(shows("anim_break_2"));
        JointWatch watch(house, {&star});
        REQUIRE(house.Order(EOrderActions::OA_Rest, FindThing<TBed>()));
        REQUIRE(watch.Until([&] { return star.currentState->IsBodyAtRest("walk"); }, 3));
        watch.Check(gently);
        star.CancelAllOrders();
        REQUIRE(house.LiveUntil([&] { return IsFree(star); }, 10));
        house.LiveSeconds(1);
    }
}

TEST_CASE("whoever is called back while setting out turns round without a jump") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    PlayerStateManager& star = house.player();
    TObject* const ways[] = {FindThing<TBed>(), FindThing<TFreezer>()};
    JointWatch watch(house, {&star});
    for (int i = 0; i < 12; ++i) {
        const float moment = .15f + .2f * float(i);
        REQUIRE(house.Order(EOrderActions::OA_Rest, ways[i % 2]));
        watch.Until([] { return false; }, moment);
        star.CancelAllOrders();
    }
    watch.Until([&] { return IsFree(star); }, 10);
    watch.Check();
}

TEST_CASE("whoever is called away from the desk gets up, and a cheer before it lifts nobody onto the chair") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    PlayerStateManager& star = house.player();
    REQUIRE(house.Order(EOrderActions::OA_Shop, FindThing<TComputer>()));
    REQUIRE(house.LiveUntil([&] { return star.currentStateEnum == EPlayerStates::PS_ComputerUse; }, 20));
    JointWatch watch(house, {&star});
    star.TriggerCelebrateDone();
    REQUIRE(watch.Until([&] { return star.currentState->IsBodyAtRest("sit_idle"); }, 20));
    Ui::HideAllScreens();
    BasePlayerState::ForceEndState(star);
    star.CancelAllOrders();
    REQUIRE(watch.Until([&] { return IsFree(star); }, 10));
    watch.Check();
    CHECK(star.chrMoveto->agent->IsEnabled());
}

TEST_CASE("headphones leave the hand at their stand, whenever one is called away from putting them on") {
    constexpr float within = .6f;  // metres
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    PlayerStateManager& star = house.player();
    const THeadphone& headphones = *FindThing<THeadphone>();
    const SceneObject* const desk = headphones.GetObject().GetParent();
    const vec3 stand = headphones.GetObject().GetPosition();
    const SceneObject& hand = *star.GetBipedbones()->handBoneR;
    const auto isIn = [&](const SceneObject& holder) {
        return headphones.GetObject().GetParent() == &holder;
    };
    for (int frames = 0, isOnHead = 0; !isOnHead; ++frames) {
        CAPTURE(frames);
        REQUIRE(house.Order(EOrderActions::OA_Shop, FindThing<TComputer>()));
        REQUIRE(house.LiveUntil([&] { return isIn(hand); }, 20));
        for (int i = 0; i < frames; ++i) house.Frame();
        isOnHead = !isIn(hand);
        star.CancelAllOrders();
        REQUIRE(house.LiveUntil([&] { return isIn(*desk); }, 5));
        CHECK(glm::distance(hand.GetPosition(), stand) < within);
        REQUIRE(house.LiveUntil([&] { return IsFree(star); }, 10));
    }
}

TEST_CASE("the fridge is free once whoever has eaten stands there with empty hands") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1", "team=1", "hour=9"});
    PlayerStateManager& teammate = *Game::instance->player.at(1);
    TFreezer* const fridge = FindThing<TFreezer>();
    teammate.BeginNow({EOrderActions::OA_None, teammate, Ref<TObject>(fridge)}, EPlayerStates::PS_UseFreezer,
                      EPlayerActions::PA_UseFreezer);
    REQUIRE(house.LiveUntil([&] { return fridge->isBeingUsed; }, 30));
    REQUIRE(house.LiveUntil([&] { return teammate.currentState->IsBodyAtRest("freezer_eat"); }, 5));
    REQUIRE(house.LiveUntil([&] { return !fridge->isBeingUsed; }, 30));
    CHECK(teammate.currentState->IsOnFoot());
}

TEST_CASE("whoever is hungry leaves room to a guest who eats at the fridge") {
    constexpr float elbowRoom = .6f;  // metres
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "quiet=1", "hour=9"});
    Game& game = *Game::instance;
    game.StartRoutine(game.SpawnPlayer(VidstarDAO::GetOtherVidstars()[0], "AI_IntruderPlay", -1, -1, {}));
    REQUIRE(house.LiveUntil([&] { return game.friends.size() == 1; }, 20));
    PlayerStateManager &star = house.player(), &guest = *game.friends.front();
    TFreezer* const fridge = FindThing<TFreezer>();
    REQUIRE(LiveUndisturbedUntil(house, [&] { return fridge->isBeingUsed; }, 160));
    star.EnqueueAction(
        {EOrderActions::OA_Eat, star, Ref<TObject>(fridge), FoodDAO::GetFood(FoodData::TYPE::BREAD)});
    float apart = elbowRoom;
    const auto starEats = [&] {
        if (guest.currentStateEnum == EPlayerStates::PS_UseFreezer)
            apart = std::min(apart,
                             glm::distance(star.GetObject().GetPosition(), guest.GetObject().GetPosition()));
        return star.currentState->IsBodyAtRest("freezer_eat");
    };
    REQUIRE(LiveUndisturbedUntil(house, starEats, 60));
    CHECK(apart >= elbowRoom);
}

static void SendTo(TComputer& computer, PlayerStateManager& guest) {
    guest.BeginNow({EOrderActions::OA_None, guest, Ref<TObject>(computer)}, EPlayerStates::PS_ComputerUse,
                   EPlayerActions::PA_UseComputer);
}

TEST_CASE("a guest gets up from the only computer before the star is there, who then takes the chair") {
    constexpr float sideBySide = .35f;  // metres
    for (const bool isNear : {false, true}) {
        CAPTURE(isNear);
        LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
        Game& game = *Game::instance;
        game.StartRoutine(game.SpawnPlayer(VidstarDAO::GetOtherVidstars()[0], "AI_IntruderPlay", -1, -1, {}));
        REQUIRE(house.LiveUntil([&] { return game.friends.size() == 1; }, 20));
        PlayerStateManager &star = house.player(), &guest = *game.friends.front();
        TComputer* const computer = FindThing<TComputer>();
        const auto* const mind = guest.GetObject().FindComponent<AI_HouseGuest>();
        REQUIRE(LiveUndisturbedUntil(house, [&] { return mind->onceSalutation; }, 20));
        SendTo(*computer, guest);
        const auto sits = [](const PlayerStateManager& one) {
            return one.currentState->IsBodyAtRest("sit_idle");
        };
        REQUIRE(LiveUndisturbedUntil(house, [&] { return sits(guest); }, 20));
        if (isNear)
            star.chrMoveto->agent->Warp(computer->trStart->GetPosition() - computer->trStart->GetForward());
        REQUIRE(house.Order(EOrderActions::OA_Shop, computer));
        float apart = 1;
        const auto starSits = [&] {
            const vec3 way = star.GetObject().GetPosition() - guest.GetObject().GetPosition();
            apart = std::min(apart, glm::length(vec2(way.x, way.z)));
            return sits(star);
        };
        REQUIRE(LiveUndisturbedUntil(house, starSits, 20));
        CHECK(apart > sideBySide);
        house.LiveSeconds(1);
        const vec3 chair = World::Get().FindComponent<RollingChair>()->GetObject().GetPosition();
        CHECK(glm::distance(chair, star.GetObject().GetPosition()) < .1f);
    }
}

TEST_CASE("whoever comes for a talk leaves room for the chair of who gets up") {
    LivingHouse house(ChannelType::Music, 5, {"house=0", "quiet=1"});
    PlayerStateManager& guest = Invite(house, MakeFriend(EFriendRelation::Friend));
    SendTo(*FindThing<TComputer>(), guest);
    REQUIRE(house.LiveUntil([&] { return guest.currentState->IsBodyAtRest("sit_idle"); }, 20));
    Ask(house, guest, EFriendActions::Talk);
    const auto talks = [&] { return house.player().uiBubble->IsVisible(Bubble::SPRITE_HAPPY); };
    REQUIRE(LiveUndisturbedUntil(house, talks, 30));
    const vec3 chair = World::Get().FindComponent<RollingChair>()->GetObject().GetPosition();
    CHECK(glm::distance(chair, house.player().GetObject().GetPosition()) > .45f);
}

TEST_SUITE_END();
