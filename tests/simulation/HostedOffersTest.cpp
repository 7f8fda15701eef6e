// Invitations for musicians, cooks and fashion channels.
#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Agenda.h"
#include "data/tables/Channel.h"
#include "data/tables/Company_data.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Network.h"
#include "data/tables/Network_user.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "data/tables/Vidstar.h"
#include "minigames/restaurant/DesafioCocina.h"
#include "services/interface/Ui.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "services/startup/Loader.h"
#include "services/startup/SceneKinds.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/stories/EStoryType.h"
#include "simulation/stories/EventKinds.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/stories/offers/EventOffer.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "tests/simulation/Listener.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/world/GoingOut.h"
#include "ui/popups/UIMenuConfirmation.h"

TEST_CASE("an invitation is booked, outlasts loading, and counts only for who was there" *
          doctest::test_suite("goals")) {
    const std::pair<ChannelType, EStoryType> kinds[] = {{ChannelType::Music, EStoryType::ConcertTelonero},
                                                        {ChannelType::Music, EStoryType::ConcertPublico},
                                                        {ChannelType::Cocina, EStoryType::DesafioCocina},
                                                        {ChannelType::Moda, EStoryType::EventModaStudio}};
    int thanksForTheMonth = 0;
    for (const auto& [channel, kind] : kinds)
        for (const auto& [goes, when] :
             {std::pair{true, "later=0"}, {true, "later=35"}, {false, "later=35"}}) {
            INFO(std::string(platform::NameOf(kind)), goes ? ", gone to, " : ", missed, ", when);
            LivingHouse house(channel, 5, {"level=20", "subs=900000", when});
            Listener player(house);
            const std::int64_t mine = ChannelDAO::getChannel()->Id;
            NetworkDAO::InternalJoinNetwork(mine, house.engine().vidstar->GetID(), 5);
            if (channel == ChannelType::Moda) CompanyDAO::UnlockCompany(1);
            const auto stories = [&] { return house.engine().storyFactory.get(); };
            std::string note;
            const auto pinned = EventMessagingManager::AddListener<EventNetworkStory>(
                [&](const EventNetworkStory& story) { note = story.textcontent; });
            stories()->createStory(*StoryDAO::GetStoryData(kind), -1, nullptr, false);
            CHECK_MESSAGE(note.find_first_of("[_") == note.npos, note);
            REQUIRE(stories()->GetPendingNetworkStoriesCount() == 1);
            stories()->createNetworkStory(*stories()->GetPendingNetworkStories().front(), -1)->AcceptStory();

            house.GoOnFrom(house.Save());
            REQUIRE(stories()->activeStories.size() == 1);
            DAO::Event& event = *dynamic_cast<EventOffer&>(*stories()->activeStories.front()).evt;
            CHECK(event.Day > house.engine().current_day + 2);
            // A night as guest chef takes place even if the player hasn't planned it.
            if (kind == EStoryType::DesafioCocina) CHECK(event.Payed == 1);
            (goes ? event.Assisted : event.Canceled) = event.Dress_score = 1;
            stories()->CheckStories(Story::StoryEvent::HourlyUpdate, {}, false);
            player.Listen();
            CHECK(stories()->activeStories.empty());
            CHECK(NetworkDAO::GetNetworkChannel(mine)->Month_events == goes);
            const bool isWished = NetworkDAO::getTitle(*NetworkDAO::GetNetwork(5)) ==
                                  LocaleManager::getLiteral("Network_events_month_title");
            for (const std::string& said : player.heard)
                CHECK_MESSAGE(said.find_first_of("[_") == said.npos, said);
            const bool counts = std::ranges::any_of(player.heard, [](const std::string& said) {
                return said.find("counts for this month") != said.npos;
            });
            CHECK(counts == (goes && isWished));
            thanksForTheMonth += counts;
        }
    CHECK(thanksForTheMonth == 4);  // one for each kind, in the month whose goal is events
}

