// Plays days in the real house: whatever goes wrong, nothing may be lost, paid twice or stuck.
#include <doctest/doctest.h>

#include <glm/geometric.hpp>
#include <set>
#include <utility>

#include "characters/camera/CameraControllers.h"
#include "characters/people/guests/HouseParty.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Event.h"
#include "data/tables/Food_data.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Vidstar.h"
#include "platform/animation/Animator.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "services/interface/Ui.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/FoodDAO.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/video/studio/SelfieCamera.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/DifferenceOfSaves.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/world/GoingOut.h"
#include "ui/cooking/UIFoodScreen.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIGenericScreen.h"
#include "ui/info/people/UIEventBox.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/furniture/TBoxGift.h"
#include "world/objects/furniture/TClothCloset.h"
#include "world/objects/furniture/TFreezer.h"
#include "world/objects/furniture/TShelvesBooks.h"
#include "world/objects/ways/TFloor.h"

using namespace platform;
using enum EOrderActions;

namespace {

bool IsFree(const PlayerStateManager& person) {
    return person.currentOrder == OA_None && person.actionQueue.empty() &&
           person.currentStateEnum == EPlayerStates::PS_Idle;
}
bool Sleeps(const PlayerStateManager& person) {
    return person.vidstar->action() == VidstarAction::Resting;
}

// Lets another Vidstar come in, and makes them a teammate.
PlayerStateManager& AddTeammate(LivingHouse& house) {
    Ref<PlayerStateManager> body;
    Game& game = *Game::instance;
    game.StartRoutine(game.SpawnPlayer(VidstarDAO::GetOtherVidstars().front(), "", -1, -1,
                                       [&](Game::Character character) { body = character; }));
    REQUIRE(house.LiveUntil([&] { return body && IsFree(*body); }, 20));
    body->isFriend = false;
    body->isCollaborator = true;
    game.player.push_back(body);
    std::erase(game.friends, body);
    return *body;
}

}  // namespace

TEST_SUITE_BEGIN("house life");

TEST_CASE("two people want the same bed: one sleeps, the other one goes on") {
    LivingHouse house(ChannelType::Gaming);
    PlayerStateManager &player = house.player(), &mate = AddTeammate(house);
    TBed* bed = FindThing<TBed>();
    for (PlayerStateManager* person : {&player, &mate}) {
        person->vidstar->SetEnergy(40);
        CHECK(person->EnqueueAction({OA_Rest, *person, Ref<TObject>(bed)}));
    }
    bool wasShared = false;
    int slept = 0;
    CHECK(house.LiveUntil(
        [&] {
            wasShared = wasShared || (Sleeps(player) && Sleeps(mate));
            slept = std::max(slept, Sleeps(player) + Sleeps(mate));
            return slept && IsFree(player) && IsFree(mate);
        },
        90));
    CHECK(slept == 1);
    CHECK_FALSE(wasShared);
    CHECK_FALSE(bed->isBeingUsed);
    CHECK(std::max(player.vidstar->energy(), mate.vidstar->energy()) > 90);
}

TEST_CASE("the bed is sold while somebody sleeps in it: who slept gets up and takes orders") {
    LivingHouse house(ChannelType::Gaming);
    PlayerStateManager& player = house.player();
    player.vidstar->SetEnergy(30);
    house.Order(OA_Rest, FindThing<TBed>());
    REQUIRE(house.LiveUntil([&] { return Sleeps(player); }, 30));
    FindThing<TBed>()->GetObject().Destroy();
    CHECK(house.LiveUntil([&] { return IsFree(player); }, 10));
    CHECK_FALSE(Sleeps(player));
    CHECK(std::abs(player.GetObject().GetPosition().y) < .1f);
    house.Order(OA_Shop, FindThing<TComputer>());
    CHECK(house.LiveUntil([&] { return player.currentStateEnum == EPlayerStates::PS_ComputerUse; }, 30));
}

