#include <doctest/doctest.h>

#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Instrument_data.h"
#include "platform/core/Event.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/DropDown.h"
#include "services/interface/Ui.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/market/ConcertToPlan.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/music/UIConcert.h"

TEST_CASE("who is in debt can still play in a hall that somebody else pays") {
    LivingHouse house(ChannelType::Music, 5, {"house=3"});
    house.engine().SetMoney(-5);
    const DAO::Event& offered =
        *EventDAO::CreateConcert(EventDAO::EType::Concierto1, house.engine().current_day + 3, true, -1);
    Ui::ShowScreen(ConcertToPlan{ConcertDAO::GetConcertData(offered)});
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::Concert); }, 10));
    house.LiveSeconds(1);
    const UIConcert& screen = *platform::World::Get().FindComponent<UIConcert>();
    for (const auto& list : {screen.musicSongGenreDropdown, screen.musicSongsDropdown}) {
        list->chosen = 0;
        list->picked.Raise(0);
    }
    CHECK(screen.nextButton->interactable);
}

TEST_CASE("whoever looks at the plan of a concert whose instrument is sold still plays there") {
    LivingHouse house(ChannelType::Music, 5, {"house=3", "song=4"});
    DAO::Event& offered =
        *EventDAO::CreateConcert(EventDAO::EType::Concierto1, house.engine().current_day + 3, true, -1);
    offered.Payed = 1;
    DAO::Concert_data& concert = *ConcertDAO::GetConcertData(offered);
    ConcertDAO::UpdateConcertData(concert, ConcertDAO::Players{house.engine().vidstar.get()},
                                  {InstrumentDAO::GetRandomInstrument({})}, nullptr);
    REQUIRE(ConcertDAO::GetConcertInstruments(concert).size() == 1);
    REQUIRE_FALSE(InstrumentDAO::IsInstrumentOwned(ConcertDAO::GetConcertInstruments(concert).front()->Id));
    Ui::ShowScreen(ConcertToPlan{&concert});
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::Concert); }, 10));
    house.LiveSeconds(1);
    platform::World::Get().FindComponent<UIConcert>()->OnButtonClose();
    CHECK(offered.Payed == 1);
}