TEST_CASE("an evening for the network counts for the month in which it begins, though it ends in the next" *
          doctest::test_suite("goals")) {
    LivingHouse house(ChannelType::Music, 5,
                      {"day=119.95", "house=3", "level=20", "subs=900000", "quiet=1"});  // April 30th
    const std::int64_t mine = ChannelDAO::getChannel()->Id;
    NetworkDAO::InternalJoinNetwork(mine, house.engine().vidstar->GetID(), 1);
    DAO::Network_user& member = *NetworkDAO::GetNetworkChannel(mine);
    member.Join_date = 0;
    REQUIRE(NetworkDAO::WishesEvents(member));
    StoryFactory& stories = *house.engine().storyFactory;
    stories.createStory(*StoryDAO::GetStoryData(EStoryType::ConcertPublico), -1, nullptr, false);
    Story& offer = *stories.createNetworkStory(*stories.GetPendingNetworkStories().front(), -1);
    offer.AcceptStory();
    DAO::Event& concert = *dynamic_cast<EventOffer&>(offer).evt;
    concert.Day = house.engine().current_day;
    house.engine().events->SyncEvents();
    REQUIRE(LiveUntilScene(house, EventKind::Of(EventDAO::GetType(concert)).scene));
    CHECK(house.engine().current_day < 120);
    REQUIRE(LiveUntilScene(house, "habitacio_tavo_house3", 200));
    CHECK(house.engine().current_day > 120);
    CHECK_FALSE(member.Banned);
}

TEST_CASE("whoever joins a network is soon invited for it, also if the last invitation was yesterday" *
          doctest::test_suite("goals")) {
    for (const auto& [channel, kind] : {std::pair{ChannelType::Gaming, EStoryType::EventPresentation},
                                        {ChannelType::Music, EStoryType::ConcertPublico}}) {
        INFO(std::string(platform::NameOf(kind)));
        LivingHouse house(channel, 5, {"day=88", "house=3", "level=20", "subs=900000", "quiet=1"});
        Engine& engine = house.engine();
        const auto wasInvited = [&] {
            engine.storyFactory->CheckCreateStories(Story::StoryEvent::DailyUpdate);
            const auto offers = engine.storyFactory->GetPendingNetworkStories();
            return std::ranges::count(offers, kind, [](const auto* row) { return StoryDAO::KindOf(*row); }) >
                   0;
        };
        engine.storyFactory->createStory(*StoryDAO::GetStoryData(kind), -1, nullptr, false);
        REQUIRE_FALSE(wasInvited());  // plans the next one, about a month later
        NetworkDAO::InternalJoinNetwork(ChannelDAO::getChannel()->Id, engine.vidstar->GetID(), 1);
        int days = 0;
        while (!wasInvited() && days < 40) engine.current_day += 1, ++days;
        CHECK(days > 0);
        CHECK(days <= 14);
    }
}

TEST_CASE("no teammate invites the star to a concert of their own" * doctest::test_suite("goals")) {
    LivingHouse house(ChannelType::Music, 5, {"house=3", "level=20", "team=1"});
    const std::int64_t teammate = house.engine().collaborators->collaborators.at(1)->GetID();
    int others = 0;
    for (DAO::Vidstar* one : VidstarDAO::GetOtherVidstars())  // leaves one other host
        one->Is_professional = one->Id == teammate || ++others == 1;
    for (int i = 0; i < 5; ++i)
        house.engine().storyFactory->createStory(*StoryDAO::GetStoryData(EStoryType::ConcertTelonero), -1,
                                                 nullptr, false);
    const auto concerts = DAO::DAOExcel::Concert_data->FillData();
    REQUIRE(concerts.size() == 5);
    CHECK(std::ranges::count(concerts, teammate, &DAO::Concert_data::Id_organizer) == 0);
}

