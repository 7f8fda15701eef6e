#include <doctest/doctest.h>

#include <cmath>

#include "characters/machine/ETalkSubject.h"
#include "data/tables/Agenda.h"
#include "data/tables/Company_data.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "data/tables/Exam.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "services/interface/News.h"
#include "services/interface/Ui.h"
#include "services/texts/Clock.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/ObjectiveEvening.h"
#include "simulation/people/FriendData.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/stories/offers/StoryEventConsolePresentation.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/simulation/NewGame.h"
#include "ui/phone/AgendaLook.h"
#include "world/objects/HouseRules.h"
#include "world/places/Place.h"

namespace {

constexpr std::int64_t partyAtHome = 9, garageFair = 10;  // rows of Event_data

// The agenda's entry about this console on this day, or none.
const DAO::Agenda* OnAgenda(float day, const DAO::Gaming_platform& console) {
    const std::string name = GamingGameLibraryDAO::getConsoleFullName(console.Name);
    for (const DAO::Agenda* entry : Engine::Get()->agendaDAO->GetNextTen(day))
        if (entry->Day == day && AgendaLook::Of(*entry).message.find(name) != std::string::npos) return entry;
    return nullptr;
}

DAO::Event& Fair(float day, bool paid) {
    DAO::Event& event = *EventDAO::CreateEvent(*EventDAO::GetEventData(garageFair), day, "Fair", -1);
    event.Day = day;
    event.Payed = paid;
    Engine::Get()->events->AddIncomingEvent(&event);
    return event;
}

}  // namespace

TEST_CASE("the calendar fills itself three weeks ahead, and with no kind twice") {
    NewGame game(ChannelType::Gaming);
    game.engine().vidstar->ForceMaxLevel(30);
    game.engine().current_house = 1;  // discos and cinemas open with the second house
    Events& events = *game.engine().events;
    for (int i = 0; i < 40; ++i) events.CheckNewEventTypes();
    REQUIRE(events.incomingEvents.size() >= 3);
    float before = game.engine().current_day;
    for (const DAO::Event* event : events.incomingEvents) {
        CHECK(int(event->Day) - int(before) >= 3);
        CHECK(int(event->Day) - int(before) <= 6);
        CHECK(before - game.engine().current_day < 20);
        CHECK(!event->Payed);
        CHECK(std::ranges::count(events.incomingEvents, event->Id_event, &DAO::Event::Id_event) == 1);
        before = event->Day;
    }
}

TEST_CASE("evenings begin in the evening, and fairs, studios and weddings by day, whoever books them") {
    using enum EventDAO::EType;
    NewGame game(ChannelType::Gaming);
    Engine& engine = game.engine();
    engine.vidstar->ForceMaxLevel(30);
    engine.current_house = 1;
    for (const DAO::Event_data* kind : engine.events->datas) {
        INFO(kind->Id);
        const auto type = EventDAO::EType(kind->Type);
        const bool isByDay = EventDAO::IsFair(type) || type == ModaStudio || type == Boda;
        CHECK(kind->Hour >= (isByDay ? 9 : 18));
        CHECK(kind->Hour <= (isByDay ? 16 : 22));
    }
    for (int i = 0; i < 40; ++i) engine.events->CheckNewEventTypes();
    const float night = std::floor(engine.current_day) + 3.05f;
    EventDAO::CreatePresentation(1, night, 1, 0);
    EventDAO::CreateDesafioCocina(Restaurante1, night, 0);
    EventDAO::CreateModaStudio(ModaStudio, night, 0, 1);
    EventDAO::AddWeddingEvent(12);
    engine.events->CreateBarcoEvent(7);
    engine.events->SyncEvents();
    CHECK(engine.events->incomingEvents.size() >= 8);
    for (const DAO::Event* event : engine.events->incomingEvents) {
        INFO(event->Name);
        CHECK(std::fmod(event->Day, 1.f) * 24 ==
              doctest::Approx(float(EventDAO::GetEventData(event->Id_event)->Hour)).epsilon(.001));
    }
}