TEST_CASE("who walks goes on after a pause, however long") {
    LivingHouse house(ChannelType::Gaming);
    Engine& engine = house.engine();
    house.Order(OA_Rest, FindThing<TBed>());
    const vec3 start = house.player().GetObject().GetPosition();
    REQUIRE(house.LiveUntil(
        [&] { return glm::distance(house.player().GetObject().GetPosition(), start) > .4f; }, 10));
    engine.SetSpeedFactor(0);
    house.LiveSeconds(10);
    engine.SetSpeedFactor(1);
    Ui::Answer({.text = "A pause"});
    house.LiveSeconds(10);
    Ui::ClosePopupForced();
    CHECK(house.LiveUntil([&] { return Sleeps(house.player()); }, 30));
}

TEST_CASE("a star who was stopped doesn't eat, whether or not the phone is open, and goes on afterwards") {
    for (const auto& [where, hasPhone] : {std::pair("house=0", false),
                                          {"house=1", false},
                                          {"house=1", true}})  // in the first, Mom has cooked
        for (const bool isEatingAlready : {false, true}) {
            CAPTURE(where);
            CAPTURE(hasPhone);
            CAPTURE(isEatingAlready);
            LivingHouse house(ChannelType::Gaming, 5, {where, "quiet=1", "food=40"});
            PlayerStateManager& star = house.player();
            const auto hunger = [&] { return star.vidstar->hunger(); };
            if (hasPhone) {
                Ui::ShowScreen(EPopup::Mobile);
                REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::Mobile); }, 5));
            }
            star.autoEat = true;
            const float hungry = hunger();
            REQUIRE(house.Order(OA_Eat, FindThing<TFreezer>()));
            if (isEatingAlready) REQUIRE(house.LiveUntil([&] { return hunger() > hungry + 1; }, 30));
            house.engine().SetSpeedFactor(0);
            house.Frame();
            const float stopped = hunger();
            house.LiveSeconds(15);
            CHECK(hunger() == stopped);
            house.engine().SetSpeedFactor(1);
            CHECK(house.LiveUntil([&] { return hunger() > stopped + 5; }, 30));
        }
}

TEST_CASE("after a glass of water, Mom's meal is eaten as soon as without one, and to the end") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=0", "quiet=1", "food=1"});
    PlayerStateManager& star = house.player();
    const auto isAtFridge = [&] { return star.root_animator_player()->GetState().IsTagged("freezer_eat"); };
    const DAO::Food_data* water = &*FoodDAO::GetFood(FoodData::TYPE::WATER);
    TFreezer* fridge = FindThing<TFreezer>();
    REQUIRE(star.EnqueueAction(OrderQueue(OA_Eat, star, Ref<TObject>(fridge), water)));
    REQUIRE(house.LiveUntil(isAtFridge, 20));
    REQUIRE(house.LiveUntil([&] { return IsFree(star); }, 20));
    REQUIRE(house.Order(OA_Eat, fridge));
    CHECK(house.LiveUntil([&] { return star.vidstar->hunger() > 95; }, 10));
    CHECK(isAtFridge());
}

TEST_CASE("a star who was stopped can still post and take a selfie") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "phone=3", "quiet=1"});
    PlayerStateManager& star = house.player();
    house.engine().SetSpeedFactor(0);
    Ui::ShowScreen(EPopup::Mobile);
    REQUIRE(house.LiveUntil([&] { return star.currentStateEnum == EPlayerStates::PS_Mobile; }, 5));
    star.EnqueueAction(OrderQueue(OA_Tweeting, star, "Hello!", 10));
    CHECK(house.LiveUntil([&] { return !star.IsOrderEnqueued(OA_Tweeting); }, 10));
    star.ChangeState(EPlayerStates::PS_Selfie);
    CHECK(house.LiveUntil([] { return SelfieCamera::instance->IsActive(); }, 5));
}

TEST_CASE("eight selfies in a row all look different, also if the game is left in between") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "phone=3", "quiet=1"});
    std::set<std::pair<int, int>> looks;
    for (int taken = 0; taken < 8; ++taken) {
        if (taken == 4) house.GoOnFrom(house.Save());
        PlayerStateManager& star = house.player();
        star.ChangeState(EPlayerStates::PS_Selfie);
        REQUIRE(house.LiveUntil([] { return SelfieCamera::instance->IsActive(); }, 5));
        looks.emplace(star.root_animator_player()->GetWhole("selfie_pose"),
                      star.animatorExpression()->GetWhole("selfie_face"));
        SelfieCamera::instance->DeactivateSelfie();
        CHECK(Game::instance->currentActiveFloor == star.currentFloor);
        REQUIRE(house.LiveUntil([&] { return star.currentStateEnum == EPlayerStates::PS_Idle; }, 5));
    }
    CHECK(looks.size() == 8);
}

