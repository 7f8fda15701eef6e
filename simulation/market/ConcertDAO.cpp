// Stores concerts, their bands and songs. ConcertTakings.cpp works out what they earn.
#include "simulation/market/ConcertDAO.h"

#include <algorithm>
#include <cmath>

#include "data/DAOExcel.h"
#include "data/Slots.h"
#include "data/tables/Channel.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Tickets_price_followers.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

using DAO::Concert_data;
using DAO::DAOExcel;
using DAO::ReadSlots;

static std::string WriteSlots(const ConcertDAO::Ids& ids) {
    return DAO::WriteSlots(ids, ConcertDAO::bandPlaces);
}

DAO::Link<Concert_data> ConcertDAO::GetConcertById(std::int64_t id) {
    return DAOExcel::Concert_data->getByid(id);
}

DAO::Link<Concert_data> ConcertDAO::GetConcertData(const DAO::Event& event) {
    const auto concert = GetConcertById(event.Param1);
    if (!concert)
        platform::LogError("Event ", event.Id, " names concert ", event.Param1, ", which isn't there");
    return concert;
}

// ---- Planning a concert.

static std::optional<float> LastOrganised() {
    std::optional<float> day;
    for (const Concert_data* concert : DAOExcel::Concert_data->fill())
        if (concert->Id_organizer == ConcertDAO::byThePlayer)
            day = std::max(day.value_or(0), concert->Creation_date);
    return day;
}

float ConcertDAO::GetTimeLeftNextConcert() {
    const std::optional<float> last = LastOrganised();
    return last ? std::max(0.f, DayOfNext(*last) - Engine::Get()->current_day) : 0;
}

float ConcertDAO::DayOfNext(float plannedOn) {
    return std::ceil(plannedOn) + createConcertFrequency;  // the days count from the next midnight
}

bool ConcertDAO::CanCreateConcert() {
    return GetTimeLeftNextConcert() <= 0;
}

std::int64_t ConcertDAO::CreateConcertData(int minPlayers, std::int64_t song, int difficulty, bool recorded) {
    Concert_data* concert = DAOExcel::Concert_data->New();
    concert->Min_players = minPlayers;
    concert->Players = concert->Instruments = WriteSlots({});
    concert->Song = song;
    concert->Difficulty = difficulty;
    concert->Recorded = recorded;
    concert->Creation_date = Engine::Get()->current_day;
    concert->Save();
    return concert->Id;
}

std::int64_t ConcertDAO::OrganizeConcert(int minPlayers, std::int64_t song, int difficulty, bool recorded) {
    Concert_data& concert = *GetConcertById(CreateConcertData(minPlayers, song, difficulty, recorded));
    concert.Id_organizer = byThePlayer;
    concert.Save();
    return concert.Id;
}

static void StoreBand(Concert_data& concert, const ConcertDAO::Ids& players,
                      const ConcertDAO::Ids& instruments, const DAO::Music_song* song) {
    if (!players.empty()) concert.Players = WriteSlots(players);
    if (!instruments.empty()) concert.Instruments = WriteSlots(instruments);
    if (song) concert.Song = song->Id;
    concert.Creation_date = Engine::Get()->current_day;
    concert.Init_subscribers = ChannelDAO::getChannel()->Subscribers;
    concert.Save();
}

void ConcertDAO::UpdateConcertData(Concert_data& concert, const Players& players,
                                   const Instruments& instruments, const DAO::Music_song* song) {
    Ids playerIds, instrumentIds;
    for (const auto& player : players) playerIds.push_back(player ? player->GetID() : -1);
    for (const auto* instrument : instruments)
        instrumentIds.push_back(instrument ? std::int64_t(instrument->Id) : -1);
    StoreBand(concert, playerIds, instrumentIds, song);
}

void ConcertDAO::UpdateConcertData(Concert_data& concert, const Ids& players, const Ids& instruments,
                                   const DAO::Music_song* song) {
    concert.Min_players = std::ssize(ReadSlots(WriteSlots(players)));
    StoreBand(concert, players, instruments, song);
}

void ConcertDAO::promoteConcert(Concert_data& concert) {
    concert.Marketing_type = 1;
    concert.Save();
}

std::vector<float> ConcertDAO::GetConcertPrices() {
    std::vector<float> prices;
    for (const DAO::Tickets_price_followers* row : DAOExcel::Tickets_price_followers->fill())
        if (row->Minimum_followers == 0 && row->Price > 0) prices.push_back(float(row->Price));
    std::ranges::sort(prices);
    return prices;
}

// ---- The band. People and instruments that don't exist any more are left out.

ConcertDAO::Players ConcertDAO::GetConcertPlayers(const Concert_data& concert, bool mine) {
    Ids ids = ReadSlots(concert.Players);
    const std::int64_t own = Engine::Get()->vidstar->GetID();
    if (mine && std::ranges::find(ids, own) == ids.end()) ids.insert(ids.begin(), own);
    Players players;
    for (const std::int64_t id : ids)
        if (const auto player = VidstarDAO::GetVidstarController(id)) players.push_back(player);
    return players;
}

ConcertDAO::Instruments ConcertDAO::GetConcertInstruments(const Concert_data& concert) {
    Instruments instruments;
    for (const std::int64_t id : ReadSlots(concert.Instruments))
        if (const auto instrument = InstrumentDAO::GetInstrument(id)) instruments.push_back(instrument);
    return instruments;
}

DAO::Link<DAO::Music_song> ConcertDAO::GetConcertSong(const Concert_data& concert) {
    return concert.Song < 1 ? nullptr : MusicLibraryDAO::GetSongForID(concert.Song);
}