TEST_CASE("the story's launch parties are called so everywhere, not only by the name of the phone") {
    NewGame game(ChannelType::Music);
    const auto party =
        game.engine().narrativa->CreatePresentationMobile(int(TechnologyDAO::EMobiles::Blackberry), 0, 15, 5);
    const std::string name = LocaleManager::getLiteral("event_launch_of", "what", party->Name);
    CHECK(EventDAO::GetName(*party) == name);
    CHECK(AgendaLook::Of(*game.engine().agendaDAO->GetNext()).message == name);
}

TEST_CASE("the boat waits for a free day, and a wedding is booked once") {
    NewGame game(ChannelType::Gaming);
    const float now = game.engine().current_day;
    Fair(now + 3, true);
    Fair(now + 4, false);
    const auto boat = game.engine().events->CreateBarcoEvent(7);
    CHECK(int(boat->Day) == int(now) + 5);
    CHECK(boat->Friends_ids == "7_x_x");
    CHECK(boat->Payed == 1);

    CHECK(int(EventDAO::AddWeddingEvent(12)->Day) == int(now) + 10);
    CHECK(!EventDAO::AddWeddingEvent(12));
    CHECK(EventDAO::AddWeddingEvent(1));  // the booking of Vidstar 12 isn't taken for one of Vidstar 1
}

TEST_CASE("a wedding that was missed is planned again, also with somebody met since the game began") {
    NewGame game(ChannelType::Gaming);
    DAO::Friend_data* const stranger = FriendData::FindFriends(EFriendRelation::Unknown).at(0);
    stranger->Relation = int(EFriendRelation::Engaged);
    game.RunUntil(1.5f, .05f);
    CHECK(!EventDAO::AddWeddingEvent(stranger->Vidstar));  // the wedding is booked already
}

TEST_CASE("when an event's hour has come, the player goes, or it is given up once and for all") {
    const struct {
        const char* name;
        float daysAgo;
        bool paid, goes;
        const char* inAgenda;
    } cases[] = {{"paid", .1f, true, true, "You are going"},
                 {"not paid", .1f, false, false, "Began without you"},
                 {"paid, and one was out for a day", 1.5f, true, true, "You are going"},
                 {"paid, and days ago", 3.6f, true, false, "Began without you"}};
    for (const auto& c : cases) {
        CAPTURE(c.name);
        LivingHouse house(ChannelType::Gaming);
        Events& events = *house.engine().events;
        const DAO::Event& fair = Fair(house.engine().current_day - c.daysAgo, c.paid);
        events.SyncEvents();
        events.Update();
        CHECK(house.player().IsOrderEnqueued(EOrderActions::OA_GoParty) == c.goes);
        CHECK(fair.Canceled == !c.goes);
        events.SyncEvents();
        CHECK(bool(events.GetEvent(fair.Id)) == c.goes);
        DAO::Agenda entry;
        entry.Type = int(AgendaDAORowType::evento);
        entry.Extra_data = std::to_string(fair.Id);
        CHECK(AgendaLook::Of(entry).secondLine == c.inAgenda);
    }
}

TEST_CASE("the agenda shows how guests of a party dress") {
    constexpr std::int64_t plainDisco = 1, formalDisco = 20;
    LivingHouse house(ChannelType::Gaming);
    for (const std::int64_t kind : {plainDisco, formalDisco, garageFair}) {
        CAPTURE(kind);
        const auto event = EventDAO::CreateEvent(*EventDAO::GetEventData(kind), 6, "Party", -1);
        DAO::Agenda entry;
        entry.Type = int(AgendaDAORowType::evento);
        entry.Extra_data = std::to_string(event->Id);
        CHECK(bool(AgendaLook::Of(entry).style) == (kind == formalDisco));
    }
}

TEST_CASE("nobody goes to the wedding of an engagement that is off") {
    LivingHouse house(ChannelType::Gaming, 5, {"good_friends=1"});
    const auto wedding =
        EventDAO::AddWeddingEvent(FriendData::FindFriends(EFriendRelation::Friend).at(0)->Vidstar);
    const std::int64_t id = wedding->Id;
    house.engine().events->letsParty(*wedding);
    CHECK(!EventDAO::GetEvent(id));
    CHECK(!house.player().IsOrderEnqueued(EOrderActions::OA_GoParty));
}