TEST_CASE("a star whose selfie was ended by another camera can go shopping") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "phone=3", "quiet=1"});
    PlayerStateManager& star = house.player();
    star.ChangeState(EPlayerStates::PS_Selfie);
    REQUIRE(house.LiveUntil([] { return SelfieCamera::instance->IsActive(); }, 5));
    Game::instance->cameras->SetMainCamera();
    house.Order(OA_Shop, FindThing<TComputer>());
    CHECK(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::Shop); }, 30));
}

TEST_CASE("of the spots that are clicked before the star can walk, only the last one counts") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    PlayerStateManager& player = house.player();
    const vec3 start = player.GetObject().GetPosition();
    vec3 goal;
    for (const float aside : {.9f, -.9f, .6f, -.6f, .8f}) {
        goal = start + vec3(aside, 0, 0);
        CHECK(player.EnqueueAction({OA_WalkTo, player, Ref<TObject>(FindThing<TFloor>()), goal}));
    }
    CHECK(player.actionQueue.size() == 1);
    REQUIRE(house.LiveUntil([&] { return IsFree(player); }, 10));
    CHECK(glm::distance(player.GetObject().GetPosition(), goal) < .3f);
}

TEST_CASE("guests are invited once, also by somebody who has more to do") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14", "good_friends=3", "day=.8", "event=9"});
    const auto invitation = [&] {
        for (const auto& order : house.player().actionQueue)
            if (order->order == OA_PartyInvite) return order->id;
        return 0;
    };
    REQUIRE(house.LiveUntil([&] { return invitation() != 0; }, 10));
    const int first = invitation();
    house.Order(OA_Shop, FindThing<TComputer>());
    REQUIRE(house.player().actionQueue.size() > 2);
    house.LiveUntil([&] { return invitation() != first; }, 5);
    CHECK(invitation() == first);
}

TEST_CASE("who dresses for a party upstairs goes down to the guests") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=14", "good_friends=3", "day=.8", "event=9"});
    REQUIRE(house.LiveUntil([] { return UIController::instance->IsScreenActive(EPopup::Closet); }, 30));
    CHECK(house.player().currentFloor == 1);
    UIController::instance->GetScreen(EPopup::Closet)->Out({});
    REQUIRE(house.LiveUntil([] { return Game::instance->IsPartyOn(); }, 30));
    CHECK(house.player().currentFloor == 0);
    CHECK(Game::instance->currentActiveFloor == 0);
}

TEST_CASE("on a game night some guests play while others dance, also after the game was left") {
    LivingHouse house(ChannelType::Gaming, 5,
                      {"house=2", "level=14", "good_friends=3", "day=.75", "event=8"});
    REQUIRE(house.LiveUntil([&] { return house.player().IsOrderEnqueued(OA_PartyInvite); }, 10));
    HouseParty::Begin();
    house.player().CancelAllOrders();
    OpenTheDoor(house);
    const auto isSomebody = [](EPlayerStates state) {
        return std::ranges::any_of(Game::instance->friends, [state](const Game::Character& guest) {
            return guest->currentStateEnum == state;
        });
    };
    for (const bool wasLeft : {false, true}) {
        CAPTURE(wasLeft);
        if (wasLeft) house.GoOnFrom(house.Save());
        CHECK(house.LiveUntil(
            [&] { return isSomebody(EPlayerStates::PS_ComputerUse) && isSomebody(EPlayerStates::PS_Dance); },
            20));
    }
}

