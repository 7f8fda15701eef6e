// What a script can ask for to go out. Give `good_friends` before the others.
//     good_friends=3  the player has so many more good friends
//     invited=10      an invitation to this row of Event_data, at its usual hour; the player still has to pay
//     event=10        the same event, paid for, now, with the good friends
//     launch=1        a launch party now, of a console (0), a game (1), a phone (2) or nothing (3)
//     studio=1        a visit to the photo studio now, by its row of Moda_event_data
//     asked_out=1     a friend comes to the door and invites the player for the evening
//     launch_offer=1  a company invites the player to the launch of a game; 2: the network does
//     no_waiting=1    all booked events take place at once
//     engaged=1       the player is engaged to the first friend, and the wedding is now
//     good_gamer=1    arcade games are played by the computer, and well
//     stall=1         somebody sells things at every party
#include <cmath>

#include "data/DAOExcel.h"
#include "data/OfThisGame.h"
#include "data/tables/Channel.h"
#include "data/tables/Event.h"
#include "data/tables/EventQueries.h"
#include "data/tables/Event_data.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Moda_event_data.h"
#include "data/tables/Story_data.h"
#include "data/tables/Technology_item.h"
#include "platform/scene/World.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/vidstar/VidstarController.h"
#include "tools/scenes/PreparedGame.h"
#include "tools/scenes/StandInGamer.h"
#include "world/places/BlackMarket.h"

using PreparedGame::Setting;

namespace {

DAO::OfThisGame<bool> isImpatient;

FriendData::Friends GoodFriends() {
    return FriendData::FindFriends(EFriendRelation::Friend);
}

DAO::Event& Offer(Engine& engine, double row, float inDays) {
    const DAO::Event_data& kind = *EventDAO::GetEventData(std::int64_t(row));
    DAO::Event& event =
        *EventDAO::CreateEvent(kind, engine.current_day + inDays, EventDAO::DrawName(kind), -1);
    engine.events->AddIncomingEvent(&event);
    return event;
}

void GoNow(Engine& engine, DAO::Event& event) {
    int place = 0;
    for (const DAO::Friend_data* row : GoodFriends()) DAO::Invite(event, place++, row->Vidstar);
    event.Day = engine.current_day + .02f;
    event.Payed = 1;
    engine.events->AddIncomingEvent(&event);
}

std::int64_t SomethingToLaunch(int what) {
    const auto console =
        GamingPlatformDAO::GetPlatformById(int(GamingPlatformDAO::GamingPlatform::ConsoleB1G3));
    if (what == 0) return console->Id;
    if (what == 1) return GamingGameLibraryDAO::GenerateGameFor(*console)->Id;
    for (const DAO::Technology_item* item : DAO::DAOExcel::Technology_item->fill())
        if (what == 2 && item->Model == int(TechnologyDAO::TYPE::MOBILE) && item->Model_level == 1)
            return item->Id;
    return 0;
}

void BringForwardWhatIsBooked(Engine& engine) {
    for (DAO::Event* event : EventDAO::GetNoAssistedIncomingEvents())
        if (event->Payed == 1) {
            event->Day = std::min(event->Day, engine.current_day + .02f);
            engine.events->AddIncomingEvent(event);
        }
}

platform::Routine KeepBringingForward() {
    for (;;) {
        BringForwardWhatIsBooked(*Engine::Get());
        co_await platform::NextFrame();
    }
}

void HurryUp(Game& game) {
    game.StartRoutine(KeepBringingForward());
}

const Setting friends("good_friends", [](Engine&, double count) {
    FriendData::CreateRandomRelations(int(count), EFriendRelation::Friend);
});
float UntilItsHour(const Engine& engine, double row) {
    constexpr float toGetReady = .15f;
    const auto hour = float(EventDAO::GetEventData(std::int64_t(row))->Hour);
    const float left = hour / 24 - std::fmod(engine.current_day, 1.f);
    return left < toGetReady ? left + 1 : left;
}

const Setting invited("invited", [](Engine& engine, double row) {
    const DAO::Event& event = Offer(engine, row, UntilItsHour(engine, row));
    engine.agendaDAO->InsertNewRow(event.Day, int(engine.current_day), event.Name, AgendaDAORowType::evento,
                                   std::to_string(event.Id));
});
const Setting event("event", [](Engine& engine, double row) { GoNow(engine, Offer(engine, row, 0)); });
const Setting launch("launch", [](Engine& engine, double what) {
    GoNow(engine, *EventDAO::CreatePresentation(SomethingToLaunch(int(what)), 0, int(what), 0));
});
const Setting studio("studio", [](Engine& engine, double occasion) {
    DAO::Event& day = *EventDAO::CreateModaStudio(EventDAO::EType::ModaStudio, 0, 0, std::int64_t(occasion));
    const auto row = DAO::DAOExcel::Moda_event_data->getByid(day.Param1);
    day.Name = LocaleManager::getLiteral(row->Key, "brand_name", "Maison Pocket");
    GoNow(engine, day);
});
const Setting asked("asked_out", [](Engine&, double) {
    PreparedGame::OnceTheHouseIsReady([](Game&) {
        Engine::Get()->storyFactory->createStory(*StoryDAO::GetStoryData(EStoryType::EventCinemaParty), -1,
                                                 nullptr, false);
    });
});
const Setting launchOffer("launch_offer", [](Engine&, double from) {
    PreparedGame::OnceTheHouseIsReady([from](Game& game) {
        if (from == 2)
            NetworkDAO::InternalJoinNetwork(ChannelDAO::getChannel()->Id, game.engine->vidstar->GetID(), 5);
        game.engine->storyFactory->createStory(*StoryDAO::GetStoryData(EStoryType::EventPresentation), -1,
                                               nullptr, false);
    });
});
const Setting noWaiting("no_waiting", [](Engine&, double) {
    *isImpatient = true;
    static const platform::Subscription follows =
        platform::World::Get().sceneLoaded.Subscribe([](const std::string&) {
            if (*isImpatient && Game::instance) PreparedGame::OnceTheHouseIsReady(HurryUp);
        });
    PreparedGame::OnceTheHouseIsReady(HurryUp);
});
const Setting engaged("engaged", [](Engine& engine, double) {
    DAO::Friend_data& partner = *GoodFriends().at(0);
    partner.Relation = int(EFriendRelation::Engaged);
    const auto wedding = EventDAO::AddWeddingEvent(partner.Vidstar);
    wedding->Day = engine.current_day + .02f;
    engine.events->AddIncomingEvent(wedding);
});
const Setting gamer("good_gamer", [](Engine&, double) { StandInGamer::Hire(); });
const Setting stall("stall", [](Engine&, double) { *BlackMarket::isEveryNight = true; });

}  // namespace
