#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Collaborator_contract.h"
#include "data/tables/Event.h"
#include "data/tables/Vidstar.h"
#include "data/tables/Vidstar_skill.h"
#include "minigames/restaurant/DesafioCocina.h"
#include "minigames/restaurant/RivalAI.h"
#include "minigames/restaurant/clients/ClientController.h"
#include "minigames/restaurant/data/CSVBasedGameData.h"
#include "minigames/restaurant/data/GameConfig.h"
#include "minigames/restaurant/data/OrderData.h"
#include "minigames/restaurant/kitchen/CookingToolController.h"
#include "minigames/restaurant/kitchen/MainDishController.h"
#include "minigames/restaurant/kitchen/ToppingController.h"
#include "minigames/restaurant/screens/UIDesafioCocina.h"
#include "minigames/restaurant/screens/UIDesafioCocinaColab.h"
#include "platform/core/Log.h"
#include "platform/input/Input.h"
#include "platform/space/NavAgent.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/DropDown.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "platform/ui/widgets/Popup.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/market/Collaborators.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/shops/cooking/RestaurantPlan.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/OwnEvening.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/NewGame.h"
#include "tests/world/GoingOut.h"
#include "ui/framework/UIController.h"
#include "ui/popups/UIMenuConfirmation.h"

using namespace platform;

namespace {

// A night in the restaurant The Folding Table, with a burger and a fish on the menu.
struct Night {
    explicit Night(std::vector<std::string> more = {})
        : life(ChannelType::Cocina, 5, Settings(std::move(more))) {
        REQUIRE(LiveUntilScene(life, "CocinaMinigame"));
        REQUIRE(life.LiveUntil([] { return !Game::instance->loading; }, 60));
        kitchen().anyButtonDown = true;
        REQUIRE(
            life.LiveUntil([&] { return kitchen().m_gameState == DesafioCocina::GameState::PLAYING; }, 20));
    }
    static std::vector<std::string> Settings(std::vector<std::string> more) {
        more.insert(more.begin(), {"house=1", "restaurant=0", "dish=3"});
        return more;
    }
    DesafioCocina& kitchen() const { return *DesafioCocina::Instance; }
    CookingToolController& pan() const { return *kitchen().m_updatableTools.front(); }
    ClientController& NextGuest() {
        const auto waits = [&] {
            return std::ranges::any_of(kitchen().m_updatableClients, &ClientController::IsWaitingToGetFood);
        };
        REQUIRE(life.LiveUntil(waits, 60));
        return **std::ranges::find_if(kitchen().m_updatableClients, &ClientController::IsWaitingToGetFood);
    }

    LivingHouse life;
};

}  // namespace

TEST_CASE("a table of the kitchen skips blank lines and says where it is broken") {
    const KitchenTable table("Dishes", "Kind,Main\r\n\r\n0,4\r\n\n1,x|2\n");
    REQUIRE(table.rows.size() == 2);
    CHECK(table.rows[0].Whole(1) == 4);
    CHECK_THROWS_WITH(table.rows[1].Wholes(1), doctest::Contains("Dishes.csv, line 5, field 2: \"x\""));
    CHECK_THROWS_WITH(table.rows[1].Text(2), doctest::Contains("field 3: is missing"));
}

TEST_CASE("what a guest thinks of a dish") {
    CSVBasedGameData data;
    data.LoadClientMoods();
    const OrderData plain(3, {-1}, 0, false, 0, ""), topped(3, {4}, 0, false, 0, "");
    const DrinkOrder drink(0);
    struct Case {
        const OrderData& order;
        CookedOrderData served;
        float worth;
    };
    const Case cases[] = {{plain, {3}, 1},
                          {plain, {3, {4}}, .6f},
                          {topped, {3, {4}}, 1},
                          {topped, {3}, .6f},
                          {topped, {0, {4}}, 0},
                          {drink, {-1, {}, true}, 1},
                          {plain, {-1, {}, true}, 0},
                          {drink, {3}, 0},
                          {topped, {3, {4}, false, true}, .3f},
                          // A burned dish without a topping is worth nothing.
                          {plain, {3, {}, false, true}, 0}};
    for (const Case& one : cases) {
        CAPTURE(&one - cases);
        std::size_t row = 0;
        while (!Maching::Create(data.Moods.at(int(row)).Matcher)->Matches(one.served, one.order)) ++row;
        CHECK(1 + ClientMood::RestoPointsModifiers.at(row) == doctest::Approx(one.worth));
    }
}