TEST_CASE("a party at home isn't held twice, and invites nobody once it has begun") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14", "good_friends=3", "day=.8", "event=9"});
    const std::int64_t party = house.engine().events->GetNextEvent()->Id;
    REQUIRE(house.LiveUntil([&] { return house.player().IsOrderEnqueued(OA_PartyInvite); }, 10));
    HouseParty::Begin();
    house.engine().events->SyncEvents();  // as when an event is booked
    CHECK_FALSE(house.engine().events->GetEvent(party));

    Ui::ShowScreen(EPopup::Party);
    const auto boxOfParty = [&]() -> UIEventBox* {
        for (UIEventBox* box : World::Get().FindComponents<UIEventBox>())
            if (box->eventReference && box->eventReference->Id == party) return box;
        return nullptr;
    };
    REQUIRE(house.LiveUntil(boxOfParty, 3));
    for (const auto& invite : boxOfParty()->friendButtons) CHECK_FALSE(invite->IsActive());
}

TEST_CASE("an evening that has begun can no longer be booked, so the list of coming events leaves it out") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1", "house=3", "level=25", "money=9000", "invited=10"});
    DAO::Event& evening = *house.engine().events->GetNextEvent();
    REQUIRE_FALSE(evening.Payed);
    const auto isListed = [&] {
        Ui::ShowScreen(EPopup::Party);
        REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::Party); }, 3));
        house.LiveSeconds(.5f);
        const auto boxes = World::Get().FindComponents<UIEventBox>();
        const bool isThere = std::ranges::any_of(
            boxes, [&](const UIEventBox* box) { return box->IsActive() && box->eventReference == &evening; });
        Ui::HideAllScreens();
        house.LiveSeconds(1);
        return isThere;
    };
    CHECK(isListed());
    evening.Day = house.engine().current_day - .1f;
    CHECK_FALSE(isListed());
}

TEST_CASE("who gives a party at home is called to the next evening when it is over") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14", "good_friends=3", "day=.8", "event=9"});
    REQUIRE(house.LiveUntil([&] { return house.player().IsOrderEnqueued(OA_PartyInvite); }, 10));
    HouseParty::Begin();
    house.player().CancelAllOrders();
    OpenTheDoor(house);
    const EventDAO::Event next = EventDAO::CreateDisco(house.engine().current_day);
    next->Day = house.engine().current_day;
    house.engine().events->AddIncomingEvent(next);
    const auto isCalledOut = [&] { return house.player().IsOrderEnqueued(OA_GoParty); };
    CHECK_FALSE(house.LiveUntil(isCalledOut, 3));
    house.engine().vidstar->partyRemainingTime = .0001f;
    CHECK(house.LiveUntil(isCalledOut, 30));
    CHECK(house.engine().eventController->GetEvent() == next);
}

TEST_CASE("who studies gets up again, even when the exam is gone meanwhile") {
    LivingHouse house(ChannelType::Gaming);
    house.Order(OA_Study, FindThing<TShelvesBooks>());
    REQUIRE(house.LiveUntil([&] { return house.player().vidstar->action() == VidstarAction::Studying; }, 30));
    ExamDAO::nextExam = nullptr;
    CHECK(house.LiveUntil([&] { return IsFree(house.player()); }, 30));
}

TEST_CASE("money runs out in the middle of a purchase: nothing is bought, nothing is paid") {
    LivingHouse house(ChannelType::Gaming);
    Engine& engine = house.engine();
    const DecorationDAO::Items shop = DecorationDAO::GetAllItemsFromHouse();
    REQUIRE(shop.size() > 1);
    engine.SetMoney(shop[0]->Price + shop[1]->Price - 1);  // enough for one of them, but not for both
    CHECK(engine.PurchaseDecoration(*shop[0], false));
    const float left = engine.Money();
    const std::size_t owned = DecorationDAO::GetOwned().size();
    CHECK_FALSE(engine.PurchaseDecoration(*shop[1], false));
    CHECK(engine.Money() == left);
    CHECK(DecorationDAO::GetOwned().size() == owned);
}

