#include "simulation/shops/music/MusicLibraryDAO.h"

#include "platform/core/Unbuilt.h"

void MusicLibraryDAO::Init() {
    // Forgets its lists; a game without "royalty_level" in Player_data gets it with "1".
    UNBUILT;
}
void MusicLibraryDAO::createLibrary(Engine& engine, std::int64_t savegame) {
    // GenerateDefaultSongs, GenerateLaunchSongs; the player gets the first song on sale, or a new one,
    // and instrument 1.
    UNBUILT;
}
void MusicLibraryDAO::GenerateDefaultSongs() {
    // A Music_song for each Music_song_default: retired 20000 days after its launch, Duration 12 to 59,
    // Royalties_level 1, its price worked out.
    UNBUILT;
}
void MusicLibraryDAO::GenerateLaunchSongs(float current_date) {
    // Three songs for each radio on air: of the catalogue if they suit it, else new ones. -1: today.
    UNBUILT;
}
MusicLibraryDAO::Song MusicLibraryDAO::GenerateNewRandomSong(float current_date, const Genres& genres,
                                                             int rating, std::int64_t company) {
    // Hype and Rating as games have them, see GenerateNewRandomgame. m = Rating - 4 + 3 * the label's
    // Popularity / 100, within -5 and 5, moves the curve: start + 2m, growth + m. A company of -1: any
    // label.
    return UNBUILT;
}
platform::Routine MusicLibraryDAO::Update(float current_date, int day, std::int64_t savegame, float delta) {
    // UpdateSongs, and in the next frame UpdateRadios.
    return UNBUILT;
}
void MusicLibraryDAO::UpdateSongs(float current_date, float delta, std::int64_t savegame) {
    // Trends rise until Launch_date + Trending_date_change, then fall; at 20 or less a song retires, and
    // the radios drop it.
    UNBUILT;
}
void MusicLibraryDAO::UpdateRadios(float current_date) {
    UNBUILT;
}
void MusicLibraryDAO::GenerateRadioSongs(float current_date) {
    UNBUILT;
}
MusicLibraryDAO::Song MusicLibraryDAO::GetSongForID(std::int64_t id) {
    return UNBUILT;
}
const MusicLibraryDAO::Genres& MusicLibraryDAO::Generes() {
    UNBUILT;
    static MusicLibraryDAO::Genres none;
    return none;
}
MusicLibraryDAO::Songs MusicLibraryDAO::GetActiveSongs(float current_date) {
    return UNBUILT;
}
MusicLibraryDAO::Songs MusicLibraryDAO::GetActiveNotOwnedSongs() {
    // Without compositions.
    return UNBUILT;
}
MusicLibraryDAO::Song MusicLibraryDAO::GetRandomSong() {
    return UNBUILT;
}
std::vector<const DAO::Music_song_artist*> MusicLibraryDAO::GetArtists() {
    return UNBUILT;
}
MusicLibraryDAO::Songs MusicLibraryDAO::GetOwnedSongs(int start, int limit, std::int64_t genre) {
    // Purchased ones, the newest row first, without lent ones that no story needs. -1: all.
    return UNBUILT;
}
int MusicLibraryDAO::GetOwnedSongsCount() {
    return UNBUILT;
}
MusicLibraryDAO::Songs MusicLibraryDAO::GetOwnedSongsNotComposed(int limit, std::int64_t genre) {
    return UNBUILT;
}
std::vector<std::int64_t> MusicLibraryDAO::GetGeneresOwned() {
    return UNBUILT;
}
int MusicLibraryDAO::GetCurrentTrending(const DAO::Music_song& song, float day) {
    // As games, see GamingGameLibraryDAO.
    return UNBUILT;
}
int MusicLibraryDAO::getNumStarsRating(std::int64_t rating) {
    // Half of it, at least 1.
    return UNBUILT;
}
std::string MusicLibraryDAO::getRandomName(std::int64_t genre) {
    // Two parts, of group 1 three: each a random Name of Gaming_name_generation with Channel_type 4,
    // Name_type 2, that Position and Group, and Genre 0 or this one.
    return UNBUILT;
}
std::string MusicLibraryDAO::getGenreName(std::int64_t genre) {
    // "song_genre_" + its name in small letters.
    return UNBUILT;
}
std::int64_t MusicLibraryDAO::getRandomGenre() {
    return UNBUILT;
}
MusicLibraryDAO::Sprite MusicLibraryDAO::GetGenereSprite(std::int64_t genre) {
    // "Generes/MusicStyles/" + its name + "_icon".
    return UNBUILT;
}
bool MusicLibraryDAO::SendCompanyPresent(std::int64_t idCompany) {
    // As that of games, with "_shop_no_song_space_text".
    return UNBUILT;
}
float MusicLibraryDAO::calculateSongPrice(const DAO::Music_song& song) {
    // Between Min_price and Max_price of its stars and the player's licence, by the Popularity of its
    // label.
    return UNBUILT;
}
void MusicLibraryDAO::recalculateSongPrices() {
    // Of all on sale that the player didn't compose.
    UNBUILT;
}
int MusicLibraryDAO::getRoyaltyLevel() {
    return UNBUILT;
}
void MusicLibraryDAO::setRoyaltyLevel(std::int64_t level) {
    UNBUILT;
}
DAO::Link<const DAO::Royalty_data> MusicLibraryDAO::getRoyaltyData(std::int64_t level) {
    // The first row if there is no such level.
    return UNBUILT;
}
std::string MusicLibraryDAO::getRoyaltyName(std::string_view level) {
    // "_music_license_" + it.
    return UNBUILT;
}