TEST_CASE("guests who like the same get the dishes of the menu in turn, and Fizz only if it is served") {
    DesafioCocina::desafioData = nullptr;
    GameConfig config;
    config.Init({0, 3, -1, 77}, false);
    CHECK(config.m_mains == std::vector{0, 3});
    CHECK(config.m_tools.size() == 2);
    config.m_gameData->Clients = {{0, {{3, 0}}}, {1, {{0}}}, {2, {{0}, 0, 2}}};
    GameConfig::Clients places(1);
    const int first = config.GetOrder(0, places)->Main;
    CHECK(config.GetOrder(1, places)->Main == 3 - first);
    CHECK(config.GetOrder(1, places)->Main == first);
    CHECK_FALSE(config.GetOrder(2, places));  // this guest needs two free places
    CHECK_THROWS_WITH(GameConfig().Init({-1}, true), doctest::Contains("no dish"));
}

TEST_CASE("a dish goes from the tray over the fire to the guest") {
    Night night;
    DesafioCocina& kitchen = night.kitchen();
    ClientController& guest = night.NextGuest();
    const OrderData order = *guest.m_model->OrderData;
    MainDishController& raw =
        **std::ranges::find(kitchen.m_mainDishes, order.Main, &MainDishController::GetId);

    kitchen.ClientSelected(guest);  // nothing in the hands yet
    CHECK(guest.IsWaitingToGetFood());
    const auto isPointerShown = [&] {
        night.life.LiveSeconds(.1f);
        return Input::IsCursorShown();
    };
    kitchen.MainDishSelected(raw);
    CHECK_FALSE(isPointerShown());  // the food is shown instead of the pointer
    kitchen.ToolSelected(night.pan());
    CHECK(kitchen.areHandsFree());
    CHECK(isPointerShown());
    kitchen.ToolSelected(night.pan());  // too early
    CHECK(kitchen.areHandsFree());
    REQUIRE(night.life.LiveUntil([&] { return night.pan().RetrieveMainCooking() >= 0; }, 10));

    SUBCASE("in time") {
        kitchen.ToolSelected(night.pan());
        kitchen.MainDishSelected(raw);  // the hands are full
        CHECK(DesafioCocina::m_mainSelected == -1);
        if (order.Toppings.front() >= 0)
            kitchen.ToppingSelected(**std::ranges::find(kitchen.m_updatableToppings, order.Toppings.front(),
                                                        &ToppingController::GetId));
        kitchen.ClientSelected(guest);
        CHECK(kitchen.areHandsFree());
        REQUIRE(night.life.LiveUntil([&] { return kitchen.m_playerPoints > 0; }, 10));
        CHECK(kitchen.m_playerPoints == DesafioCocina::m_baseScore);
        CHECK(DesafioCocina::m_scoreStates[0] == 1);
        CHECK(kitchen.m_chainCombo == 1);
    }
    SUBCASE("too late") {
        REQUIRE(night.life.LiveUntil([&] { return night.pan().isOvercooked(); }, 20));
        kitchen.ToolSelected(night.pan());
        CHECK(DesafioCocina::m_cookedOrder.Overcooked);
        kitchen.TrashClicked();
        CHECK(kitchen.areHandsFree());
        CHECK(night.pan().CanCook(order.Main));
    }
}