TEST_CASE("at full speed, time stands still while a screen is open, and runs on as fast") {
    LivingHouse house(ChannelType::Gaming);
    Engine& engine = house.engine();
    engine.SetSpeedFactor(3);
    house.Live(.1f);
    const auto ui = UIController::instance;
    ui->ShowScreen(EPopup::Options);
    REQUIRE(house.LiveUntil([&] { return ui->activePopup && ui->activePopup->IsShown(); }, 5));
    const float day = engine.current_day, hunger = house.player().vidstar->hunger();
    house.LiveSeconds(20);
    CHECK(engine.current_day == doctest::Approx(day).epsilon(1e-6));
    CHECK(house.player().vidstar->hunger() == hunger);
    ui->HideActiveScreen(true);
    CHECK(house.LiveUntil([&] { return !engine.game_paused; }, 5));
    CHECK(engine.SpeedFactor() == 3);
    house.Live(.1f);

    for (int frames = 0; frames < 4; ++frames) {  // close the screen before it is fully open
        ui->ShowScreen(EPopup::Options);
        for (int i = 0; i < frames; ++i) house.Frame();
        ui->HideActiveScreen(true);
        CHECK(house.LiveUntil([&] { return !engine.game_paused; }, 5));
    }
}

TEST_CASE("nobody waits for a screen that was called off") {
    LivingHouse house(ChannelType::Gaming);
    PlayerStateManager& player = house.player();
    OrderQueue meal{OA_Eat, player, Ref<TObject>(FindThing<TFreezer>())};
    meal.eatsOwnFood = true;
    for (const OrderQueue& order : {meal,
                                    {OA_ChangeAppearance, player, Ref<TObject>(FindThing<TClothCloset>())},
                                    {OA_Shop, player, Ref<TObject>(FindThing<TComputer>())}}) {
        CAPTURE(NameOf(order.order));
        REQUIRE(player.EnqueueAction(order));
        REQUIRE(house.LiveUntil([] { return UIController::instance->IsSomeScreenOpen(); }, 30));
        UIController::instance->CancelCurrentInternalShowScreen();
        CHECK(house.LiveUntil([&] { return IsFree(player); }, 10));
    }
}

TEST_CASE("who starved once is asked again what to eat") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14"});
    PlayerStateManager& player = house.player();
    player.vidstar->SetHunger(10);
    REQUIRE(house.LiveUntil([&] { return player.IsOrderEnqueued(OA_Eat); }, 60));
    player.CancelAllOrders();
    player.vidstar->SetHunger(60);
    REQUIRE(house.LiveUntil([&] { return IsFree(player); }, 20));
    house.Order(OA_Eat, FindThing<TFreezer>());
    CHECK(house.LiveUntil([] { return UIController::instance->IsScreenActive(EPopup::Food); }, 30));
}

TEST_CASE("who buys food instead of eating does so before the meal, and before the sleep after it") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14"});
    PlayerStateManager& player = house.player();
    house.Order(OA_Eat, FindThing<TFreezer>());
    house.Order(OA_Rest, FindThing<TBed>());
    REQUIRE(house.LiveUntil([] { return UIController::instance->IsScreenActive(EPopup::Food); }, 30));
    auto& fridge = dynamic_cast<UIFoodScreen&>(*UIController::instance->GetScreen(EPopup::Food));
    SUBCASE("in a full list, there is no place for the meal") {
        while (house.Order(OA_ChangeAppearance, FindThing<TClothCloset>())) continue;
        fridge.OnButtonStore();
        CHECK(player.QueueContainsAction(OA_Shop));
        CHECK(player.QueueContainsAction(OA_Rest));
        return;
    }
    fridge.OnButtonStore();
    REQUIRE(house.LiveUntil([&] { return player.currentOrder != OA_None; }, 10));
    CHECK(player.currentOrder == OA_Shop);
    player.CancelCurrentAction();
    CHECK(house.LiveUntil([&] { return player.currentOrder == OA_Eat; }, 10));
    CHECK(player.QueueContainsAction(OA_Rest));
}

TEST_CASE("a paused video waits in the queue while the Vidstar sees to itself") {
    for (const auto& [need, order] : {std::pair(&VidstarController::SetHunger, OA_Eat),
                                      std::pair(&VidstarController::SetEnergy, OA_Rest)}) {
        LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14"});
        PlayerStateManager& player = house.player();
        player.EnqueueAction(OrderQueue(OA_CreateVideo, player));
        player.CheckQueue();
        player.PauseCurrentAction();
        ((*player.vidstar).*need)(10);
        CHECK(house.LiveUntil([&] { return player.IsOrderEnqueued(order); }, 60));
        CHECK(player.QueueContainsAction(OA_CreateVideo));
    }
}

