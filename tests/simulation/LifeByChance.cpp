#include "tests/simulation/LifeByChance.h"

#include <doctest/doctest.h>
#include <malloc.h>

#include "data/DAOExcel.h"
#include "data/tables/Event.h"
#include "data/tables/Savegame.h"
#include "platform/core/Log.h"
#include "platform/scene/SceneObject.h"
#include "services/saving/SaveThread.h"
#include "simulation/stories/Events.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/world/GoingOut.h"
#include "ui/framework/Hud.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIGenericScreen.h"
#include "ui/popups/UIGenericPopupMiniHistoria.h"
#include "ui/popups/UIGenericPopupRival.h"

using namespace platform;

int LifeByChance::Wanted(const char* variable, int usual) {
    const char* text = std::getenv(variable);
    return text ? std::max(std::atoi(text), 1) : usual;
}

double LifeByChance::MemoryBesideHistory() {
    // An estimate for the rows themselves, their indexes and the next save.
    constexpr double memoryPerSavedByte = 8;
    const double history = double(DAO::DAOExcel::getSaveGameData().size());
    SaveThread::Finish();
    const struct mallinfo2 heap = mallinfo2();
    return (double(heap.uordblks + heap.hblkhd) - memoryPerSavedByte * history) / 1e6;
}

LifeByChance::LifeByChance(ChannelType type)
    : house_(type, std::uint64_t(Wanted("HOUSE_SEED", 5))), player_(std::uint64_t(Wanted("HOUSE_SEED", 5))) {}

// Also waits until the next scene is there, because random clicks lead to outings and back home.
void LifeByChance::Frame() {
    house_.Frame(1 / 20.f);
    const auto isInAScene = [] {
        return Game::instance && !Game::instance->loading && !Game::instance->player.empty();
    };
    if (!house_.LiveUntil(isInAScene, 60)) FAIL("the next scene doesn't come");
}

void LifeByChance::OneDay() {
    constexpr int mostFrames = 20'000;
    constexpr float longestOrder = 4;  // days; a course takes up to three
    Engine& engine = house_.engine();
    engine.SetMoney(std::max(engine.Money(), 200.f));
    engine.savegameData->Unpayed = engine.savegameData->Failed_exams = 0;  // so that the game is never lost
    const float end = engine.current_day + 1;
    for (int frame = 1; engine.current_day < end; ++frame) {
        Frame();
        // While the star is at work, the player mostly waits, so that some shifts come to their end.
        if (frame % (engine.vidstar->LetsTimePass() ? 100 : 5) == 0) player_.Act();
        if (frame % 50 == 0) engine.SetSpeedFactor(3);
        WatchOrder();
        WatchShift();
        if (frame == mostFrames) FAIL("the clock stands still", Where());
        if (engine.current_day - orderBegan_ > longestOrder) FAIL("stuck", Where());
        if (ErrorCount() > 0) FAIL("an error was logged", Where());
    }
}

// Closes everything, because visitors who want to talk don't leave while a popup or screen is open.
void LifeByChance::CloseAll() {
    UIController& screens = *UIController::instance;
    screens.HideAllPopups();
    screens.popMiniHistorias->OutSilent();
    screens.popRival->OutSilent();
    screens.HideAllScreens();
    Hud::CloseMenus();
}

void LifeByChance::Rest() {
    CloseAll();
    house_.player().CancelAllOrders();
    // Take back the payments, because an outing that is paid for begins again each time it is cancelled.
    for (DAO::Event* outing : house_.engine().events->incomingEvents) outing->Payed = 0;
    for (int frame = 0; frame < 200; ++frame) Frame();
}

void LifeByChance::QuietDay() {
    Engine& engine = house_.engine();
    engine.savegameData->Unpayed = engine.savegameData->Failed_exams = 0;
    engine.vidstar->SetMaxStats();
    for (int frame = 0; frame < 400; ++frame) {
        if (engine.game_paused) CloseAll();
        engine.SetSpeedFactor(3);
        Frame();
    }
    orderBegan_ = engine.current_day;
}

void LifeByChance::GoOnFrom(const std::string& saved) {
    house_.GoOnFrom(saved);
    order_ = nullptr;
    orderBegan_ = house_.engine().current_day;
}

std::string LifeByChance::Orders() const {
    std::string all;
    for (const auto& [kind, count] : orders_) all += Join(NameOf(kind), " ", count, "  ");
    return all;
}

void LifeByChance::WatchOrder() {
    const PlayerStateManager& player = house_.player();
    const bool isFree = !player.currentOrderQueue && player.currentStateEnum == EPlayerStates::PS_Idle;
    if (player.currentOrderQueue == order_ && !(isFree && player.actionQueue.empty())) return;
    orderBegan_ = house_.engine().current_day;
    order_ = player.currentOrderQueue;
    if (order_) ++orders_[player.currentOrder];
}

// A shift that is over isn't worked again. An evening begins during each one, because that is where a shift
// was taken for unfinished work.
void LifeByChance::WatchShift() {
    const PlayerStateManager& player = house_.player();
    const VidstarController& star = *house_.engine().vidstar;
    if (star.action() == VidstarAction::DoingJob) {
        if (std::exchange(shift_, player.currentOrderQueue) != player.currentOrderQueue) Evening(garageFair);
    } else if (shift_ && !shift_->isActive && star.GetRemainingJobTime() <= 0) {
        FAIL("a shift that is over waits to be worked again", Where());
    }
}

std::string LifeByChance::Where() const {
    const Engine& engine = house_.engine();
    std::string open;
    for (const Ref<UIGenericScreen>& screen : UIController::instance->popups)
        if (screen && screen->IsShown()) open += Join(" ", screen->GetObject().name);
    if (Hud::HoldsTime()) open += " menu";
    if (UIController::instance->IsTherePopupVisible()) open += " popup";
    return Join(" on day ", engine.current_day, engine.game_paused ? ", paused" : "",
                ", open:", open.empty() ? " nothing" : open, ", ", NameOf(house_.player().currentOrder),
                " in ", NameOf(house_.player().currentStateEnum));
}