TEST_CASE("good services in a row earn more and more, until a bad one") {
    Night night;
    DesafioCocina& kitchen = night.kitchen();
    ClientController& guest = night.NextGuest();
    const auto earn = [&](float worth) {
        const float before = kitchen.m_playerPoints;
        ClientMood mood{.PointsModifier = worth};
        kitchen.OnOrderCompleted(guest, 900, true, mood);
        return kitchen.m_playerPoints - before;
    };
    kitchen.m_ScorePlus = 100;
    CHECK(earn(1) == 900);
    CHECK(earn(1) == 920);
    CHECK(earn(1) == 940);
    CHECK(earn(.5f) == 450);
    CHECK(earn(-1) == 0);
    CHECK(earn(1) == 900);
    CHECK(kitchen.maxChainCombo == 3);
}

TEST_CASE("whoever isn't served leaves, and the night ends") {
    Night night({"house=2"});  // in the third house, where the restaurant costs money
    VidstarController& me = *night.life.engine().vidstar;
    CHECK(me.energy() == 100);
    REQUIRE(night.life.LiveUntil(
        [&] { return night.kitchen().m_gameState == DesafioCocina::GameState::GAMEOVER; }, 600));
    CHECK(DesafioCocina::m_scoreStates == std::array{0, 0, 0, DesafioDAO::GetGuests(0)});
    CHECK(DesafioCocina::desafioData->Puntuacion == 0);
    CHECK(me.energy() == night.kitchen().m_previousPlayerEnergy);
}

TEST_CASE("a pause holds the guests, too") {
    Night night;
    ClientController& guest = night.NextGuest();
    const float patience = guest.m_model->CurrentPatience, left = night.kitchen().m_GameDuration;
    Ui::Answer({.text = "A pause"});
    night.life.LiveSeconds(5);
    CHECK(guest.m_model->CurrentPatience == patience);
    CHECK(night.kitchen().m_GameDuration == left);
    Ui::ClosePopupForced();
    night.life.LiveSeconds(2);
    CHECK(guest.m_model->CurrentPatience < patience);
}

TEST_CASE("who quits in the middle of a night doesn't wake up rested") {
    Night night({"energy=40"});
    const float before = night.kitchen().m_previousPlayerEnergy;
    CHECK(before < 41);
    CHECK(night.life.engine().vidstar->energy() > 99);
    night.life.GoOnFrom(night.life.Save());
    CHECK(night.life.engine().vidstar->energy() == doctest::Approx(before).epsilon(.05));
    CHECK(DAO::DAOExcel::Cocina_desafio_data->FillData().back()->Energia_antes == 0);
}

TEST_CASE("a cook's skill counts for the dish that was chosen for them") {
    LivingHouse life(ChannelType::Cocina, 5, {"house=1", "restaurant=0", "dish=1"});
    const std::int64_t me = life.engine().vidstar->GetID();
    for (DAO::Vidstar_skill* skill : DAO::DAOExcel::Vidstar_skill->FillData())
        if (skill->Id_vidstar == me) skill->Skill_amount = 80;
    DAO::DAOExcel::Cocina_desafio_data->FillData().back()->Jugadores =
        Join("x_", me, "_x");  // the player cooks the second dish
    REQUIRE(LiveUntilScene(life, "CocinaMinigame"));
    REQUIRE(life.LiveUntil([] { return !Game::instance->loading; }, 60));
    const auto timeSaved = [](int main) {
        const GameConfig& config = *DesafioCocina::Instance->m_gameConfig;
        const int id = config.m_gameData->GetToolFromMain(main);
        const auto& tools = DesafioCocina::Instance->m_updatableTools;
        const auto tool = std::ranges::find(tools, id, &CookingToolController::GetId);
        return config.m_gameData->Tools.at(id).CookTime - (*tool)->GetCookingTime();
    };
    CHECK(timeSaved(0) == 0);
    CHECK(timeSaved(1) > 1);
}

