// What the buttons of the developers' menu do to send the player out of the house at once.
#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Music_song.h"
#include "minigames/restaurant/DesafioCocina.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/scene/World.h"
#include "services/startup/Loader.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/people/FriendData.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/shops/fashion/ModaCatwalkDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/vidstar/VidstarController.h"
#include "tools/debug/OnScreenLog.h"
#include "tools/debug/UIDebugMenu.h"
#include "world/places/Actes.h"

using namespace platform;
using EType = EventDAO::EType;

namespace {

// Ids of rows in the table Event_data.
constexpr std::int64_t disco = 1, cinema = 4, launch = 5, studio = 24, show = 32;

// Makes a row of the table Event for today in the running save, with no cost and marked as paid.
// The row isn't saved here: the concerts, the restaurant and the catwalk do that themselves once
// they have filled in Param1. Name and guests may stay empty.
DAO::Event& EventNow(std::int64_t row, std::string name = {}, std::string guests = {}) {
    DAO::Event& event = *DAO::DAOExcel::Event->New();
    event.Cost = 0;
    event.Id_savegame = Engine::savegame;
    event.Day = Engine::Get()->current_day;
    event.Payed = 1;
    event.Id_event = row;
    event.Name = std::move(name);
    event.Friends_ids = std::move(guests);
    return event;
}

void Go(DAO::Event& event) {
    Engine::Get()->events->letsParty(event);
}

// Takes the first of all known friends along. The guest list is text: a friend whose Vidstar is 7
// gives "7_x". With no friends there is no first one to read, so the check comes before front().
void GoWithFirstFriend(std::int64_t row, std::string name) {
    const auto& known = FriendData::GetAll();
    if (known.empty()) return OnScreenLog::Add("Nobody is there to come along.");
    Go(EventNow(row, std::move(name), Join(known.front()->Vidstar, "_x")));
}

}  // namespace

// ---- Evenings for every kind of channel

void UIDebugMenu::OnCine() {
    GoWithFirstFriend(cinema, "Cine");
}
void UIDebugMenu::OnDisco() {
    GoWithFirstFriend(disco, "disco");
}
void UIDebugMenu::OnModaStudio() {
    GoWithFirstFriend(studio, "moda studio");
}

// Books a cinema event instead of going at once. On day 7.6 the event falls on floor(9.6) = 9, and
// the agenda row gets int(6.6) = 6 as its second number. The row carries the event's id as text,
// so the event has to be created first.
void UIDebugMenu::OnEvento() {
    Engine& engine = *Engine::Get();
    const auto event = engine.storyFactory->CreateReferenceEvent(
        EType::Cine, std::floor(engine.current_day + 2), "X_X_X", 0, false, 0);
    engine.agendaDAO->InsertNewRow(event->Day, int(engine.current_day - 1), "Cinecito",
                                   AgendaDAORowType::evento, std::to_string(event->Id));
}

void UIDebugMenu::OnAgendaCine() {
    Events& events = *Engine::Get()->events;
    // On day 10 this gives a day from 13 to 16, so nothing starts at once. A false result from
    // createEventInBD brings the message.
    const float day = Engine::Get()->current_day + Random::Shared().Range(3.f, 6.f);
    if (!events.createEventInBD(*events.getRandomCinemaEvent(), day, -1))
        OnScreenLog::Add("The player can't go to the cinema yet.");
}

void UIDebugMenu::OnBarco() {
    Engine::Get()->events->CreateBarcoEvent(10, Engine::Get()->current_day);
}

void UIDebugMenu::OnActes() {
    Actes::consoleToPresent = 20;
    DAO::Event& event = EventNow(launch);
    event.Is_game = 0;
    event.Param1 = Actes::consoleToPresent;
    // On a gaming channel Param1 carries the id of a game not yet owned in place of the console's
    // number; consoleToPresent stays at 20 either way.
    if (Engine::GetChannelType() == ChannelType::Gaming)
        event.Param1 = GamingGameLibraryDAO::GetNotOwnedGames().at(0)->Id;
    Go(event);
}

// ---- Evenings for one kind of channel

void UIDebugMenu::OnFeria(int id) {
    // The number after the button's name is itself the id of the row in Event_data.
    if (Engine::GetChannelType() == ChannelType::Gaming) Go(EventNow(id));
}

