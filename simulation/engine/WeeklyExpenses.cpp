#include "simulation/engine/WeeklyExpenses.h"

#include <algorithm>

#include "data/tables/Player_dataQueries.h"
#include "data/tables/Savegame.h"
#include "data/tables/Story.h"
#include "data/tables/Video.h"
#include "services/interface/Ui.h"
#include "services/online/Logros.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/HouseData.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/makers/VideoMaker.h"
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

// Older saves may hold the day until which the player pays no bills.
static float FirstBillAfterMove() {
    return float(DAO::SavedNumber("first_bill"));
}

float WeeklyExpenses::DayOfNextBill() {
    const CalendarDate today = LocaleManager::getDateTime(Engine::Get()->current_day);
    return std::max(LocaleManager::DeFormatDate(CalendarDate{today.Year, today.Month, 1}.PlusMonths(1)),
                    FirstBillAfterMove());
}

float WeeklyExpenses::GetMonthlyExpensesLite() {
    const float today = Engine::Get()->current_day;
    if (today > lastExpensesCheck + 0.5f) {
        lasExpensesAmount = GetMonthlyExpenses();
        lastExpensesCheck = today;
    }
    return lasExpensesAmount;
}

float WeeklyExpenses::DayDebtEndsGame() {
    const float next = DayOfNextBill();
    if (Engine::Get()->savegameData->Unpayed > 0) return next;
    return LocaleManager::DeFormatDate(LocaleManager::getDateTime(next).PlusMonths(1));
}

static void Warn(std::string_view textKey) {
    Ui::Say({.title = LocaleManager::getLiteral("title_game_over_aviso"),
             .text = LocaleManager::getLiteral(textKey, "date",
                                               LocaleManager::formatDate(WeeklyExpenses::DayDebtEndsGame())),
             .speaker = Engine::Get()->narrativa->GetOldMeController().Get()});
}

static void TellOfBill(float expenses) {
    News news(News::EType::MONEY);
    news.title = LocaleManager::getLiteral("_notification_expenses_title");
    news.des = LocaleManager::getLiteral("_notification_expenses_desc", "money",
                                         LocaleManager::formatMoney(expenses, 0));
    news.waitTime = 10;
    news.until = Engine::Get()->current_day + 1;  // the bill is paid at once
    Ui::Tell(std::move(news));
}

// Counts the money of videos that have ended, too, because the player gets it only after the HUD has shown
// their results, and not while the star is out. Requests that were fulfilled meanwhile are also paid only at
// home.
static bool HasMoneyFor(float expenses) {
    const auto engine = Engine::Get();
    float money = engine->Money();
    for (const auto& video : engine->videoMaker)
        if (video && video->AwaitsReward()) money += VideoMaker::ToBePaid(*video->data);
    for (const Story* request : engine->storyFactory->activeStories)
        if (request->data && request->AwaitsThanks()) money += float(request->data->Money);
    return expenses <= money;
}

float WeeklyExpenses::UpdateMonth(int house) {
    const auto engine = Engine::Get();
    const bool isIncluded = engine->current_day < FirstBillAfterMove();
    const float expenses = isIncluded ? 0 : GetMonthlyExpenses();
    if (house >= 1 && !isIncluded) TellOfBill(expenses);
    std::int64_t& unpaid = engine->savegameData->Unpayed;
    if (!HasMoneyFor(expenses)) {
        if (++unpaid == 1) {
            Warn(GetMonthlyExpenses() > 0 ? "game_over_aviso" : "game_over_aviso_debt");
            Logros::Unlock(LogroID::ACH_MOROSO);
        }
    } else {
        unpaid = 0;
    }
    return expenses;
}

// After an unpaid month, warns the player about a week before the next bill if there isn't
// enough money for it. The warning comes only once until the game is loaded again.
void WeeklyExpenses::UpdateDay(int day) {
    const auto engine = Engine::Get();
    if (engine->savegameData->Unpayed != 1 || advised_low_money || HasMoneyFor(GetMonthlyExpenses())) return;
    const int dayOfMonth = LocaleManager::getDateTime(float(day)).Day;
    if (dayOfMonth < 22 || dayOfMonth > 24) return;
    Warn("game_over_aviso_1semana");
    advised_low_money = true;
}