TEST_CASE("an opening act that is still to come keeps its day when the star gives another concert" *
          doctest::test_suite("goals")) {
    LivingHouse house(
        ChannelType::Music, 5,
        {"house=2", "level=20", "team=1", "musical=1", "song=5", "quiet=1", "subs=900000", "concert=2"});
    DAO::Story& later = *DAO::DAOExcel::Story->New();
    later.Type = StoryDAO::GetStoryData(EStoryType::ConcertTelonero)->Id;
    later.Id_savegame = Engine::GetSavegame();
    later.Param3 = 1000;  // its event
    later.Finish_date = 7;
    later.Save();
    REQUIRE(house.LiveUntil(
        [] {
            const auto game = Game::instance;
            if (!game || !game->loaded || game->loading) return false;
            if (Loader::IsInHouse()) AgreeToAll();
            return Loader::Here().isConcertHall;
        },
        200));
    CHECK(later.Finish_date == 7);
}

TEST_CASE(
    "an evening for the network counts for the month in which it began, even if it ends in the next one" *
    doctest::test_suite("goals")) {
    constexpr float lastDayOfApril = 119;
    LivingHouse house(ChannelType::Music, 5,
                      {"house=3", "level=20", "subs=900000", "later=119.78", "quiet=1"});
    const std::int64_t mine = ChannelDAO::getChannel()->Id;
    NetworkDAO::InternalJoinNetwork(mine, house.engine().vidstar->GetID(), 1);
    NetworkDAO::GetNetworkChannel(mine)->Join_date = 0;
    REQUIRE(NetworkDAO::WishesEvents(*NetworkDAO::GetNetworkChannel(mine)));
    StoryFactory& stories = *house.engine().storyFactory;
    stories.createStory(*StoryDAO::GetStoryData(EStoryType::ConcertPublico), -1, nullptr, false);
    stories.createNetworkStory(*stories.GetPendingNetworkStories().front(), -1)->AcceptStory();
    DAO::Event& concert = *dynamic_cast<EventOffer&>(*stories.activeStories.front()).evt;
    concert.Day = EventDAO::AtItsHour(EventDAO::GetType(concert), lastDayOfApril);
    house.engine().events->SyncEvents();
    REQUIRE(LiveUntilScene(house, "Sala_Conciertos_01"));
    REQUIRE(house.engine().current_day < lastDayOfApril + 1);
    REQUIRE(LiveUntilScene(house, "habitacio_tavo_house3", 200));
    CHECK(house.engine().current_day > lastDayOfApril + 1);
    CHECK(NetworkDAO::GetNetworkChannel(mine));
}

TEST_CASE("who leaves a network isn't called to its evening any more" * doctest::test_suite("goals")) {
    LivingHouse house(ChannelType::Music, 5, {"house=3", "level=20", "subs=900000", "quiet=1"});
    const std::int64_t mine = ChannelDAO::getChannel()->Id;
    NetworkDAO::InternalJoinNetwork(mine, house.engine().vidstar->GetID(), 1);
    StoryFactory& stories = *house.engine().storyFactory;
    stories.createStory(*StoryDAO::GetStoryData(EStoryType::ConcertPublico), -1, nullptr, false);
    stories.createNetworkStory(*stories.GetPendingNetworkStories().front(), -1)->AcceptStory();
    DAO::Event& concert = *dynamic_cast<EventOffer&>(*stories.activeStories.front()).evt;
    const float tomorrow = house.engine().current_day + 1;
    concert.Day = house.engine().agendaDAO->agendasDAO.front()->Day = tomorrow;
    const auto isReminded = [] { return Ui::IsTold(News::EType::AGENDA); };
    REQUIRE(house.LiveUntil(isReminded, 5));

    NetworkDAO::LeaveNetwork(*NetworkDAO::GetNetworkChannel(mine), {});
    house.LiveSeconds(1);
    UIController::instance->globalAlertPopup->OnButtonAccept();
    const std::int64_t id = concert.Id;
    CHECK_FALSE(house.engine().events->GetEvent(id));
    CHECK(house.LiveUntil([&] { return !isReminded(); }, 20));

    house.GoOnFrom(house.Save());
    const auto listed = house.engine().agendaDAO->GetNextTen(house.engine().current_day);
    CHECK(std::ranges::count(listed, std::optional(id),
                             [](auto* row) { return AgendaDAO::EventIdOf(*row); }) == 0);
}
