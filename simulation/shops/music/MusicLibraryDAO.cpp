// Finds songs, and their prices and licences. SongMakers.cpp creates new songs.
#include "simulation/shops/music/MusicLibraryDAO.h"

#include "data/DAOExcel.h"
#include "data/tables/Company_data.h"
#include "data/tables/Gaming_genre.h"
#include "data/tables/Music_song.h"
#include "data/tables/Music_song_artist.h"
#include "data/tables/Music_song_owned.h"
#include "data/tables/Music_song_price_data.h"
#include "data/tables/Player_data.h"
#include "data/tables/Royalty_data.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/shops/Genres.h"
#include "simulation/shops/Popularity.h"
#include "simulation/shops/Shelf.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"

using DAO::DAOExcel;
using DAO::Music_song;
using Library = MusicLibraryDAO;
using OnShelf =
    Shelf<DAO::Music_song_owned, &DAO::Music_song_owned::Id_song, &DAO::Music_song_owned::Purchasestate>;

// The Player_data row of this name holds the licence level as text. Library::Init in
// SongMakers.cpp spells the same name out, so change both together.
static constexpr std::string_view royaltyField = "royalty_level";

using Popularity::Today;

// ---- Songs.

Library::Song Library::GetSongForID(std::int64_t id) {
    // A missing id gives a warning and an empty link, not an error. Callers must test the result,
    // as GetOwnedSongs does.
    const Song song = DAOExcel::Music_song->getByid(id);
    if (!song) platform::LogWarning("there is no song with the id ", id);
    return song;
}
const Library::Genres& Library::Generes() {
    return GenresOf(ChannelType::Music);
}
// Popularity::IsOut alone decides which songs count on that day. They stay in table order, and
// composed songs aren't left out here.
Library::Songs Library::GetActiveSongs(float current_date) {
    Songs songs;
    for (Music_song* song : DAOExcel::Music_song->fill())
        if (Popularity::IsOut(*song, current_date)) songs.push_back(song);
    return songs;
}
// Drops composed songs and those whose state is anything but NotOwned, so a song in some
// intermediate state isn't offered again.
Library::Songs Library::GetActiveNotOwnedSongs() {
    Songs songs = GetActiveSongs(Today());
    std::erase_if(songs, [](const Music_song* song) {
        return song->Composed != 0 ||
               MusicSongsOwnedDAO::IsSongOwned(std::int64_t(song->Id)) != PuchaseState::NotOwned;
    });
    return songs;
}
// The test for an empty list comes first, because there would be no element to index. Callers get
// an empty link in that case.
Library::Song Library::GetRandomSong() {
    const Songs songs = GetActiveSongs(Today());
    return songs.empty() ? nullptr : songs[platform::Random::Shared().Index(songs.size())];
}
std::vector<const DAO::Music_song_artist*> Library::GetArtists() {
    const auto artists = DAOExcel::Music_song_artist->fill();
    return {artists.begin(), artists.end()};
}

// A negative genre means all genres, and a limit of 0 or less means no limit. The start counts
// songs that have passed the genre filter: with 10 matches, start 4 and limit 3 give the matches
// at positions 4, 5 and 6.
Library::Songs Library::GetOwnedSongs(int start, int limit, std::int64_t genre) {
    Songs songs;
    for (const DAO::Music_song_owned* owned : OnShelf::OnShow())
        if (const Song song = GetSongForID(owned->Id_song); song && (genre < 0 || song->Id_genre == genre))
            songs.push_back(song);
    // Clamping keeps the end of the erased range inside the list. A start beyond the last song
    // gives an empty list, and a negative one counts as 0.
    songs.erase(songs.begin(), songs.begin() + std::clamp(start, 0, int(songs.size())));
    if (limit > 0 && limit < int(songs.size())) songs.resize(std::size_t(limit));
    return songs;
}
// Counts shelf rows without looking up their songs. The number can therefore be higher than the
// size of GetOwnedSongs, which skips rows whose song is missing.
int Library::GetOwnedSongsCount() {
    return int(OnShelf::OnShow().size());
}
// The limit is applied after composed songs are removed. If it were passed to GetOwnedSongs, a
// limit of 5 with 2 composed songs among the first 5 would give 3 songs, even if more were owned.
Library::Songs Library::GetOwnedSongsNotComposed(int limit, std::int64_t genre) {
    Songs songs = GetOwnedSongs(0, -1, genre);
    std::erase_if(songs, [](const Music_song* song) { return song->Composed != 0; });
    if (limit > 0 && limit < int(songs.size())) songs.resize(std::size_t(limit));
    return songs;
}
// Each genre appears once, in the order in which the owned songs first show it.
std::vector<std::int64_t> Library::GetGeneresOwned() {
    std::vector<std::int64_t> genres;
    for (const Music_song* song : GetOwnedSongs(0, -1, -1))
        if (std::ranges::find(genres, song->Id_genre) == genres.end()) genres.push_back(song->Id_genre);
    return genres;
}
int Library::GetCurrentTrending(const Music_song& song, float day) {
    return Popularity::Direction(song, day);
}
int Library::getNumStarsRating(std::int64_t rating) {
    return Popularity::Stars(rating);
}
// The text key uses the enum's name in lower case, so genre 14, Rock, reads song_genre_rock.
// Renaming a value of MusicSongGenre changes the key, and also the picture path in
// GetGenereSprite.
std::string Library::getGenreName(std::int64_t genre) {
    return LocaleManager::getLiteral("song_genre_" +
                                     platform::Lower(platform::NameOf(MusicSongGenre(genre))));
}
// The list of genres must not be empty, since at() needs an element to return.
std::int64_t Library::getRandomGenre() {
    const Genres& genres = Generes();
    return genres.at(platform::Random::Shared().Index(genres.size()))->Id;
}
Library::Sprite Library::GetGenereSprite(std::int64_t genre) {
    return AssetsLoader::Instance()
        .GetImage(platform::Join("Generes/MusicStyles/", platform::NameOf(MusicSongGenre(genre)), "_icon"))
        .sprite;
}

