#include "ui/hud/UISeasonClock.h"

#include "data/DAOExcel.h"
#include "data/tables/Moda_seasons_data.h"
#include "data/tables/Player_dataQueries.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Widget.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaSeason.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UILoading.h"
#include "ui/hud/HudRules.h"

using namespace platform;

COMPONENT(UISeasonClock, panel, pivot, seasonIcons)

namespace {

// The name of the saved number that tells which season the player has last heard of. It is saved, because
// news of a season waits while the player is out or the game is closed.
constexpr std::string_view seasonHeardOf = "season_heard_of";

int DaysOfMonth(int month, int year) {
    const CalendarDate first{year, month, 1};
    return int(first.PlusMonths(1).Days() - first.Days());
}
int DayOfYear(const CalendarDate& date) {
    return int(date.Days() - CalendarDate{date.Year, 1, 1}.Days()) + 1;
}

// Each year begins during winter. Returns how many days of that winter belong to the year before.
int DaysOfFirstSeasonInOldYear(int year) {
    const auto rows = DAO::DAOExcel::Moda_seasons_data->fill();
    if (rows.empty()) {
        LogError("No season data can be found");
        return 0;
    }
    int days = 0, month = 12;
    for (std::size_t i = rows.size(); i-- > 0 && rows[i]->Season == rows[0]->Season;)
        days += DaysOfMonth(month--, year - 1);
    return days;
}

}  // namespace

void UISeasonClock::OnEnable() {
    ListenWhileEnabled(Engine::OnDayUpdated, [this] { OnNewDay(); });
    ListenWhileEnabled(Engine::OnHourUpdated, [this] {
        if (const auto row = ModaLibraryDAO::GetSeasonData()) CheckSeason(*row);
    });
    panel->GetObject().SetActive(false);
    StartRoutine(LoadingClock());
}

Routine UISeasonClock::LoadingClock() {
    do co_await NextFrame();
    while (!HudRules::RunningGame());
    const CalendarDate today = LocaleManager::getDateTime(Engine::Get()->current_day);
    int days = 0;
    for (int month = 1; month <= 12; ++month) days += DaysOfMonth(month, today.Year);
    if (days <= 0) {
        LogError("A year cannot have zero or less days");
        co_return;
    }
    perDay_ = 360.f / float(days);
    initialOffset_ = perDay_ * float(DaysOfFirstSeasonInOldYear(today.Year)) + 180;
    while (!ModaLibraryDAO::GetSeasonData()) co_await NextFrame();
    const auto row = ModaLibraryDAO::GetSeasonData();
    CheckSeason(*row);
    SetAngle(GetAngle(DayOfYear(today)));
    UpdateSeasonUI(ModaLibraryDAO::getSeasonByString(row->Season));
    panel->GetObject().SetActive(true);
}

void UISeasonClock::OnNewDay() {
    const auto row = ModaLibraryDAO::GetSeasonData();
    if (!row) return LogError("No season data can be found");
    CheckSeason(*row);
    UpdateRotation(DayOfYear(LocaleManager::getDateTime(Engine::Get()->current_day)),
                   ModaLibraryDAO::getSeasonByString(row->Season));
}

void UISeasonClock::CheckSeason(const DAO::Moda_seasons_data& row) {
    if (Engine::GetChannelType() != ChannelType::Moda) return;
    const auto season = std::int64_t(ModaLibraryDAO::getSeasonByString(row.Season));
    // A new game has no saved season yet, so its first season is no news.
    const bool isNews = DAO::SavedNumber(seasonHeardOf, season) != season;
    if (isNews && (!Loader::IsInHouse() || HudRules::IsSomethingOpen() || UILoading::instance().IsShowing()))
        return;
    if (isNews || !DAO::HasSavedNumber(seasonHeardOf)) DAO::SaveNumber(seasonHeardOf, season);
    if (isNews && UIController::instance) UIController::instance->ShowScreen(EPopup::ModaEndOfSeason);
}

void UISeasonClock::SetAngle(float degrees) {
    constexpr float midSpring = 315;  // at this angle, spring's picture is under the mark at the top
    angle_ = degrees;
    pivot->turn = midSpring - degrees;
    for (const auto& icon : seasonIcons) icon->turn = degrees - midSpring;  // the icons stay upright
}

// Turns the dial to the new day, in the shorter of the two directions.
void UISeasonClock::UpdateRotation(int dayOfYear, ModaSeason season) {
    GetTweens().Stop(turning_);
    const float from = angle_;
    float way = std::fmod(GetAngle(dayOfYear) - from, 360.f);
    if (way < 0) way += 360;
    if (way > 180) way -= 360;
    turning_ = GetTweens().Start(
        .5f, Ease::Linear, [this, from, way](float t) { SetAngle(from + t * way); },
        [this, season] { UpdateSeasonUI(season); }, {0, false});
}

void UISeasonClock::UpdateSeasonUI(ModaSeason season) {
    const bool isFashion = Engine::GetChannelType() == ChannelType::Moda;
    panel->tooltip = LocaleManager::getLiteral(isFashion ? "hud_season_fashion" : "hud_season", "season",
                                               ModaLibraryDAO::getSeasonName(season));
    for (int quarter = 0; quarter < int(seasonIcons.size()); ++quarter) {
        const bool isNow = season == ModaSeason::MidSeason ? quarter % 2 == 0
                           : season == ModaSeason::Summer  ? quarter == 1
                                                           : quarter == 3;
        seasonIcons[std::size_t(quarter)]->alpha = isNow ? ACTIVE_ALPHA : DEACTIVE_ALPHA;
    }
}
