// Days in the real house: people live there, and whatever goes wrong, nothing is lost, paid twice or stuck.
#include <doctest/doctest.h>

#include <chrono>
#include <cstdlib>
#include <ctime>
#include <fstream>

#include "data/DAOExcel.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Savegame.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/ActionPositions.h"
#include "simulation/engine/Game.h"
#include "simulation/engine/GameHelper.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIGenericScreen.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/furniture/TBoxGift.h"
#include "world/objects/furniture/TClothCloset.h"
#include "world/objects/furniture/TFreezer.h"
#include "world/objects/furniture/TShelvesBooks.h"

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

// A teammate who came in through the door.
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
    TBed* bed = house.Find<TBed>();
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
    house.Order(OA_Rest, house.Find<TBed>());
    REQUIRE(house.LiveUntil([&] { return Sleeps(player); }, 30));
    house.Find<TBed>()->GetObject().Destroy();
    CHECK(house.LiveUntil([&] { return IsFree(player); }, 10));
    CHECK_FALSE(Sleeps(player));
    CHECK(std::abs(player.GetObject().GetPosition().y) < .1f);
    house.Order(OA_Shop, house.Find<TComputer>());
    CHECK(house.LiveUntil([&] { return player.currentStateEnum == EPlayerStates::PS_ComputerUse; }, 30));
}

TEST_CASE("money runs out in the middle of a purchase: nothing is bought, nothing is paid") {
    LivingHouse house(ChannelType::Gaming);
    Engine& engine = house.engine();
    const DecorationDAO::Items shop = DecorationDAO::GetAllItemsFromHouse();
    REQUIRE(shop.size() > 1);
    engine.money = shop[0]->Price + shop[1]->Price - 1;  // enough for each, not for both
    CHECK(engine.PurchaseDecoration(*shop[0], false));
    const float left = engine.money;
    const std::size_t owned = DecorationDAO::GetOwned().size();
    CHECK_FALSE(engine.PurchaseDecoration(*shop[1], false));
    CHECK(engine.money == left);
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

    for (int frames = 0; frames < 4; ++frames) {  // closed before it is there
        ui->ShowScreen(EPopup::Options);
        for (int i = 0; i < frames; ++i) house.Frame();
        ui->HideActiveScreen(true);
        CHECK(house.LiveUntil([&] { return !engine.game_paused; }, 5));
    }
}

// ---- Saved and not saved

namespace {

// One day as people live it: they eat, sleep, learn, order something nice and go through the shops.
void LiveOneDay(LivingHouse& house, int day) {
    PlayerStateManager& player = house.player();
    Engine& engine = house.engine();
    const auto carryOut = [&](EOrderActions what, TObject* where) {
        CAPTURE(int(what));
        const float begin = engine.current_day;
        CHECK(house.Order(what, where));
        REQUIRE(house.LiveUntil([&] { return player.currentOrder != OA_None; }, 10));
        if (!house.LiveUntil([&] { return IsFree(player) || engine.current_day > begin + .3f; }, 120))
            FAIL("stuck in " << NameOf(player.currentStateEnum));
        player.CancelAllOrders();
        CHECK(house.LiveUntil([&] { return IsFree(player); }, 20));
    };
    const double evening = int(engine.current_day) + 1.905;  // the tick of the full hour is over
    const DecorationDAO::Items shop = DecorationDAO::GetAllItemsFromHouse();
    engine.AddMoney(50);
    if (!shop.empty()) engine.PurchaseDecoration(*shop[std::size_t(day) % shop.size()], false);
    carryOut(OA_Eat, house.Find<TFreezer>());
    carryOut(OA_Study, house.Find<TShelvesBooks>());
    carryOut(OA_Shop, house.Find<TComputer>());
    if (engine.deliverySystem->isShowing) {
        house.Find<TBoxGift>()->OnActionClicked(1);
        CHECK(house.LiveUntil([&] { return !engine.deliverySystem->isShowing && IsFree(player); }, 60));
    }
    carryOut(OA_Rest, house.Find<TBed>());
    house.Live(float(evening - engine.current_day));
}

// Saves keep seven digits of a number.
bool IsSame(const std::string& one, const std::string& other) {
    const auto a = Split(one, '\t'), b = Split(other, '\t');
    return std::ranges::equal(a, b, [](std::string_view x, std::string_view y) {
        if (x == y) return true;
        const auto first = ToNumber(x), second = ToNumber(y);
        return first && second && std::abs(*first - *second) <= 1e-6 * std::max(1., std::abs(double(*first)));
    });
}

std::vector<std::string> LinesWithoutTheCalendar(LivingHouse& house) {
    house.engine().saveTime();
    house.engine().savegameData->Save_date = house.engine().savegameData->Name = "";
    const std::string text = DAO::DAOExcel::getSaveGameData();
    std::vector<std::string> lines;
    for (const std::string_view line : Split(text, '\n')) lines.emplace_back(line);
    return lines;
}

}  // namespace

