#include "simulation/engine/WeeklyExpenses.h"

#include <algorithm>

#include "data/tables/Player_dataQueries.h"
#include "data/tables/Savegame.h"
#include "services/interface/Ui.h"
#include "services/online/Logros.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/HouseData.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/vidstar/VidstarController.h"

float WeeklyExpenses::GetMonthlyExpenses() const {
    return GetMonthlyExpensesIn(Engine::Get()->current_house);
}

float WeeklyExpenses::GetMonthlyExpensesIn(int house) const {
    const auto engine = Engine::Get();
    float expenses = float(HouseData::alquiler.at(std::size_t(house)));
    for (const auto& one : engine->collaborators->collaborators)
        if (one) expenses += engine->collaborators->GetCollaboratorSalary(one->GetID());
    return expenses;
}

// ---- When the bills come

static constexpr std::string_view firstBill = "first_bill";  // a day; 0 in the first home

static float FirstOfMonth(int monthsAhead) {
    const CalendarDate today = LocaleManager::getDateTime(Engine::Get()->current_day);
    return LocaleManager::DeFormatDate(CalendarDate{today.Year, today.Month, 1}.PlusMonths(monthsAhead));
}

float WeeklyExpenses::DayOfNextBill() {
    return std::max(FirstOfMonth(1), float(DAO::SavedNumber(firstBill)));
}

float WeeklyExpenses::DayOfFirstBill() {
    return FirstOfMonth(2);
}

void WeeklyExpenses::MoveIn() {
    DAO::SaveNumber(firstBill, std::int64_t(DayOfFirstBill()));
}

float WeeklyExpenses::GetNextBill() const {
    return DayOfNextBill() > FirstOfMonth(1) ? 0 : GetMonthlyExpenses();
}

// ---- What is charged

float WeeklyExpenses::GetMonthlyExpensesLite() {
    const float today = Engine::Get()->current_day;
    if (today > lastExpensesCheck + 0.5f) {
        lasExpensesAmount = GetMonthlyExpenses();
        lastExpensesCheck = today;
    }
    return lasExpensesAmount;
}

static void Warn(std::string_view textKey) {
    Ui::Say({.title = LocaleManager::getLiteral("title_game_over_aviso"),
             .text = LocaleManager::getLiteral(textKey),
             .speaker = Engine::Get()->narrativa->GetOldMeController().Get()});
}

static void TellOfBill(float expenses) {
    News news(News::EType::MONEY);
    news.title = LocaleManager::getLiteral("_notification_expenses_title");
    news.des = LocaleManager::getLiteral("_notification_expenses_desc", "money",
                                         LocaleManager::formatMoney(expenses, 0));
    news.waitTime = 10;
    Ui::Tell(std::move(news));
}

float WeeklyExpenses::UpdateMonth(int house) {
    const auto engine = Engine::Get();
    const bool isFirstMonth = engine->current_day < float(DAO::SavedNumber(firstBill));
    const float expenses = isFirstMonth ? 0 : GetMonthlyExpenses();
    if (house >= 1 && !isFirstMonth) TellOfBill(expenses);
    std::int64_t& unpaid = engine->savegameData->Unpayed;
    if (expenses > engine->Money()) {
        if (++unpaid == 1) {
            Warn("game_over_aviso");
            Logros::Unlock(LogroID::ACH_MOROSO);
        }
    } else {
        unpaid = 0;
    }
    return expenses;
}

// A week before the second month ends.
void WeeklyExpenses::UpdateDay(int day) {
    const auto engine = Engine::Get();
    if (engine->savegameData->Unpayed != 1 || advised_low_money || GetNextBill() <= engine->Money()) return;
    const int dayOfMonth = LocaleManager::getDateTime(float(day)).Day;
    if (dayOfMonth < 22 || dayOfMonth > 24) return;
    Warn("game_over_aviso_1semana");
    advised_low_money = true;
}
