// Eats, sleeps and unpacks parcels; goes to work and studies for exams.
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Exam.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/whole_game/Habit.h"
#include "tests/whole_game/Self.h"
#include "tests/whole_game/Touch.h"
#include "ui/hud/HudRules.h"

using namespace platform;

namespace {

Routine Sleep() {
    co_await Touch::Choose("Bed", {"Take a nap"});
}
Routine Eat() {
    co_await Touch::Choose("Fridge", {"Eat something"});
}
// Says if the star can open a parcel now, even if the camera doesn't show it.
bool HasParcel() {
    const DeliverySystem& deliveries = *Engine::Get()->deliverySystem;
    return Self::IsFree() && deliveries.isShowing && deliveries.state == 0;
}
Routine Unpack() {
    co_await Touch::Choose("DeliveryBox", {"Open it"});
}

// Says if the star should go to work: as a beginner who saves money, or if money is short.
bool NeedsWork() {
    const int house = Engine::Get()->current_house;
    constexpr int beginner = 5;  // below this level
    const bool pays = (house < 1 && Self::IsSaving() && Self::Star().mainLevel < beginner) ||
                      (house < 3 && Self::Spare() < 0);
    return Self::IsFree() && (pays || !Self::HasMaterial() || Engine::Get()->Money() < 0) &&
           Self::Star().energy() > 60 && Self::Star().hunger() > 50;
}
Routine Work() {
    co_await Touch::Choose("FrontDoor", {"Go to work"});
    co_await RealSeconds(1);
    co_await Touch::Click("Accept");
    co_await RealSeconds(1);
}

bool NeedsStudy() {
    constexpr float early = 16;  // days before the exam
    const float today = Engine::Get()->current_day;
    return Self::IsFree() && ExamDAO::nextExam && ExamDAO::CanStudy(today) &&
           ExamDAO::nextExam->Day < today + early && ExamDAO::GetMark(*ExamDAO::nextExam, true) < 6;
}
Routine Study() {
    co_await Touch::Choose("FrontDoor", {"Study"});
}

}  // namespace

Habits Jobs() {
    return {{"study", NeedsStudy, Study, 70}, {"work", NeedsWork, Work, 60}};
}

Habits BodyCare() {
    return {{"choose food", [] { return Touch::CanClick("Eat"); }, [] { return Touch::Click("Eat"); }},
            {"sleep", [] { return Self::IsFree() && Self::Star().energy() < 35; }, Sleep, 3},
            {"eat", [] { return Self::IsFree() && Self::Star().hunger() < 45; }, Eat, 3},
            {"unpack", HasParcel, Unpack, 10}};
}