TEST_CASE("guests wait as long for a skilled cook as for a beginner") {
    const auto patienceFor = [](float skill) {
        LivingHouse life(ChannelType::Cocina, 5, {"house=1", "restaurant=0", "dish=3"});
        for (DAO::Vidstar_skill* row : DAO::DAOExcel::Vidstar_skill->FillData())
            if (row->Id_vidstar == life.engine().vidstar->GetID()) row->Skill_amount = skill;
        REQUIRE(LiveUntilScene(life, "CocinaMinigame"));
        DesafioCocina& kitchen = *DesafioCocina::Instance;
        kitchen.anyButtonDown = true;
        const auto& guests = kitchen.m_updatableClients;
        REQUIRE(
            life.LiveUntil([&] { return !guests.empty() && guests.front()->m_model->MaxPatience > 0; }, 20));
        return std::pair(guests.front()->m_model->MaxPatience, kitchen.m_GameDuration);
    };
    CHECK(patienceFor(62) == patienceFor(0));
}

TEST_CASE("whoever asked for the cook-off comes to it, whatever the ranking says by then") {
    LivingHouse life(ChannelType::Cocina, 5, {"house=4", "level=24", "story=Casa5_Festival", "restaurant=1"});
    const VidstarController& me = *life.engine().vidstar;
    const std::int64_t challenger = VidstarDAO::GetRunnerUp()->GetID();
    ChannelDAO::getBestChannelVidstar(challenger)->Subscribers = 1;
    std::int64_t best = 0;
    for (const DAO::Channel* channel : ChannelDAO::GetBestChannelsList(0, 2))
        if (channel->Id_vidstar != me.GetID()) best = std::max(best, channel->Subscribers);
    ChannelDAO::getChannel()->Subscribers = best - 1;
    REQUIRE(VidstarDAO::GetRanking(*me.data) == 2);
    CHECK(VidstarDAO::GetRunnerUp()->GetID() != me.GetID());
    bool isCookOff = true;
    SUBCASE("at the cook-off") {}
    SUBCASE("but not to a night that was planned before") {
        isCookOff = false;
    }
    DesafioDAO::GetDesafioData(*life.engine().events->GetNextEvent())->Puntuacion_a_superar = isCookOff;
    REQUIRE(LiveUntilScene(life, "CocinaMinigame_01"));
    REQUIRE(life.LiveUntil([] { return !Game::instance->loading; }, 60));
    const Ref<VidstarController> rival = DesafioCocina::Instance->vidstarRival;
    REQUIRE(bool(rival) == isCookOff);
    CHECK((DesafioCocina::Instance->m_gameState == DesafioCocina::GameState::PRESTART) == isCookOff);
    if (isCookOff) CHECK(rival->GetID() == challenger);
}

TEST_CASE("a rival cook who can't get to a piece because somebody stands there goes on to the next") {
    LivingHouse life(ChannelType::Cocina, 5, {"house=5", "level=24", "story=Casa6_Inicio", "restaurant=1"});
    DesafioDAO::GetDesafioData(*life.engine().events->GetNextEvent())->Puntuacion_a_superar = 1;
    REQUIRE(LiveUntilScene(life, "CocinaMinigame_01"));
    DesafioCocina& kitchen = *DesafioCocina::Instance;
    kitchen.anyButtonDown = true;
    REQUIRE(life.LiveUntil([&] { return kitchen.m_gameState == DesafioCocina::GameState::PLAYING; }, 20));
    const NavAgent& rival = *kitchen._aiRival->_aiAgent;
    REQUIRE(life.LiveUntil([&] { return rival.HasPath(); }, 10));
    const vec3 taken = rival.GetDestination();
    life.player().GetObject().SetPosition(taken);
    const auto goesOn = [&] { return rival.HasPath() && glm::distance(rival.GetDestination(), taken) > .5f; };
    CHECK(life.LiveUntil(goesOn, 15));
}

TEST_CASE("without a menu the night is called off: the player learns why, is paid back and gets home") {
    LivingHouse life(ChannelType::Cocina, 5, {"house=1", "restaurant=0"});
    DAO::Cocina_desafio_data& night = *DAO::DAOExcel::Cocina_desafio_data->FillData().back();
    night.Platos = "77_-1_x";
    night.Precio_pagado = 40;
    const float money = life.engine().Money();
    REQUIRE(LiveUntilScene(life, "CocinaMinigame"));
    UIMenuConfirmation& alert = *UIController::instance->globalAlertPopup;
    REQUIRE(life.LiveUntil([&] { return alert.isVisible(); }, 40));
    CHECK(alert.popup->text.Get().find("no dish") != std::string::npos);
    CHECK(life.engine().Money() == money + 40);
    life.LiveSeconds(2);
    alert.OnButtonAccept();
    REQUIRE(LiveUntilScene(life, "habitacio_tavo_house1"));
    ForgetErrors();
}

