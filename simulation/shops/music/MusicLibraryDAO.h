// All songs of this run, and the licence that the player has for them.
#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"
#include "platform/core/Routine.h"

namespace platform {
class Picture;
}  // namespace platform
namespace DAO {
struct Gaming_genre;
struct Music_song;
struct Music_song_artist;
struct Royalty_data;
}  // namespace DAO
class Engine;

// The functions share the tables in DAOExcel and keep no state in the class. Init and
// createLibrary prepare a run, and Update then carries it from day to day. Songs are plain table
// rows, so a change made through a Song is seen by all who hold the same row.
class MusicLibraryDAO {
public:
    // Genre ids are cast straight to this enum, so its numbers must match the ids of the music
    // genres. They count on from 14: Pop is 15 and Reggae is 24.
    ENUM_IN_CLASS(MusicSongGenre, int, Rock = 14, Pop, Metal, Punk, Hip_Hop, Classic, Jazz, Blues, Dance,
                  Electronic, Reggae)
    ENUM_IN_CLASS(NameType, int, Artist = 1, Song)
    using Song = DAO::Link<DAO::Music_song>;
    using Songs = std::vector<DAO::Music_song*>;
    using Genres = std::vector<const DAO::Gaming_genre*>;
    using Sprite = std::shared_ptr<platform::Picture>;

    static void Init();
    static void createLibrary(Engine& engine);
    static void GenerateDefaultSongs();
    // A negative day stands for the engine's current day.
    static void GenerateLaunchSongs(float current_date);
    // A negative rating or company means that one is drawn. The list of genres must not be empty,
    // as one of them is picked.
    static Song GenerateNewRandomSong(float current_date, const Genres& genres, int rating,
                                      std::int64_t company);

    // ---- Every day.
    static platform::Routine Update(float current_date);
    static void UpdateSongs(float current_date);
    static void UpdateRadios(float current_date);
    static void GenerateRadioSongs(float current_date);

    // ---- Songs.
    static Song GetSongForID(std::int64_t id);
    static const Genres& Generes();
    static Songs GetActiveSongs(float current_date);
    static Songs GetActiveNotOwnedSongs();
    static Song GetRandomSong();
    static std::vector<const DAO::Music_song_artist*> GetArtists();
    // Pass a negative genre for all genres and a limit of 0 or less for all songs.
    static Songs GetOwnedSongs(int start, int limit, std::int64_t genre);
    static int GetOwnedSongsCount();
    static Songs GetOwnedSongsNotComposed(int limit, std::int64_t genre);
    static std::vector<std::int64_t> GetGeneresOwned();
    static int GetCurrentTrending(const DAO::Music_song& song, float day);
    static int getNumStarsRating(std::int64_t rating);
    static std::string getRandomName(std::int64_t genre);
    static std::string getGenreName(std::int64_t genre);
    static std::int64_t getRandomGenre();
    static Sprite GetGenereSprite(std::int64_t genre);
    // False means that the shelf is full: the player was told why, and the present wasn't
    // collected.
    static bool SendCompanyPresent(std::int64_t idCompany);

    // ---- Prices and licences.
    static float calculateSongPrice(const DAO::Music_song& song);
    static float GetShopPrice(const DAO::Music_song& song);  // less, where its label knows the player
    static void recalculateSongPrices();
    static int getRoyaltyLevel();
    static void setRoyaltyLevel(std::int64_t level);
    static DAO::Link<const DAO::Royalty_data> getRoyaltyData(std::int64_t level);
    static std::string getRoyaltyName(std::string_view level);
};
