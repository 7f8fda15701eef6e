// Why an order can't be given, or begun: menus, the queue and the order itself all ask here.
#include "characters/machine/OrderKinds.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Exam.h"
#include "data/tables/Jobs_data.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/ExamDAO.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/furniture/TShelvesBooks.h"

using namespace platform;
using enum EOrderActions;

namespace {

constexpr std::size_t mostOrders = 4;

Refusal WhyNotRead(const PlayerStateManager& reader) {
    return RefuseIf(HouseRules::FindReader(&reader) ||
                        !FindThing<TShelvesBooks>([](TShelvesBooks& one) { return !one.isBeingUsed; }),
                    "refused_shelf");
}

Refusal WhyNotStudy(const PlayerStateManager& reader) {
    const auto exam = ExamDAO::nextExam;
    if (!exam) return {"refused_no_exam"};
    if (exam->Hours_study_week >= ExamDAO::MostHoursAWeek)
        return {ExamDAO::IsWeekFull() ? "refused_hours" : "refused_books"};
    return WhyNotRead(reader);
}

Refusal WhyNotSchool() {
    if (Tutorial::IsRunning()) return {};
    if (!ExamDAO::CanStudy(Engine::Get()->current_day))
        return {"_study_maxed", LocaleManager::getLiteral("study_again_after_exam")};
    return RefuseIf(ExamDAO::IsWeekFull(), "_study_maxed",
                    LocaleManager::getLiteral("study_again_next_week"));
}

}  // namespace

Refusal PlayerStateManager::WhyNotTake(const OrderQueue& order) const {
    const EOrderActions kind = order.order;
    const bool isSeated =
        currentAction == EPlayerActions::PA_Butaca || currentStateEnum == EPlayerStates::PS_Butaca;
    if (isSeated && Loader::Here().showsFilm && kind != OA_Talk &&
        order.wantedState != EPlayerStates::PS_Butaca)
        return {"refused_film"};
    if (order.isActive && GoesOnWith(kind)) return {};
    if (actionQueue.size() >= mostOrders) return {"refused_full"};
    if (kind == OA_WalkTo && currentOrder != OA_WalkTo && currentOrder != OA_None)
        return {"refused_busy", vidstar ? vidstar->name() : ""};
    const bool isPlanned = kind == OA_Pose
                               ? QueueContainsAction(kind)
                               : OrderKind::Of(kind).Has(OrderKind::Once) && IsOrderEnqueued(kind);
    return RefuseIf(isPlanned, "refused_planned");
}

Refusal PlayerStateManager::WhyNotBegin(const OrderQueue& order) const {
    switch (order.order) {
        case OA_Study:
            return WhyNotStudy(*this);
        case OA_Course:
            return WhyNotRead(*this);
        case OA_Job:
            return order.jobData && order.jobData->work && order.jobData->work->Money < 1 ? WhyNotSchool()
                                                                                          : Refusal{};
        case OA_Gift:
            return RefuseIf(!order.isPaid && Engine::Get()->Money() < giftPrice, "refused_price",
                            LocaleManager::formatMoney(giftPrice, 0));
        default:
            return {};
    }
}

// Tells the player the reason in a popup.
void PlayerStateManager::Explain(const Refusal& refusal) const {
    if (!IsMainPlayer() || !refusal || refusal.Text().empty()) return;
    Ui::Answer({.title = refusal.Title(), .text = refusal.Text(), .face = vidstar.Get()});
}

Refusal PlayerStateManager::WhyNot(const OrderQueue& order) const {
    const Refusal full = WhyNotTake(order);
    return full ? full : WhyNotBegin(order);
}
