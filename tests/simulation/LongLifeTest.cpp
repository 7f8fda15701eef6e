// Days, years or a century in the real house, with a player who clicks by chance.
//     HOUSE_DAYS=36500 HOUSE_SEED=7 build/unit-tests -tc='life by chance*' -sc=Gaming
#include <doctest/doctest.h>
#include <malloc.h>

#include "data/DAOExcel.h"
#include "data/tables/Savegame.h"
#include "platform/core/Log.h"
#include "platform/scene/SceneObject.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/simulation/PlayerByChance.h"
#include "tests/ui/ProcessorSeconds.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIGenericScreen.h"

using namespace platform;

namespace {

int Wanted(const char* name, int usual) {
    const char* text = std::getenv(name);
    return text ? std::max(std::atoi(text), 1) : usual;
}

double MegabytesInUse() {
    const struct mallinfo2 heap = mallinfo2();
    return double(heap.uordblks + heap.hblkhd) / 1e6;
}

class Life {
public:
    Life(ChannelType type, std::uint64_t seed) : house_(type, seed), player_(seed) {}

    void OneDay() {
        constexpr int mostFrames = 20'000;
        constexpr float longestOrder = 4;  // days; a course takes three
        Engine& engine = house_.engine();
        engine.money = std::max(engine.money, 200.f);
        engine.savegameData->Unpayed = engine.savegameData->Failed_exams = 0;  // the game never ends
        const float end = engine.current_day + 1;
        for (int frame = 1; engine.current_day < end; ++frame) {
            house_.Frame(1 / 20.f);
            if (frame % 5 == 0) player_.Act();
            if (frame % 50 == 0) engine.SetSpeedFactor(3);
            WatchOrder();
            if (frame == mostFrames) FAIL("the clock stands still", Where());
            if (engine.current_day - orderBegan_ > longestOrder) FAIL("stuck", Where());
            if (ErrorCount() > 0) FAIL("an error was logged", Where());
        }
    }

    // Seconds of work for a day of the clock and its ticks. The least of several: others use the machine,
    // too.
    double CostOfQuietDay() {
        Engine& engine = house_.engine();
        UIController::instance->HideAllPopups();
        UIController::instance->HideAllScreens();
        house_.player().CancelAllOrders();
        house_.LiveSeconds(10);
        engine.resume();
        engine.SetSpeedFactor(3);
        double least = 1e9;
        for (int day = 0; day < 10; ++day) {
            engine.vidstar->SetMaxStats();
            const double before = ProcessorSeconds();
            for (int frame = 0; frame < 400; ++frame) house_.Frame(1 / 20.f);
            least = std::min(least, ProcessorSeconds() - before);
        }
        orderBegan_ = engine.current_day;
        return least;
    }

    std::string Orders() const {
        std::string all;
        for (const auto& [kind, count] : orders_) all += Join(NameOf(kind), " ", count, "  ");
        return all;
    }

private:
    void WatchOrder() {
        const PlayerStateManager& player = house_.player();
        const bool isFree = !player.currentOrderQueue && player.currentStateEnum == EPlayerStates::PS_Idle;
        if (player.currentOrderQueue == order_ && !(isFree && player.actionQueue.empty())) return;
        orderBegan_ = house_.engine().current_day;
        order_ = player.currentOrderQueue;
        if (order_) ++orders_[player.currentOrder];
    }

    std::string Where() const {
        const Engine& engine = house_.engine();
        const auto screen = UIController::instance->activePopup;
        return Join(" on day ", engine.current_day, engine.game_paused ? ", paused" : "", ", screen ",
                    screen ? screen->GetObject().name : "none", ", ", NameOf(house_.player().currentOrder),
                    " in ", NameOf(house_.player().currentStateEnum));
    }

    LivingHouse house_;
    PlayerByChance player_;
    std::shared_ptr<OrderQueue> order_;
    float orderBegan_ = 0;
    std::map<EOrderActions, int> orders_;
};

void Live(ChannelType type) {
    // Rows take three to four times their text; then their indexes, and the save that is being packed.
    constexpr double memoryPerSavedByte = 8;
    const int days = Wanted("HOUSE_DAYS", 20);
    ForgetErrors();
    Life life(type, std::uint64_t(Wanted("HOUSE_SEED", 5)));
    double slowestDay = 0, firstCost = 0, settledMemory = 0;
    for (int day = 1; day <= days; ++day) {
        const double before = ProcessorSeconds();
        life.OneDay();
        slowestDay = std::max(slowestDay, ProcessorSeconds() - before);
        if (day % 365 != 180) continue;

        const int year = day / 365 + 1;
        // The game keeps its history: each day's figures, and every game or song that came out.
        const double history = double(DAO::DAOExcel::getSaveGameData().size()) / 1e6;
        const double cost = life.CostOfQuietDay(), memory = MegabytesInUse();
        MESSAGE("year ", year, ": a quiet day ", cost * 1000, " ms, ", memory, " MB, the save ", history,
                " MB");
        const double besideHistory = memory - memoryPerSavedByte * history;
        if (year == 1) firstCost = cost;
        if (year == 10) CHECK(cost <= 1.2 * firstCost);
        if (year == 10) settledMemory = besideHistory;  // all is bought by now, and every screen was seen
        if (year > 10) CHECK(besideHistory <= 1.05 * settledMemory);
    }
    MESSAGE("the slowest day ", slowestDay, " s; ", life.Orders());
    CHECK(slowestDay < 1);
}

}  // namespace

TEST_CASE("life by chance: no error, nobody stuck, and it gets neither slower nor bigger") {
    SUBCASE("Gaming") {
        Live(ChannelType::Gaming);
    }
    SUBCASE("Music") {
        Live(ChannelType::Music);
    }
    SUBCASE("Cooking") {
        Live(ChannelType::Cocina);
    }
    SUBCASE("Fashion") {
        Live(ChannelType::Moda);
    }
}