TEST_CASE("a shopping that was called off doesn't open the shop in a chat") {
    LivingHouse house(ChannelType::Gaming);
    PlayerStateManager& player = house.player();
    house.Order(OA_Shop, FindThing<TComputer>());
    REQUIRE(house.LiveUntil([&] { return player.currentOrder == OA_Shop; }, 10));
    player.CancelAllOrders();
    REQUIRE(house.LiveUntil([&] { return IsFree(player); }, 20));
    DAO::Friend_data* const somebody = FriendData::FindFriends(EFriendRelation::Friend).front();
    player.EnqueueAction(OrderQueue(OA_ChatWithFriend, player, Ref<TObject>(), somebody));
    REQUIRE(house.LiveUntil([&] { return player.vidstar->action() == VidstarAction::ChatingFriend; }, 60));
    house.LiveSeconds(2);
    CHECK_FALSE(UIController::instance->IsScreenActive(EPopup::Shop));

    somebody->Level = 50;
    FriendData::DailyDecreaseRelation();
    CHECK(somebody->Level == 50);
    player.CancelAllOrders();
    REQUIRE(house.LiveUntil([&] { return IsFree(player); }, 20));
    FriendData::DailyDecreaseRelation();
    CHECK(somebody->Level < 50);
}

// ---- A game that was loaded goes on like one that wasn't

namespace {

// Plays until the next evening. The player buys a decoration, eats, studies, visits the shop, unpacks a
// parcel and sleeps.
void LiveOneDay(LivingHouse& house, int day) {
    PlayerStateManager& player = house.player();
    Engine& engine = house.engine();
    const auto carryOut = [&](EOrderActions what, TObject* where) {
        CAPTURE(int(what));
        const float begin = engine.current_day;
        CHECK(house.Order(what, where));
        REQUIRE(house.LiveUntil([&] { return player.currentOrder != OA_None; }, 10));
        if (what == OA_Shop) {
            REQUIRE(house.LiveUntil([] { return UIController::instance->IsScreenActive(EPopup::Shop); }, 30));
            UIController::instance->HideScreen(EPopup::Shop);
        }
        if (!house.LiveUntil([&] { return IsFree(player) || engine.current_day > begin + .3f; }, 120))
            FAIL("stuck in " << NameOf(player.currentStateEnum));
        player.CancelAllOrders();
        CHECK(house.LiveUntil([&] { return IsFree(player); }, 20));
    };
    const double evening = int(engine.current_day) + 1.905;
    const DecorationDAO::Items shop = DecorationDAO::GetAllItemsFromHouse();
    engine.AddMoney(50);
    if (!shop.empty()) engine.PurchaseDecoration(*shop[std::size_t(day) % shop.size()], false);
    carryOut(OA_Eat, FindThing<TFreezer>());
    carryOut(OA_Study, FindThing<TShelvesBooks>());
    carryOut(OA_Shop, FindThing<TComputer>());
    if (engine.deliverySystem->isShowing) {
        FindThing<TBoxGift>()->OnActionClicked(1);
        CHECK(house.LiveUntil([&] { return !engine.deliverySystem->isShowing && IsFree(player); }, 60));
    }
    carryOut(OA_Rest, FindThing<TBed>());
    house.Live(float(evening - engine.current_day));
}

}  // namespace

TEST_CASE("three days, saved and loaded, go on exactly as without the save") {
    std::string saved, unbroken;
    {
        LivingHouse house(ChannelType::Gaming);
        for (int day = 0; day < 3; ++day) LiveOneDay(house, day);
        saved = house.Save();
        house.LiveSeconds(LivingHouse::settling);
        LiveOneDay(house, 3);
        unbroken = house.Save();
    }
    LivingHouse house(ChannelType::Gaming, 99);
    house.GoOnFrom(saved);
    LiveOneDay(house, 3);
    CHECK(DifferenceOfSaves(unbroken, house.Save()) == "");
}

TEST_SUITE_END();