TEST_CASE("a perfect night brings subscribers, however many the channel has") {
    NewGame newGame(ChannelType::Cocina);
    DAO::Cocina_desafio_data perfect;
    perfect.Puntuacion = 9999;
    for (std::int64_t all = 1000; all < 1'000'000'000'000; all *= 10) {
        ChannelDAO::getChannel()->Subscribers = all;
        CHECK(DesafioDAO::calculateNewSubscriptors(2, perfect) >= std::min(all / 10, std::int64_t(2e9)));
    }
}

TEST_CASE("a night is planned, paid and entered in the calendar") {
    LivingHouse life(ChannelType::Cocina, 5, {"house=4", "level=20", "money=5000"});
    RestaurantPlan plan{
        .restaurant = 1, .day = OwnEvening::FreeDay(2), .dishes = {1, 2, -1}, .hasWater = true};
    plan.cooks[0] = life.engine().vidstar->GetID();
    const float before = life.engine().Money();
    CHECK(plan.Cost() == 400);
    REQUIRE(plan.Book());
    CHECK(life.engine().Money() == before - 400);
    const DAO::Event& event = *EventDAO::GetEventByDay(plan.day);
    CHECK(std::fmod(event.Day, 1.f) * 24 == doctest::Approx(19).epsilon(.001));
    const DAO::Cocina_desafio_data& night = *DesafioDAO::GetDesafioData(event);
    CHECK(DesafioDAO::GetRestaurant(night) == 1);
    CHECK(night.Platos == "1_2_x");
    CHECK(night.Precio_pagado == 400);
    CHECK(night.Tema_del_dia == plan.day % 5);
    CHECK(night.Paciencia_tipo == 0);
    CHECK_FALSE(DesafioDAO::CanCreateDesafio());
    CHECK(OwnEvening::FreeDay(2) == plan.day + 1);
    CHECK(OwnEvening::DaysOnOffer(std::array{2, 3, 6}) ==
          std::vector{plan.day + 1, plan.day + 2, plan.day + 4});  // three different days

    life.engine().SetMoney(10);
    CHECK_FALSE(plan.Book());
    CHECK(life.engine().Money() == 10);
}

TEST_CASE(
    "whoever looks at the plan of a night after a cook has left the team finds it, and still goes there") {
    LivingHouse life(ChannelType::Cocina, 5, {"house=4", "level=20", "money=5000", "team=1"});
    const std::int64_t me = life.engine().vidstar->GetID(),
                       cook = life.engine().collaborators->collaborators.at(1)->GetID();
    RestaurantPlan plan{.restaurant = 1, .day = OwnEvening::FreeDay(2), .dishes = {1, 2, -1}};
    plan.cooks = {me, cook, RestaurantPlan::nobody};
    REQUIRE(plan.Book());
    const DAO::Event& event = *EventDAO::GetEventByDay(plan.day);
    life.engine().collaborators->GetContract(cook)->End_date = 0;
    life.engine().collaborators->UpdateDay(life.engine().current_day);
    REQUIRE_FALSE(life.engine().collaborators->IsCollaborator(cook));

    Ui::ShowScreen(PlannedDesafio{DesafioDAO::GetDesafioData(event)});
    REQUIRE(life.LiveUntil([] { return Ui::IsScreenActive(EPopup::DesafioCocina); }, 10));
    life.LiveSeconds(1);
    UIDesafioCocina& screen = *World::Get().FindComponent<UIDesafioCocina>();
    CHECK(screen.nextButton->interactable);
    screen.OnButtonClose();
    CHECK(event.Payed == 1);
}

