// Creates new songs, and retires those that are out of fashion. See MusicLibraryDAO.h.
#include <cmath>

#include "data/DAOExcel.h"
#include "data/tables/Company_data.h"
#include "data/tables/Gaming_genre.h"
#include "data/tables/Gaming_name_generation.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Music_song_artist.h"
#include "data/tables/Music_song_default.h"
#include "data/tables/Player_data.h"
#include "data/tables/Radio_station_data.h"
#include "platform/core/Random.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/Extensions.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/shops/Popularity.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/Words.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/shops/music/RadioDAO.h"

using DAO::DAOExcel;
using DAO::Music_song;
using Library = MusicLibraryDAO;
using platform::Random;

namespace {

// Added to the launch day to get the retire day, both for default songs and for new ones: a launch
// on day 5 gives day 20005.
constexpr float staysFor = 20000;  // days
constexpr int shortest = 12, longest = 60;
constexpr std::int64_t firstInstrument = 1;

float DrawDuration() {
    return float(Random::Shared().Range(shortest, longest));
}

// Adds songs to a station: first those that exist and suit it, then new ones.
void Fill(const DAO::Radio_station_data& radio, int count, float day) {
    // This is the usual way out on most days, since hasToAddSongs returns 0 while a station isn't
    // due.
    if (count <= 0) return;
    std::vector<std::int64_t> genres = RadioDAO::getRadioGenres(radio);
    // The order matters for new songs alone, which take the genres in turn. Without shuffling, the
    // first genre of a station would be favoured.
    Extensions::Shuffle(genres);
    const std::vector<Music_song*> playing = RadioDAO::getSongsFromRadio(std::int64_t(radio.Id));
    // The station's value sets a window of ratings: a value of 2 accepts 3 to 5. A negative value
    // accepts all ratings.
    const int lowest = 2 * int(radio.Value) - 1, highest = 2 * int(radio.Value) + 1;
    Library::Songs suitable = Library::GetActiveSongs(day);
    // Leaves active songs that aren't composed, have one of the station's genres, aren't playing
    // there yet and fall inside the window.
    std::erase_if(suitable, [&](Music_song* song) {
        return song->Composed != 0 || std::ranges::find(genres, song->Id_genre) == genres.end() ||
               std::ranges::find(playing, song) != playing.end() ||
               (radio.Value >= 0 && (song->Rating < lowest || song->Rating > highest));
    });
    for (int i = 0; i < count; ++i) {
        Library::Song song;
        // Existing songs are used up first, in table order. With a count of 3 and one suitable
        // song, the first round takes that song and the other two create new ones.
        if (std::size_t(i) < suitable.size()) {
            song = suitable[std::size_t(i)];
        } else {
            // The remainder wraps around when there are more songs than genres. The station must
            // name at least one genre, and its id must exist.
            const auto genre = DAOExcel::Gaming_genre->getByid(genres.at(std::size_t(i) % genres.size()));
            // For a value of 0 the window starts at -1. The lower bound of 0 matters, because
            // GenerateNewRandomSong takes a negative rating as a request to draw its own.
            const int rating =
                radio.Value >= 0 ? std::max(0, Random::Shared().Range(lowest, highest + 1)) : -1;
            song = Library::GenerateNewRandomSong(day, {genre}, rating, -1);
        }
        RadioDAO::setRadioSong(std::int64_t(radio.Id), std::int64_t(song->Id), day);
    }
}

}  // namespace

// ---- Songs that exist from the start.

void Library::Init() {
    // A level that is already stored is kept. A new one starts at 1, which is also what
    // getRoyaltyLevel assumes without a row.
    if (!DAOExcel::Player_data->getByName_field("royalty_level")) setRoyaltyLevel(1);
    recalculateSongPrices();  // a save from an older version may hold higher prices
}
void Library::createLibrary(Engine& engine) {
    // The default songs come first, so that the stations can pick from them before new songs are
    // created. Run this once for each new game, since the default songs are copied again at every
    // call.
    GenerateDefaultSongs();
    GenerateLaunchSongs(engine.current_day);
    const Songs songs = GetActiveSongs(engine.current_day);
    // The player starts with the first active song in table order. If none is active, one is
    // created, so there is always a song to give.
    const Song first =
        songs.empty() ? GenerateNewRandomSong(engine.current_day, Generes(), -1, -1) : Song(songs.front());
    MusicSongsOwnedDAO::AddPurchasedSong(std::int64_t(first->Id), PuchaseState::Purchased);
    if (const auto instrument = InstrumentDAO::GetInstrument(firstInstrument)) {
        InstrumentDAO::PurchaseInstrument(*instrument);
        InstrumentDAO::SetInstrumentCompleted(firstInstrument);
    }
}
void Library::GenerateDefaultSongs() {
    for (const DAO::Music_song_default* from : DAOExcel::Music_song_default->fill()) {
        Music_song* song = DAOExcel::Music_song->New();
        song->Name = from->Name;
        song->Id_genre = from->Id_genre;
        song->Id_company_discografica = from->Id_company_discografica;
        song->Id_company_artist = from->Id_company_artist;
        song->Rating = from->Rating;
        song->Hype = from->Hype;
        song->Launch_date = from->Launch_date;
        song->Retire_date = from->Launch_date + staysFor;
        Popularity::SetCurve(*song, {from->Trending_start, from->Trending_grow, from->Trending_decrease,
                                     from->Trending_date_change});
        song->Duration = DrawDuration();
        song->Royalties_level = 1;
        // The price is calculated from the rating and the label, so both must be set before this.
        song->Price = calculateSongPrice(*song);
        song->Save();
    }
}
void Library::GenerateLaunchSongs(float current_date) {
    // A negative day means today. Without an engine it stays negative.
    if (current_date < 0)
        if (const platform::Ref<Engine> engine = Engine::Get()) current_date = engine->current_day;
    // Each active station is asked to take 3 songs directly, without hasToAddSongs, so its limit
    // and update frequency play no part here.
    for (const DAO::Radio_station_data* radio : RadioDAO::GetActiveRadios(current_date))
        Fill(*radio, 3, current_date);
}

