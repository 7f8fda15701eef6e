// What a script can ask for on a music channel.
//     instrument=5   the player owns this row of Instrument_data; may be given several times
//     skill=20       the player's skill on every instrument
//     song=3         the player owns one more song, with a score from rock_1 (0) to reggae_3 (32)
//     musical=1      every talent that unlocks a kind of video, an instrument or a place in the band
//     green_screen=0 the player owns this green screen, from 0 to 2
//     concert=1      the player's own, now, in hall 0 to 2, with the newest song and a whole band
//     filmed=1       that concert is recorded
//     to_beat=5000   the points that the player has to beat there
//     listens=1      a concert of other people, now, in this hall
//     plays=0.02     the computer plays the concert, so many seconds late; below 0: nobody plays
//     plays_with=1   with keys (0), mouse (1), gamepad buttons (2), gamepad stick (3) or a finger (4)
#include "data/DAOExcel.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Technology_owned.h"
#include "data/tables/Vidstar_skill.h"
#include "platform/core/Text.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/ConcertPlan.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/OwnEvening.h"
#include "simulation/vidstar/TalentTree.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarSkillDAO.h"
#include "tools/scenes/PreparedGame.h"
#include "tools/scenes/StandInMusician.h"

using PreparedGame::Setting;

namespace {

DAO::Concert_data& NewestConcert() {
    return *DAO::DAOExcel::Concert_data->FillData().back();
}

DAO::Event& BookNow(Engine& engine, double hall) {
    ConcertPlan plan{.name = "Loud Evening",
                     .hall = std::size_t(hall),
                     .song = MusicLibraryDAO::GetOwnedSongs(0, 1, -1).at(0),
                     .day = OwnEvening::FreeDay(1),
                     .ticketPrice = 12,
                     .players = {engine.vidstar->GetID()}};
    const auto owned = InstrumentDAO::GetPhysicalOwnedInstruments();
    for (auto one = owned.rbegin(); one != owned.rend(); ++one) plan.instruments.push_back((*one)->Id);
    engine.AddMoney(plan.Cost());
    plan.Book();
    NewestConcert().Min_players = ConcertDAO::concertMaxMembers.at(plan.hall);
    DAO::Event& event = *ConcertDAO::GetEvent(NewestConcert());
    event.Day = engine.current_day + .02f;
    engine.events->SyncEvents();
    return event;
}

const Setting instrumentOwned("instrument", [](Engine&, double id) {
    InstrumentDAO::PurchaseInstrument(*InstrumentDAO::GetInstrument(std::int64_t(id)));
    InstrumentDAO::SetInstrumentCompleted(std::int64_t(id));
});
const Setting instrumentSkill("skill", [](Engine& engine, double amount) {
    for (DAO::Vidstar_skill* skill : VidstarSkillDAO::getAllVidstarSkills(engine.vidstar->GetID()))
        skill->Skill_amount = float(amount);
});
const Setting songOwned("song", [](Engine& engine, double score) {
    const auto genre = MusicLibraryDAO::Generes().at(std::size_t(score) / 3);
    DAO::Music_song& song = *MusicLibraryDAO::GenerateNewRandomSong(engine.current_day, {genre}, 7, -1);
    song.Core_data =
        platform::Join(platform::Lower(platform::NameOf(MusicLibraryDAO::MusicSongGenre(song.Id_genre))), "_",
                       int(score) % 3 + 1);
    MusicSongsOwnedDAO::AddPurchasedSong(song.Id, PuchaseState::Purchased);
});
const Setting musical("musical", [](Engine& engine, double) {
    using enum TalentTree::TalentType;
    for (const auto talent :
         {OriginalSong, MusicLesson, VideoClip, Dueto, ConcertLive, RockBand, Classico, Modernillo})
        engine.talentController->rankUp(int(talent), true);
});
const Setting greenScreen("green_screen", [](Engine&, double level) {
    for (const DAO::Technology_item* item : DAO::DAOExcel::Technology_item->fill()) {
        if (item->Model != int(TechnologyDAO::TYPE::CROMA) || item->Model_level != int(level)) continue;
        DAO::Technology_owned& owned = *DAO::DAOExcel::Technology_owned->New();
        owned.Id_technology = item->Id;
        owned.Id_savegame = Engine::GetSavegame();
        owned.Active = 1;
        owned.Purchasestate = int(PuchaseState::Purchased);
        owned.Save();
    }
});
const Setting ownConcert("concert", [](Engine& engine, double hall) { BookNow(engine, hall); });
const Setting filmed("filmed", [](Engine&, double) { NewestConcert().Recorded = 1; });
const Setting toBeat("to_beat",
                     [](Engine&, double points) { NewestConcert().Score_to_beat = std::int64_t(points); });
const Setting listens("listens", [](Engine& engine, double hall) {
    BookNow(engine, hall).Is_game = 0;
    NewestConcert().Players = "x_x_x_x_x";
    NewestConcert().Id_organizer = 0;
});
const Setting plays("plays", [](Engine&, double late) { StandInMusician::Hire(float(late)); });
const Setting playsWith("plays_with", [](Engine&, double device) {
    StandInMusician::Hand(StandInMusician::Device(int(device)));
});

}  // namespace