TEST_CASE("an evening that waits for another is named, also if the other is at home") {
    for (const std::int64_t kind : {garageFair, partyAtHome}) {
        CAPTURE(kind);
        LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=20", "good_friends=3", "quiet=1"});
        const float now = house.engine().current_day;
        DAO::Event& first = Fair(now, true);
        first.Id_event = kind;
        Fair(now + .05f, true);
        house.engine().events->letsParty(first);
        CHECK(Ui::IsTold(News::EType::AGENDA));
    }
}

TEST_CASE("a partner who leaves takes the wedding out of the calendar") {
    LivingHouse house(ChannelType::Gaming);
    DAO::Friend_data& partner = *FriendData::GetAll().at(0);
    partner.Relation = int(EFriendRelation::Engaged);
    FriendData::PlanWedding(partner);
    REQUIRE(EventDAO::GetEventsByType(EventDAO::EType::Boda).size() == 1);
    FriendData::BreakRelation(partner, EFriendRelation::Hater);
    CHECK(EventDAO::GetEventsByType(EventDAO::EType::Boda).empty());
}

TEST_CASE("what the player has left for is called off before the door: the player stays at home") {
    for (const bool isEngagementOver : {true, false}) {
        CAPTURE(isEngagementOver);
        LivingHouse house(ChannelType::Gaming, 5, {"good_friends=1"});
        PlayerStateManager& player = house.player();
        DAO::Friend_data& partner = *FriendData::FindFriends(EFriendRelation::Friend).at(0);
        partner.Relation = int(EFriendRelation::Engaged);
        house.engine().events->letsParty(*EventDAO::AddWeddingEvent(partner.Vidstar));
        REQUIRE(
            house.LiveUntil([&] { return player.currentOrder == EOrderActions::OA_ClothingPreparty; }, 10));
        player.CancelCurrentAction();  // the star goes without changing clothes
        REQUIRE(house.LiveUntil([&] { return player.currentStateEnum == EPlayerStates::PS_ExitHouse; }, 60));
        if (isEngagementOver)
            partner.Relation = int(EFriendRelation::Friend);
        else
            house.engine().eventController->CallOff();
        CHECK(house.LiveUntil([&] { return player.currentStateEnum == EPlayerStates::PS_Idle; }, 60));
        CHECK(player.GetObject().IsActive());
        CHECK(!player.IsOrderEnqueued(EOrderActions::OA_GoParty));
        CHECK_FALSE(HouseRules::HasPlans());
    }
}

TEST_CASE("an event pays for the outfit once, and for talks until its goals are reached") {
    LivingHouse house(ChannelType::Gaming);
    EventController& score = *house.engine().eventController;
    // The fair brings up to 4000 experience: 10 % for the outfit, 30 % for relations, 60 % for promotion.
    DAO::Event& fair = Fair(5, true);
    for (int scene = 0; scene < 2; ++scene) {
        score.SetEvent(fair, *house.engine().vidstar->data);
        score.AddDresscodeScore();
    }
    CHECK(score.GetOuting().experience == 400);
    score.AddRelationAction(EFriendActions::Hug);
    score.AddRelationAction(EFriendActions::Kiss);
    CHECK(score.GetOuting().experience == 1000);
    for (int talk = 0; talk < 3; ++talk) score.AddPromotionScore(ETalkSubject::Channel);
    CHECK(score.GetOuting().experience == doctest::Approx(3400).epsilon(.001));
}

TEST_CASE("the summary of an event names who came along, who was met, and above all who came closer") {
    LivingHouse house(ChannelType::Gaming, 5, {"good_friends=4"});
    EventController& score = *house.engine().eventController;
    const FriendData::Friends friends = FriendData::FindFriends(EFriendRelation::Friend);
    DAO::Friend_data &partner = *friends[0], &closer = *friends[1], &along = *friends[2],
                     &atHome = *friends[3], &met = *FriendData::FindFriends(EFriendRelation::Unknown)[0];
    atHome.Relation = int(EFriendRelation::Colaborator);
    DAO::Event& fair = Fair(5, true);
    fair.Friends_ids = std::to_string(along.Vidstar) + "_X_X";
    closer.Level = 20;
    score.SetEvent(fair, *house.engine().vidstar->data);
    partner.Relation = int(EFriendRelation::More_than_friends);
    closer.Level = 45;
    atHome.Level += 10;  // the fans liked this teammate's videos
    score.AddNewFriend(met.Vidstar);
    std::vector<std::int64_t> named;
    for (const EventController::Company& one : score.GetCompany()) named.push_back(one.vidstar);
    CHECK(named.size() == 4);
    CHECK(named[0] == partner.Vidstar);
    CHECK(named[1] == closer.Vidstar);
    CHECK(score.GetCompany()[1].closer == 25);
}