// ---- Prices and licences.

// Songs of famous labels cost more.
float Library::calculateSongPrice(const Music_song& song) {
    // The price row depends on the song's stars and on the player's licence level. A price stored
    // in a song therefore belongs to the level at that time, until recalculateSongPrices runs
    // again.
    const int stars = getNumStarsRating(song.Rating), licence = getRoyaltyLevel();
    const auto label = DAOExcel::Company_data->getByid(song.Id_company_discografica);
    // The label's popularity moves the price from the minimum to the maximum. With prices from 100
    // to 300 and a popularity of 25, this gives (75 * 100 + 25 * 300) / 100 = 150. A song without
    // a known label costs the minimum.
    const std::int64_t fame = label ? label->Popularity : 0;
    for (const DAO::Music_song_price_data* price : DAOExcel::Music_song_price_data->fill())
        if (price->Song_stars == stars && price->Id_royalty == licence)
            return float(((100 - fame) * price->Min_price + fame * price->Max_price) / 100);
    platform::LogError("Music_song_price_data has no price for ", stars, " stars with licence ", licence);
    return 0;
}
// From company level 2 on, the shop takes 15% off and rounds the result, so 200 becomes 170. The
// stored price stays as it is, because licence renewals are charged from it.
float Library::GetShopPrice(const Music_song& song) {
    return CompanyDAO::getCompanyLevel(song.Id_company_discografica) > 1 ? std::round(song.Price * .85f)
                                                                         : song.Price;
}
// Also prices songs that aren't on sale, because their licenses can be renewed.
void Library::recalculateSongPrices() {
    // Composed songs keep the price they have.
    for (Music_song* song : DAOExcel::Music_song->fill())
        if (song->Composed == 0) song->Price = calculateSongPrice(*song);
}
// A missing row or a value that isn't a number counts as level 1.
int Library::getRoyaltyLevel() {
    const auto field = DAOExcel::Player_data->getByName_field(royaltyField);
    return field ? int(platform::ToNumber(field->Value_field).value_or(1)) : 1;
}
// Creates the row on first use. Song prices aren't recalculated here, so a caller that changes the
// level has to do that as well.
void Library::setRoyaltyLevel(std::int64_t level) {
    DAO::Link<DAO::Player_data> field = DAOExcel::Player_data->getByName_field(royaltyField);
    if (!field) {
        field = DAOExcel::Player_data->New();
        field->Name_field = royaltyField;
    }
    field->Value_field = std::to_string(level);
    field->Save();
}
// An unknown level gets the first licence of the table instead of an empty link. This needs a
// table with at least one row.
DAO::Link<const DAO::Royalty_data> Library::getRoyaltyData(std::int64_t level) {
    if (const auto licence = DAOExcel::Royalty_data->getByid(level)) return licence;
    return DAOExcel::Royalty_data->fill().front();
}
std::string Library::getRoyaltyName(std::string_view level) {
    return LocaleManager::getLiteral(platform::Join("_music_license_", level));
}
