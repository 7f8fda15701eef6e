#include <doctest/doctest.h>

#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Instrument_data.h"
#include "platform/core/Event.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/DropDown.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/market/ConcertPlan.h"
#include "simulation/market/ConcertToPlan.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/collections/options/UIBoxInstrumentSelect.h"
#include "ui/music/UIConcert.h"
#include "ui/music/UIConcertBand.h"

static const UIConcert& OpenOfferAndChooseSong(LivingHouse& house, EventDAO::EType hall) {
    const DAO::Event& offered = *EventDAO::CreateConcert(hall, house.engine().current_day + 3, true, -1);
    Ui::ShowScreen(ConcertToPlan{ConcertDAO::GetConcertData(offered)});
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::Concert); }, 10));
    house.LiveSeconds(1);
    const UIConcert& screen = *platform::World::Get().FindComponent<UIConcert>();
    for (const auto& list : {screen.musicSongGenreDropdown, screen.musicSongsDropdown}) {
        list->chosen = 0;
        list->picked.Raise(0);
    }
    return screen;
}

TEST_CASE("who is in debt can still play in a hall that somebody else pays") {
    LivingHouse house(ChannelType::Music, 5, {"house=3"});
    house.engine().SetMoney(-5);
    CHECK(OpenOfferAndChooseSong(house, EventDAO::EType::Concierto1).nextButton->interactable);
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

TEST_CASE("on the Moon, an opening act is planned anew without the whole band") {
    EventDAO::EType hall = EventDAO::EType::Concierto1;
    SUBCASE("in a small hall, for which it was accepted before the move") {}
    SUBCASE("in the large hall there") {
        hall = EventDAO::EType::Concierto3;
    }
    LivingHouse house(ChannelType::Music, 5, {"house=5", "story=Casa6_Inicio", "song=4"});
    REQUIRE(ConcertPlan::IsFinalConcert());
    const UIConcert& screen = OpenOfferAndChooseSong(house, hall);
    screen.nextButton->Click();
    CHECK_FALSE(screen.nextButton->interactable);
    REQUIRE_FALSE(screen.band->instruments->GetChildren().empty());
    screen.band->instruments->FindComponent<UIBoxInstrumentSelect>()->Click();
    CHECK(screen.bandHint->text.Get() == LocaleManager::getLiteral("band_hint"));
    CHECK(screen.nextButton->interactable);
}
