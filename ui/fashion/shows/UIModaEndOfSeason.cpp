#include "ui/fashion/shows/UIModaEndOfSeason.h"

#include "data/DAOExcel.h"
#include "data/tables/Moda_seasons_data.h"
#include "platform/core/Text.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaSeason.h"

using namespace platform;
using DAO::Moda_seasons_data;

COMPONENT_FROM(UIModaEndOfSeason, UIWindowScreen, img, title, date, descriptions)

static std::vector<const Moda_seasons_data*> AllMonths() {
    const auto rows = DAO::DAOExcel::Moda_seasons_data->fill();
    return {rows.begin(), rows.end()};
}

// ---- The calendar

// Mid-season comes twice a year, so the season before it tells if it is spring or autumn.
UIModaEndOfSeason::ECalendarSeason UIModaEndOfSeason::GetCalendarSeason(const Moda_seasons_data& season) {
    const auto months = AllMonths();
    const std::size_t count = months.size(),
                      at = std::size_t(std::ranges::find(months, &season) - months.begin());
    std::size_t before = at;
    for (std::size_t i = 1; i < count && months[before]->Season == season.Season; ++i)
        before = (at + count - i) % count;
    return GetCalendarSeason(ModaLibraryDAO::getSeasonByString(months[before]->Season),
                             ModaLibraryDAO::getSeasonByString(season.Season));
}

UIModaEndOfSeason::ECalendarSeason UIModaEndOfSeason::GetCalendarSeason(ModaSeason previous,
                                                                        ModaSeason current) {
    using enum ECalendarSeason;
    if (previous == ModaSeason::Winter) return SPRING;
    if (previous == ModaSeason::Summer) return AUTUMN;
    return previous == ModaSeason::MidSeason && current == ModaSeason::Summer ? SUMMER : WINTER;
}

// Finds the season's first and last day. After December, the search goes on in January, because
// winter lasts until February.
UIModaEndOfSeason::SeasonCalendar UIModaEndOfSeason::GetCalendarInfo(ECalendarSeason calendar) {
    constexpr std::array daysOfMonth{31, 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31};
    const auto months = AllMonths();
    const std::size_t count = months.size();
    const auto isIn = [&](std::size_t i) { return GetCalendarSeason(*months[i % count]) == calendar; };
    std::size_t first = 0;
    while (first < count && !(isIn(first) && !isIn(first + count - 1))) ++first;
    if (first == count) return {};
    std::size_t last = first;
    while (isIn(last + 1)) ++last;
    const int lastMonth = int(months[last % count]->Month);
    return {{1, int(months[first]->Month)}, {daysOfMonth[std::size_t(lastMonth - 1)], lastMonth}};
}

std::string UIModaEndOfSeason::SeasonCalendar::DateInfo::ToString() const {
    return LocaleManager::getLiteral(
        "_date_of_season", "day", LocaleManager::DayOfMonth(Day), "month",
        LocaleManager::getLiteral(LocaleManager::months[std::size_t(Month - 1)]));
}

// ---- Texts and picture

static std::string Percent(std::int64_t value) {  // 100 means no change
    return LocaleManager::Percent(Join(value > 100 ? "+" : "", LocaleManager::formatNumber(value - 100)));
}

void UIModaEndOfSeason::FillData() {
    const auto month = ModaLibraryDAO::GetSeasonData();
    if (!month) return;
    const ECalendarSeason season = GetCalendarSeason(*month);
    const std::string name = Lower(NameOf(season));
    img->picture = Picture::Load(Join("New_GUI/Moda/seasons/", name));
    title->text = LocaleManager::getLiteral("_ui_season_popup_title", "Param1",
                                            LocaleManager::getLiteral(Join("_moda_season_", name)));
    const SeasonCalendar dates = GetCalendarInfo(season);
    date->text = LocaleManager::getLiteral("_ui_season_popup_date", "Param1", dates.Start.ToString(),
                                           "Param2", dates.Final.ToString());
    const auto describe = [this](std::size_t i, std::string_view key, std::int64_t trend,
                                 std::int64_t price) {
        descriptions[i]->text =
            LocaleManager::getLiteral(key, "Param1", Percent(trend), "Param2", Percent(price));
    };
    describe(0, "_ui_season_popup_desc_winter", month->Winter_trend, month->Winter_price);
    describe(1, "_ui_season_popup_desc_mid", month->Midseason_trend, month->Midseason_price);
    describe(2, "_ui_season_popup_desc_summer", month->Summer_trend, month->Summer_price);
}
