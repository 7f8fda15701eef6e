#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Moda_seasons_data.h"
#include "ui/fashion/shows/UIModaEndOfSeason.h"

using Screen = UIModaEndOfSeason;
using enum Screen::ECalendarSeason;

TEST_CASE("the fashion year has four seasons, and winter goes on in the new year") {
    DAO::DAOExcel::loadGame({});
    constexpr std::array seasonOfMonth{WINTER, WINTER, SPRING, SPRING, SPRING, SUMMER,
                                       SUMMER, SUMMER, AUTUMN, AUTUMN, AUTUMN, WINTER};
    for (const DAO::Moda_seasons_data* month : DAO::DAOExcel::Moda_seasons_data->fill())
        CHECK(Screen::GetCalendarSeason(*month) == seasonOfMonth.at(std::size_t(month->Month - 1)));

    const auto dates = [](Screen::ECalendarSeason season) {
        const Screen::SeasonCalendar when = Screen::GetCalendarInfo(season);
        return when.Start.ToString() + " - " + when.Final.ToString();
    };
    CHECK(dates(WINTER) == "1 December - 28 February");
    CHECK(dates(SPRING) == "1 March - 31 May");
    CHECK(dates(AUTUMN) == "1 September - 30 November");
}