TEST_CASE("the summary of the player's own show names the band or the cooks, and nobody else") {
    const struct {
        ChannelType channel;
        std::vector<std::string> settings;
    } shows[] = {
        {ChannelType::Music, {"house=2", "level=12", "team=1", "instrument=5", "song=4", "concert=1"}},
        {ChannelType::Cocina, {"house=2", "level=12", "team=1", "restaurant=0", "teammate=1"}}};
    for (const auto& show : shows) {
        CAPTURE(platform::NameOf(show.channel));
        LivingHouse house(show.channel, 5, show.settings);
        const std::int64_t me = house.engine().vidstar->GetID();
        std::int64_t teammate = me;
        for (const auto& one : house.engine().collaborators->collaborators)
            if (one->GetID() != me) teammate = one->GetID();
        REQUIRE(teammate != me);
        DAO::Event& evening = *house.engine().events->GetNextEvent();
        if (show.channel == ChannelType::Music)
            ConcertDAO::UpdateConcertData(*ConcertDAO::GetConcertData(evening), ConcertDAO::Ids{me, teammate},
                                          ConcertDAO::Ids{}, nullptr);
        EventController& score = *house.engine().eventController;
        score.SetEvent(evening, *house.engine().vidstar->data);
        std::vector<std::int64_t> named;
        for (const EventController::Company& one : score.GetCompany()) named.push_back(one.vidstar);
        CHECK(named == std::vector{teammate});
    }
}

TEST_CASE("an event that was left halfway still lies ahead, until the player has had enough of it") {
    LivingHouse house(ChannelType::Gaming);
    const std::int64_t id = Fair(house.engine().current_day, true).Id;
    house.engine().eventController->SetEvent(*EventDAO::GetEvent(id), *house.engine().vidstar->data);
    Place::MarkAttended(*EventDAO::GetEvent(id));
    house.GoOnFrom(house.Save());

    DAO::Agenda entry;
    entry.Type = int(AgendaDAORowType::evento);
    entry.Extra_data = std::to_string(id);
    CHECK(AgendaLook::Of(entry).secondLine == "You are going");
    CHECK(ObjectiveEvening::Booked(EObjetivo::Casa1Congreso));
    house.engine().eventController->GiveUp(*EventDAO::GetEvent(id));
    CHECK(AgendaLook::Of(entry).secondLine == "You were there");
    CHECK_FALSE(ObjectiveEvening::Booked(EObjetivo::Casa1Congreso));
}

TEST_CASE("an event without a ticket holds up what the agenda reminds of after it, until it is called off") {
    LivingHouse house(ChannelType::Gaming);
    AgendaDAO& agenda = *house.engine().agendaDAO;
    const float today = house.engine().current_day;
    DAO::Event& fair = Fair(today + 1, false);
    agenda.InsertNewRow(fair.Day, int(today), fair.Name, AgendaDAORowType::evento, std::to_string(fair.Id));
    agenda.InsertNewRow(today + 1.5f, int(today), "Exam", AgendaDAORowType::exam, "7");
    const auto waiting = [&] {
        agenda.HourlyUpdate();
        return std::ranges::count_if(agenda.agendasDAO,
                                     [&](const DAO::Agenda* entry) { return entry->Day < today + 2; });
    };
    CHECK(waiting() == 2);
    house.engine().events->PlayerCancelledEvent(fair.Id);
    CHECK(waiting() == 0);
}

TEST_CASE("the countdown to an exam is there again after loading") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1", "hour=10"});
    house.engine().agendaDAO->InsertNewRow(house.engine().current_day + 1.5f, 0, "", AgendaDAORowType::exam,
                                           "");
    const auto isTold = [] { return Ui::IsTold(News::EType::AGENDA); };
    REQUIRE(house.LiveUntil(isTold, 60));
    house.GoOnFrom(house.Save());
    CHECK(house.LiveUntil(isTold, 60));
}