// ---- Creating songs.

Library::Song Library::GenerateNewRandomSong(float current_date, const Genres& genres, int rating,
                                             std::int64_t company) {
    const auto artists = GetArtists();
    // The label can be empty if the id is unknown. The song then has no company set here, and its
    // fame counts as 0.
    const auto label =
        company >= 0 ? DAOExcel::Company_data->getByid(company) : CompanyDAO::GetRandomRecord();
    Music_song* song = DAOExcel::Music_song->New();
    // The genre must be set before the name, because the name is drawn from words that suit it.
    song->Id_genre = genres.at(Random::Shared().Index(genres.size()))->Id;
    song->Name = Words::Unused(*DAOExcel::Music_song, [song] { return getRandomName(song->Id_genre); });
    if (!artists.empty()) song->Id_company_artist = artists[Random::Shared().Index(artists.size())]->Id;
    if (label) song->Id_company_discografica = label->Id;
    song->Duration = DrawDuration();
    const int hype = Popularity::Centred(0, 14);
    song->Hype = float(hype);
    // A given rating is capped at 10, so 12 becomes 10. Otherwise the rating follows from the hype
    // drawn above.
    song->Rating = rating >= 0 ? std::min(rating, 10) : Popularity::RatingFor(hype);
    // Fame adds up to 3 points for a popularity of 100, and 80 gives 2.4, rounded to 2. With a
    // rating of 7 the curve then gets 7 - 4 + 2 = 5. A rating of 1 without fame gets -3. The clamp
    // keeps the sum between -5 and 5.
    const float fame = label ? std::round(3 * float(label->Popularity) / 100) : 0;
    Popularity::SetCurve(*song, Popularity::DrawCurve(std::clamp(float(song->Rating) - 4 + fame, -5.f, 5.f)));
    song->Launch_date = current_date;
    song->Retire_date = current_date + staysFor;
    song->Price = calculateSongPrice(*song);
    song->Save();
    return song;
}
std::string Library::getRandomName(std::int64_t genre) {
    // One group is drawn for the whole name, so that its words fit together. Group 1 takes three
    // words and the others two. Words of genre 0 suit all genres.
    const int group = Random::Shared().Range(0, 5);
    return Words::Join(ChannelType::Music, group == 1 ? 3 : 2, [&](const DAO::Gaming_name_generation& word) {
        return word.Name_type == std::int64_t(NameType::Song) && word.Group == group &&
               (word.Genre == 0 || word.Genre == genre);
    });
}

// ---- What changes every day.

platform::Routine Library::Update(float current_date) {
    // Songs come before radios: entries of retired songs are removed first, so UpdateRadios can
    // fill the gaps on the same day. The wait for the next frame splits the work in two.
    UpdateSongs(current_date);
    co_await platform::NextFrame();
    UpdateRadios(current_date);
}
void Library::UpdateSongs(float current_date) {
    Popularity::Update(DAOExcel::Music_song->fill(), current_date);
    RadioDAO::removeRetiredSongsFromRadios(current_date);
}
void Library::UpdateRadios(float current_date) {
    GenerateRadioSongs(current_date);
}
void Library::GenerateRadioSongs(float current_date) {
    // hasToAddSongs runs before Fill starts, so old entries are already deleted when Fill reads
    // what the station plays.
    for (const DAO::Radio_station_data* radio : RadioDAO::GetActiveRadios(current_date))
        Fill(*radio, RadioDAO::hasToAddSongs(*radio, current_date), current_date);
}

bool Library::SendCompanyPresent(std::int64_t idCompany) {
    const platform::Ref<Engine> engine = Engine::Get();
    // Room is checked before the present is collected. In the other order, a full shelf would use
    // up the present without giving a song.
    if (const std::string full = MusicSongsOwnedDAO::HowToMakeRoom(); !full.empty()) {
        Ui::ShowAlertUnlessPopup(full);
        return false;
    }
    CompanyDAO::CollectCompanyPresent(idCompany);
    // Prefers a song of this company that the player doesn't own yet. If there is none, a new one
    // is created for the same company, with a drawn genre and rating.
    Songs songs = GetActiveNotOwnedSongs();
    std::erase_if(songs, [&](const Music_song* song) { return song->Id_company_discografica != idCompany; });
    const Song present = songs.empty() ? GenerateNewRandomSong(engine->current_day, Generes(), -1, idCompany)
                                       : Song(songs[Random::Shared().Index(songs.size())]);
    engine->CompanySongPresent(*present);
    return true;
}
