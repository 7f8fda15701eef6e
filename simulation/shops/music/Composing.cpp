/*
 * Rates the songs that the player writes, and carries one from idea to finished song. `Begin`
 * stores the idea, `TakeUpIdea` gives it back to the composer, and `Finish` marks it as written
 * and asks the player about it. `Keep` adds the song and its owned row, but leaves the idea in
 * place, so `DropIdea` has to be called to end the matter. The stored idea and the number under
 * `writtenKey` together tell which stage has been reached.
 */
#include "simulation/shops/music/Composing.h"

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Music_idea.h"
#include "data/tables/Music_song.h"
#include "data/tables/Music_song_owned.h"
#include "data/tables/Player_dataQueries.h"
#include "platform/core/Text.h"
#include "services/interface/Ui.h"
#include "services/online/Logros.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/Shelf.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/vidstar/FinishedWork.h"
#include "simulation/vidstar/VidstarController.h"

// Not 0 while a written song waits for the player's decision.
static constexpr std::string_view writtenKey = "song_written";

int Composing::Rate(const CreateMusicInfo& song) {
    using enum MusicLibraryDAO::MusicSongGenre;
    struct Ideal {
        MusicLibraryDAO::MusicSongGenre genero;
        int melodia, ritmo;
    };
    // What each genre likes best. A Pop song with melody 8 and rhythm 7 is 2 and 1 away from 10
    // and 6, so it gets 10 - 2 - 1 = 7. Blues with 10 and 10 would come to -1, which is raised to
    // 0.
    static constexpr Ideal tablaGeneros[] = {
        {Blues, 4, 5}, {Classic, 7, 2}, {Dance, 8, 8}, {Electronic, 7, 4}, {Hip_Hop, 5, 3}, {Jazz, 6, 5},
        {Metal, 1, 9}, {Pop, 10, 6},    {Punk, 2, 10}, {Reggae, 3, 2},     {Rock, 6, 8}};
    for (const Ideal& ideal : tablaGeneros)
        if (int(ideal.genero) == song.genre)
            return std::max(0, bestRating - std::abs(ideal.melodia - int(song.melody)) -
                                   std::abs(ideal.ritmo - int(song.rhythm)));
    // For a genre that isn't in the table, melody and rhythm don't matter.
    return 2;
}

DAO::Music_song& Composing::Keep(const CreateMusicInfo& written, const std::string& clip) {
    const DAO::Channel& channel = *ChannelDAO::getChannel();
    const float mood = float(channel.Status) / 100;
    DAO::Music_song& song = *DAO::DAOExcel::Music_song->New();
    song.Name = written.name;
    song.Id_genre = written.genre;
    song.Core_data = clip;
    song.Rating = Rate(written);
    song.Composed = 1;
    song.Launch_date = Engine::Get()->current_day;
    // No day is ever later than infinity, so the song doesn't retire.
    song.Retire_date = std::numeric_limits<float>::infinity();
    // Popularity, from 0 to 100, grows each day, and falls after `Trending_date_change` days. Songs rated 6
    // or better never fall, because their decrease isn't above 0.
    song.Trending_current = song.Trending_start =
        std::clamp(float(channel.Subscribers) / 10000 * mood, 0.f, 100.f);
    // With status 80, mood is 0.8. A song rated 7 then grows by (0.56 + 0.3) * 2 * 7 = 12.04, and
    // its change comes after 0.8 * 15 + 15 = 27 days.
    song.Trending_grow = (mood * .7f + .3f) * 2 * float(song.Rating);
    song.Trending_decrease = float(30 - 5 * song.Rating);
    song.Trending_date_change = mood * 15 + 15;
    song.Save();

    DAO::Music_song_owned& owned = *DAO::DAOExcel::Music_song_owned->New();
    owned.Id_song = song.Id;
    owned.Purchasestate = std::int64_t(PuchaseState::Purchased);
    owned.Save();
    ShelfRules::Refresh();
    if (song.Rating >= bestRating) Logros::Unlock(LogroID::ACH_COMPOSE);
    return song;
}

// ---- While the song is being composed.

void Composing::Begin(const CreateMusicInfo& song) {
    // Clears both the old idea and the written mark, so there is one idea at most and it starts as
    // unwritten.
    DropIdea();
    DAO::Music_idea& idea = *DAO::DAOExcel::Music_idea->New();
    idea.Name = song.name;
    idea.Genre = song.genre;
    idea.Melody = song.melody;
    idea.Rhythm = song.rhythm;
    idea.Save();
}
bool Composing::IsThinking() {
    return DAO::DAOExcel::Music_idea->size() > 0 && !DAO::SavedNumber(writtenKey);
}
void Composing::TakeUpIdea(VidstarController& composer) {
    for (const DAO::Music_idea* idea : DAO::DAOExcel::Music_idea->fill())
        composer.SetCreateMusicInfo({idea->Name, MusicLibraryDAO::getGenreName(int(idea->Genre)),
                                     idea->Melody, idea->Rhythm, int(idea->Genre)});
}
void Composing::Finish() {
    // Saved before the screen opens, so that `AskAgain` can still ask if the player leaves without
    // deciding.
    DAO::SaveNumber(writtenKey, 1);
    AskAgain();
}
void Composing::AskAgain() {
    if (DAO::SavedNumber(writtenKey)) Ui::ShowScreen(FinishedComposition{});
}
void Composing::DropIdea() {
    DAO::SaveNumber(writtenKey, 0);
    DAO::DAOExcel::Music_idea->DeleteData();
}