TEST_CASE("nobody is reminded of an exam at a school that the player has left") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    Engine& engine = house.engine();
    engine.agendaDAO->InsertNewRow(engine.current_day + 1, 0, "Exam", AgendaDAORowType::exam, "7");
    engine.agendaDAO->HourlyUpdate();
    house.LiveSeconds(2);
    REQUIRE(Ui::IsTold(News::EType::AGENDA));
    engine.current_house = 1;
    house.LiveSeconds(2);
    CHECK_FALSE(Ui::IsTold(News::EType::AGENDA));
}

TEST_CASE("ten parcels that have come don't hide the evening") {
    LivingHouse house(ChannelType::Gaming);
    Engine& engine = house.engine();
    const float now = engine.current_day;
    for (int parcel = 1; parcel <= 10; ++parcel)
        engine.agendaDAO->InsertNewRow(now + .01f * float(parcel), int(now), "agenda_delivery",
                                       AgendaDAORowType::delivery, "game_" + std::to_string(parcel));
    const DAO::Event& fair = Fair(now + .5f, true);
    engine.agendaDAO->InsertNewRow(fair.Day, int(now), fair.Name, AgendaDAORowType::evento,
                                   std::to_string(fair.Id));
    const auto isListed = [&] {
        return std::ranges::any_of(engine.agendaDAO->GetNextTen(engine.current_day),
                                   [&](const DAO::Agenda* row) { return row->Day == fair.Day; });
    };
    CHECK_FALSE(isListed());
    engine.current_day = now + .2f;
    CHECK(isListed());
}

TEST_CASE("what comes next isn't the parcel of yesterday") {
    LivingHouse house(ChannelType::Gaming);
    Engine& engine = house.engine();
    const float tonight = std::floor(engine.current_day) + .9f;
    engine.agendaDAO->InsertNewRow(tonight, 0, "agenda_delivery", AgendaDAORowType::delivery, "game_1");
    CHECK(engine.agendaDAO->GetNext()->Day == tonight);
    engine.current_day = tonight + .2f;
    CHECK(engine.agendaDAO->GetNext()->Day > engine.current_day);  // the exam comes next
}

TEST_CASE("the evening that the player left halfway is what comes next, since it begins again") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14", "quiet=1"});
    Engine& engine = house.engine();
    DAO::Event& fair = Fair(engine.current_day + .01f, true);
    engine.agendaDAO->InsertNewRow(fair.Day, int(engine.current_day), fair.Name, AgendaDAORowType::evento,
                                   std::to_string(fair.Id));
    engine.current_day = fair.Day;
    engine.eventController->SetEvent(fair, *engine.vidstar->data);
    Place::MarkAttended(fair);

    house.GoOnFrom(house.Save());
    const auto next = house.engine().agendaDAO->GetNext();
    REQUIRE(next);
    CHECK(AgendaDAO::EventIdOf(*next) == fair.Id);
    const auto left = house.engine().eventController->LeftHalfway();
    REQUIRE(left);
    house.engine().eventController->GiveUp(*left);
    CHECK_FALSE(house.engine().agendaDAO->GetNext());
}

TEST_CASE("the agenda says what a company sends") {
    const std::pair<ChannelType, bool (*)(std::int64_t)> presents[] = {
        {ChannelType::Gaming, GamingGameLibraryDAO::SendCompanyPresent},
        {ChannelType::Music, MusicLibraryDAO::SendCompanyPresent},
        {ChannelType::Cocina, CocinaLibraryDAO::sendCompanyPresentReceta},
        {ChannelType::Moda, ModaLibraryDAO::sendCompanyPresentModaSet}};
    for (const auto& [type, send] : presents) {
        NewGame newGame(type);
        newGame.engine().vidstar->mainLevel = 1;
        REQUIRE(send(CompanyDAO::Companies().front()->Id));
        const std::string entry = AgendaLook::Of(*DAO::DAOExcel::Agenda->FillData().back()).message;
        CHECK_MESSAGE(entry.ends_with(" arrives"), entry);
    }
}

