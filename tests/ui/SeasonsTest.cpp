#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Moda_seasons_data.h"
#include "tests/world/GoingOut.h"
#include "ui/fashion/shows/UIModaEndOfSeason.h"
#include "world/places/Place.h"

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

TEST_CASE("who is out when a season begins hears of it at home") {
    LivingHouse house(ChannelType::Moda, 5, {"quiet=1", "house=2", "level=14", "day=58.95", "event=1"});
    REQUIRE(LiveUntilScene(house, "discoteca"));
    REQUIRE(house.LiveUntil([&] { return house.engine().current_day >= 59; }, 60));  // the first of March
    Place::GoHome();
    REQUIRE(house.LiveUntil([] { return IsAtHome() && Ui::IsScreenActive(EPopup::EventComplete); }, 60));
    house.LiveSeconds(2);
    Ui::HideActiveScreen();
    const auto hears = [] {
        if (Ui::IsScreenActive(EPopup::ModaEndOfSeason)) return true;
        AgreeToAll();  // the month's messages and goals come first
        if (Ui::IsScreenActive(EPopup::MissionBrief)) Ui::HideActiveScreen();
        return false;
    };
    CHECK(house.LiveUntil(hears, 20));
}