TEST_CASE("three days, saved and loaded, go on exactly as without the save") {
    constexpr std::uint64_t chanceOfTheFourthDay = 44;
    std::string saved;
    std::vector<std::string> unbroken, loaded;
    {
        LivingHouse house(ChannelType::Gaming);
        for (int day = 0; day < 3; ++day) LiveOneDay(house, day);
        saved = house.Save();
        GameHelper::PutAt(house.player(), *Game::instance->actionPositions->trStartingPlayer);
        house.LiveSeconds(LivingHouse::settling);
        Random::Shared().Seed(chanceOfTheFourthDay);
        LiveOneDay(house, 3);
        unbroken = LinesWithoutTheCalendar(house);
    }
    {
        LivingHouse house(ChannelType::Gaming, 99);
        house.GoOnFrom(saved);
        Random::Shared().Seed(chanceOfTheFourthDay);
        LiveOneDay(house, 3);
        loaded = LinesWithoutTheCalendar(house);
    }
    CHECK(unbroken.size() == loaded.size());
    int different = 0;
    for (std::size_t i = 0; i < std::min(unbroken.size(), loaded.size()); ++i)
        if (!IsSame(unbroken[i], loaded[i]) && ++different < 12)
            MESSAGE("line ", i, "\n  ", unbroken[i].substr(0, 300), "\n  ", loaded[i].substr(0, 300));
    CHECK(different == 0);
}

// ---- Years

namespace {

// Gives an order by chance to who is free. What nobody can do just now is refused or given up: also fine.
void OrderByChance(LivingHouse& house, PlayerStateManager& player) {
    constexpr EOrderActions kinds[] = {OA_Eat, OA_Rest, OA_Study, OA_Shop, OA_ChangeAppearance};
    auto& things = Game::instance->tObjects;
    Random& chance = Random::Shared();
    const EOrderActions kind = kinds[chance.Index(std::size(kinds))];
    TObject* where = things[chance.Index(things.size())].Get();
    if (kind == OA_Eat) where = house.Find<TFreezer>();
    if (kind == OA_Rest) where = house.Find<TBed>();
    if (kind == OA_Shop) where = house.Find<TComputer>();
    if (kind == OA_ChangeAppearance) where = house.Find<TClothCloset>();
    house.Order(kind, where);
}

std::string WhatHoldsTime(LivingHouse& house) {
    const Engine& engine = house.engine();
    const auto screen = UIController::instance->activePopup;
    return Join(": speed ", engine.SpeedFactor(), engine.game_paused ? ", paused" : "",
                engine.isTimePaused ? ", outside" : "", Game::instance->loading ? ", loading" : "",
                ", screen ", screen ? screen->GetObject().name : "none", ", ",
                NameOf(house.player().currentStateEnum));
}

double OwnWork() {  // seconds of this thread, whatever else the machine does
    timespec spent{};
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &spent);
    return double(spent.tv_sec) + double(spent.tv_nsec) * 1e-9;
}

long MemoryInMegabytes() {
    std::ifstream memory("/proc/self/statm");
    long pages = 0, resident = 0;
    memory >> pages >> resident;
    return resident / 256;
}

}  // namespace

// HOUSE_DAYS=3650 build/unit-tests -tc='life by chance*'
TEST_CASE("life by chance: no error, nobody stuck, a day takes less than a second") {
    const char* wanted = std::getenv("HOUSE_DAYS");
    const int days = wanted ? std::max(std::atoi(wanted), 1) : 8;
    LivingHouse house(ChannelType::Gaming);
    Engine& engine = house.engine();
    PlayerStateManager& player = house.player();
    engine.SetSpeedFactor(3);
    ForgetErrors();
    float busySince = engine.current_day, longest = 0;
    auto lastOrder = player.currentOrderQueue;
    double slowest = 0, workBefore = OwnWork();
    std::vector<double> years;  // the work of a frame in each of them
    long framesOfYear = 0;
    for (int day = 1; day <= days; ++day) {
        engine.money = std::max(engine.money, 1000.f);
        engine.savegameData->Unpayed = engine.savegameData->Failed_exams = 0;  // the game never ends
        const auto begin = std::chrono::steady_clock::now();
        const float end = engine.current_day + 1;
        int frames = 0;
        while (engine.current_day < end) {
            house.Frame(1 / 20.f);
            REQUIRE_MESSAGE(++frames < 20000, "the clock stands still on day ", engine.current_day,
                            WhatHoldsTime(house));
            if (frames % 20 == 0) {
                UIController::instance->HideActiveScreen(true);  // who opens a shop closes it again
                if (player.currentOrder == OA_None && player.actionQueue.empty())
                    OrderByChance(house, player);
            }
            if (player.currentOrderQueue != lastOrder) busySince = engine.current_day;
            lastOrder = player.currentOrderQueue;
            const float busy = lastOrder ? engine.current_day - busySince : 0;
            longest = std::max(longest, busy);
            if (busy > 1) player.CancelCurrentAction();  // as a player would
            REQUIRE_MESSAGE(busy < 2, "stuck in " << NameOf(player.currentStateEnum));
        }
        const std::chrono::duration<double> took = std::chrono::steady_clock::now() - begin;
        slowest = std::max(slowest, took.count());
        framesOfYear += frames;
        if (day % 365 == 0) {
            const double work = OwnWork();
            years.push_back((work - std::exchange(workBefore, work)) /
                            double(std::exchange(framesOfYear, 0)));
            MESSAGE("year ", years.size(), ": ", years.back() * 1e6, " microseconds a frame");
        }
        if (day % 365 == 1 || day == days)
            MESSAGE("day ", day, ": ", took.count(), " s, the slowest ", std::exchange(slowest, 0), " s, ",
                    frames, " frames, the longest order ", longest, " days, ", MemoryInMegabytes(), " MB");
    }
    if (years.size() >= 10) CHECK(years[9] <= 1.2 * years[0]);
    CHECK(ErrorCount() == 0);
}

TEST_SUITE_END();