TEST_CASE("a console's launch is offered a week before, and settled by whether the player was there") {
    for (const bool attends : {true, false}) {
        CAPTURE(attends);
        LivingHouse house(ChannelType::Gaming);
        Engine& engine = house.engine();
        const auto console = GamingPlatformDAO::GetNextPlatformPresentation();
        engine.current_day = console->Anounce_date - 6.99f;
        auto* offer = dynamic_cast<StoryEventConsolePresentation*>(engine.storyFactory->createStory(
            *StoryDAO::GetStoryData(EStoryType::EventConsolePresentation), -1, nullptr, false));
        REQUIRE((offer && offer->platform));
        CHECK(offer->data->Creation_date == engine.current_day);  // the goal's bar begins there
        offer->AcceptStory();
        CHECK(int(offer->evt->Day) == int(console->Anounce_date));
        const DAO::Agenda* const party = OnAgenda(offer->evt->Day, *console);
        REQUIRE(party);
        CHECK_FALSE(GamingPlatformDAO::GetPlatformById(platform::ToWhole(party->Extra_data).value_or(0)));
        GamingGameLibraryDAO::UpdateConsoles(console->Anounce_date, int(console->Anounce_date),
                                             Engine::savegame);
        const DAO::Agenda* const sale = OnAgenda(console->Launch_date, *console);
        REQUIRE(sale);
        CHECK(platform::ToWhole(sale->Extra_data) == std::int64_t(console->Id));

        engine.current_day = offer->evt->Day + 3.4f;
        CHECK(!offer->CheckCompleteStory(Story::StoryEvent::HourlyUpdate, nullptr));
        offer->evt->Assisted = attends;
        engine.current_day += .2f;
        engine.events->SyncEvents();  // takes what is too late out of the calendar
        const float before = engine.vidstar->GetCurrentMainExp();
        CHECK(offer->CheckCompleteStory(Story::StoryEvent::HourlyUpdate, nullptr));
        CHECK(offer->IsSuccess() == attends);
        CHECK((engine.vidstar->GetCurrentMainExp() > before) == attends);  // paid before the thanks are read
        CHECK(offer->data->Complete == 1);
    }
}

TEST_CASE("an accepted launch has its hour and a notice beforehand, like any other evening") {
    for (const EStoryType kind : {EStoryType::EventPresentation, EStoryType::EventConsolePresentation}) {
        CAPTURE(platform::NameOf(kind));
        LivingHouse house(ChannelType::Gaming);
        Engine& engine = house.engine();
        engine.current_day = GamingPlatformDAO::GetNextPlatformPresentation()->Anounce_date - 6.99f;
        auto& offer = dynamic_cast<EventOffer&>(
            *engine.storyFactory->createStory(*StoryDAO::GetStoryData(kind), -1, nullptr, false));
        offer.AcceptStory();
        const auto isAboutIt = [&](const DAO::Agenda* row) {
            return engine.agendaDAO->EventOf(*row) == offer.evt;
        };
        const auto rows = engine.agendaDAO->GetNextTen(engine.current_day);
        REQUIRE(std::ranges::count_if(rows, isAboutIt) == 1);
        const AgendaLook look = AgendaLook::Of(**std::ranges::find_if(rows, isAboutIt));
        CHECK(look.secondLine == "You are going");
        CHECK(look.hour == Clock::Text(Clock::Minutes(offer.evt->Day)));
        engine.current_day = offer.evt->Day - 1;
        engine.agendaDAO->HourlyUpdate();
        CHECK(Ui::IsTold(News::EType::AGENDA));
    }
}

TEST_CASE("a mark has half as many stars, and an exact half goes to the even number") {
    LivingHouse house(ChannelType::Gaming);
    DAO::Exam& exam = *ExamDAO::nextExam;
    exam.Finalized = 1;
    DAO::Agenda entry;
    entry.Type = int(AgendaDAORowType::exam);
    entry.Extra_data = std::to_string(exam.Id);
    for (const auto& [mark, stars] : {std::pair{1, 0}, {3, 2}, {5, 2}, {6, 3}, {7, 4}, {9, 4}, {10, 5}}) {
        exam.Mark = float(mark);
        CHECK(AgendaLook::Of(entry).stars == stars);
    }
}