void UIDebugMenu::OnConcierto(int id) {
    if (Engine::GetChannelType() != ChannelType::Music) return;
    DAO::Event& event = EventNow(id, "Pepino Concierto", "10_x_x");
    // Creating the concert yields the id that Param1 keeps, and GetConcertById needs that id to
    // reach the concert again and fill in the rest.
    event.Param1 = ConcertDAO::CreateConcertData(2, 1, 0, false);
    ConcertDAO::UpdateConcertData(*ConcertDAO::GetConcertById(event.Param1), ConcertDAO::Ids{20, 13},
                                  ConcertDAO::Ids{}, nullptr);
    // Saved after Param1 is set, so that the stored row leads to its concert.
    event.Save();
    Go(event);
}

void UIDebugMenu::OnMyConcert(int id) {
    if (Engine::GetChannelType() != ChannelType::Music) return;
    constexpr int firstHall = int(ConcertDAO::firstHallEvent);
    DAO::Event& event = EventNow(id, "Pepino Concierto", "10_x_x");
    event.Is_game = 1;
    // The button's number is counted from the first hall: firstHall itself gives 2 and 0, the next
    // id gives 3 and 1. A random song from the library takes the place of the fixed id 1 in
    // OnConcierto.
    event.Param1 = ConcertDAO::CreateConcertData(id - firstHall + 2, MusicLibraryDAO::GetRandomSong()->Id,
                                                 id - firstHall, true);
    ConcertDAO::UpdateConcertData(
        *ConcertDAO::GetConcertById(event.Param1),
        ConcertDAO::Players{Engine::Get()->vidstar.get(), VidstarDAO::GetVidstarController(10)},
        ConcertDAO::Instruments{InstrumentDAO::GetInstrument(1), InstrumentDAO::GetInstrument(10)}, nullptr);
    event.Save();
    Go(event);
}

void UIDebugMenu::OnRestaurante(int idRest) {
    if (Engine::GetChannelType() != ChannelType::Cocina) return;
    DAO::Event& event = EventNow(idRest);
    event.Day += 4;
    // OrganizeDesafio returns the id under which the contest is read back, filled in and tied to
    // the event through Param1.
    const std::int64_t id = DesafioDAO::OrganizeDesafio(0, true);
    LogInfo("ID = ", id);
    const auto evening = DesafioDAO::GetDesafioById(id);
    LogInfo("ID DESFIO = ", evening->Id);
    DesafioDAO::UpdateDesafioData(*evening, {2, -1, -1}, {3, 5, 4}, true, 0);
    // A static member, set before Go so that it already holds when the evening starts.
    DesafioCocina::m_isThereRival = true;
    event.Param1 = id;
    event.Save();
    Go(event);
}

void UIDebugMenu::OnEndDesafioCocina() {
    // Nothing happens outside the restaurant, or when no DesafioCocina is found in the scene.
    if (!Loader::Here().isRestaurant) return;
    if (auto* const evening = World::Get().FindComponent<DesafioCocina>()) evening->Debug_EndDesafio();
}

void UIDebugMenu::OnGotoPasarela(int id) {
    using Difficulty = ModaCatwalkDAO::EDifficulty;
    struct Show {
        std::string_view name;
        std::int64_t brand;
        int models;
        Difficulty difficulty;
    };
    // Ids 2 and 3 have a show of their own, and any other id falls to the first: 3 gives brand 6,
    // four models and HARD, while 1 gives brand 1, two models and EASY.
    const Show chosen = id == 2   ? Show{"moda_show_02", 3, 4, Difficulty::NORMAL}
                        : id == 3 ? Show{"moda_show_03", 6, 4, Difficulty::HARD}
                                  : Show{"moda_show_01", 1, 2, Difficulty::EASY};
    // The id has already chosen the show, so the row is the same for all of them, unlike the
    // concerts, where the id is the row.
    DAO::Event& event = EventNow(show, "Pepino Pasarela", "10_x_x");
    event.Is_game = 0;
    event.Param1 = ModaCatwalkDAO::CreateCatwalkData(event, chosen.name, chosen.brand, true, chosen.models,
                                                     true, chosen.difficulty, 0);
    // Has to follow CreateCatwalkData, whose result is what Param1 holds; saved earlier, the row
    // would lack it.
    event.Save();
    Go(event);
}