TEST_CASE("a guest chef who changes the menu while getting ready still cooks that evening") {
    LivingHouse life(ChannelType::Cocina, 5, {"house=4", "level=20", "hour=18"});
    const float today = std::floor(life.engine().current_day);
    DAO::Event& event = *EventDAO::CreateDesafioCocina(EventDAO::EType::Restaurante2, today, 0);
    event.Param1 = DesafioDAO::CreateDesafioData(0, false);
    const float evening = event.Day;
    REQUIRE(int(evening) == int(today));
    life.engine().current_day = evening + .01f;
    const RestaurantPlan plan{.restaurant = 1, .day = int(evening), .dishes = {1, -1, -1}};
    plan.Complete(*DesafioDAO::GetDesafioData(event));
    CHECK(event.Day == evening);
}

TEST_CASE("while a cook-off is open, the team still cooks on a guest chef's night") {
    LivingHouse life(ChannelType::Cocina, 5, {"house=4", "level=24", "team=1", "story=Casa5_FestivalFin"});
    REQUIRE(RestaurantPlan::IsContest());
    const auto event =
        EventDAO::CreateDesafioCocina(EventDAO::EType::Restaurante2, life.engine().current_day + 3, 0);
    event->Param1 = DesafioDAO::CreateDesafioData(0, false);
    DAO::Cocina_desafio_data& night = *DesafioDAO::GetDesafioData(*event);
    const auto countCooks = [&](bool isContest) {
        night.Puntuacion_a_superar = isContest;
        Ui::ShowScreen(PlannedDesafio{&night});
        REQUIRE(life.LiveUntil([] { return Ui::IsScreenLoadedAndActive(EPopup::DesafioCocina); }, 10));
        life.LiveSeconds(1);
        UIDesafioCocina& screen = *World::Get().FindComponent<UIDesafioCocina>();
        screen.BoxesPlatos.front()->Click();
        screen.picker->GetChildren().front()->NeedComponent<Button>().Click();
        screen.nextButton->Click();
        const std::size_t cooks = screen.colabContent->GetChildren().size();
        const bool saysSo =
            screen.cookHint->text.Get() == LocaleManager::getLiteral("restaurant_cook_contest");
        CHECK(saysSo == isContest);
        UIDesafioCocinaColab& dish = *screen.colabBoxes.front();
        dish.onSelectColab(nullptr);
        CHECK((dish.text.Get() == LocaleManager::getLiteral("restaurant_also_you")) == isContest);
        Ui::HideScreen(EPopup::DesafioCocina);
        life.LiveSeconds(1);
        return cooks;
    };
    CHECK(countCooks(true) == 1);
    CHECK(countCooks(false) == 2);
}

TEST_CASE("a plan that can't be paid yet stays on the screen, and is booked once it can") {
    LivingHouse life(ChannelType::Cocina, 5, {"house=1", "level=10", "money=5000"});
    Ui::ShowScreen(EPopup::DesafioCocina);
    const auto isOpen = [] { return Ui::IsScreenActive(EPopup::DesafioCocina); };
    REQUIRE(life.LiveUntil(isOpen, 10));
    life.LiveSeconds(1);
    UIDesafioCocina& screen = *World::Get().FindComponent<UIDesafioCocina>();
    screen.dateDropdown->chosen = 0;
    screen.dateDropdown->picked.Raise(0);
    screen.BoxesPlatos.front()->Click();
    screen.picker->GetChildren().front()->NeedComponent<Button>().Click();
    screen.nextButton->Click();

    life.engine().SetMoney(0);
    screen.nextButton->Click();
    UIMenuConfirmation& alert = *UIController::instance->globalAlertPopup;
    life.LiveSeconds(2);
    CHECK(alert.isVisible());
    alert.OnButtonAccept();
    life.LiveSeconds(2);
    REQUIRE(isOpen());
    life.engine().SetMoney(5000);
    screen.nextButton->Click();
    CHECK(life.LiveUntil([&] { return !isOpen(); }, 5));
    CHECK_FALSE(DesafioDAO::CanCreateDesafio());
}
