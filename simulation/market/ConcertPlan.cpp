#include "simulation/market/ConcertPlan.h"

#include "data/DAOExcel.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Game_balance_narrativa.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Vidstar.h"
#include "minigames/concert/AudioCore2.h"
#include "platform/core/Text.h"
#include "services/interface/Tutorial.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/NarrativaMusic.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/OwnEvening.h"
#include "simulation/video/makers/VideoRules.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

using DAO::DAOExcel;
using Step = NarrativaMusic::EPaso;

static bool IsDone(Step step) {
    return Engine::Get()->narrativa->IsPasoCompleted(std::int64_t(step));
}

std::size_t ConcertPlan::LargestHall() {
    const int passed = VidstarDAO::GetReverseRanking(*Engine::Get()->vidstar->data);
    if (passed <= DAOExcel::Game_balance->music_concert_unlock_2->Value) return 0;
    return passed <= DAOExcel::Game_balance->music_concert_unlock_3->Value ? 1 : 2;
}

bool ConcertPlan::IsFinalConcert() {
    constexpr int moonHouse = 5;
    return Engine::Get()->current_house == moonHouse && !IsDone(Step::Casa6_ConciertoEspacial);
}

bool ConcertPlan::MayPlay(std::size_t place) {
    using VideoRules::Talent;
    return place == 0 || VideoRules::HasTalent(Talent::RockBand) ||
           (place == 1 && VideoRules::HasTalent(Talent::Dueto));
}

bool ConcertPlan::IsFree() {
    return Tutorial::IsRunning(PostTutorial::CrearConcierto);
}

DAO::Music_song* ConcertPlan::BestSong() {
    const auto songs = MusicLibraryDAO::GetOwnedSongs(0, -1, -1);
    const auto best = std::ranges::max_element(songs, {}, &DAO::Music_song::Rating);
    return best == songs.end() ? nullptr : *best;
}

std::optional<ConcertPlan> ConcertPlan::ByHabit() {
    DAO::Music_song* const song = BestSong();
    const auto instruments = InstrumentDAO::GetPhysicalOwnedInstruments(PuchaseState::Purchased);
    if (!song || instruments.empty()) return std::nullopt;
    const auto favourite = std::ranges::find(instruments, InstrumentDAO::getFavouriteInstrumentFamily(),
                                             [](const auto* one) { return int(one->Instrument_family); });
    ConcertPlan plan;
    plan.song = song;
    plan.players = {Engine::Get()->vidstar->GetID()};
    plan.instruments = {
        std::int64_t((favourite != instruments.end() ? *favourite : instruments.front())->Id)};
    return plan;
}

float ConcertPlan::Cost() const {
    return IsFree() ? 0 : ConcertDAO::GetHallCost(hall, isRecorded);
}

bool ConcertPlan::Book() const {
    Engine& engine = *Engine::Get();
    const float cost = Cost();
    if (!CanPay(cost)) return false;
    if (cost > 0) engine.PayConcertCreation(cost);

    DAO::Event& event = *DAOExcel::Event->New();
    event.Id_event = ConcertDAO::firstHallEvent + std::int64_t(hall);
    event.Day = EventDAO::AtItsHour(EventDAO::GetType(event), float(day));
    event.Name = name;
    event.Id_savegame = Engine::GetSavegame();
    event.Cost = std::int64_t(ticketPrice);
    event.Friends_ids = "10_x_x";
    event.Payed = event.Is_game = 1;
    event.Param1 = ConcertDAO::OrganizeConcert(1, song->Id, AudioCore2::CheckDificultad(*song), isRecorded);
    event.Save();

    DAO::Concert_data& concert = *ConcertDAO::GetConcertData(event);
    if (IsFinalConcert() && IsDone(Step::Casa6_GrupoCompleto))
        concert.Score_to_beat = DAOExcel::Game_balance_narrativa->Casa6_ConciertoScoreToBeat->Value;
    if (IsFree()) concert.Anticipated_price = ConcertDAO::hallWasFree;
    ConcertDAO::UpdateConcertData(concert, players, instruments, song);
    OwnEvening::NoteInAgenda(event, ConcertDAO::DayOfNext(engine.current_day), "_nuevo_concierto_disponible",
                             "Noconcierto");
    engine.events->SyncEvents();
    return true;
}

void ConcertPlan::Complete(DAO::Concert_data& offered) const {
    DAO::Event& event = *ConcertDAO::GetEvent(offered);
    event.Payed = event.Read = 1;
    event.Save();
    Engine::Get()->events->SyncEvents();
    offered.Difficulty = AudioCore2::CheckDificultad(*song);
    ConcertDAO::UpdateConcertData(offered, players, instruments, song);
}
