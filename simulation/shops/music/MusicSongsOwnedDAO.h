// The songs that the player may record.
#pragma once
#include <cstdint>
#include <vector>

#include "data/Link.h"

namespace DAO {
struct Music_song_owned;
}  // namespace DAO
enum class PuchaseState : int;

class MusicSongsOwnedDAO {
public:
    using Owneds = std::vector<DAO::Music_song_owned*>;
    static void AddPurchasedSong(std::int64_t id, PuchaseState state, bool borrowed = false);
    static PuchaseState IsSongOwned(std::int64_t id);
    static DAO::Link<DAO::Music_song_owned> GetSongOwnedById(std::int64_t id);
    static Owneds GetSongsOwned();
    static Owneds GetSongsOwned(PuchaseState state);
    static bool IsUsedByActiveStory(std::int64_t id);
    static void setSongOwnedState(std::int64_t id, PuchaseState state);
    static void RefreshSongLicence(std::int64_t id);
    static void updateSongLicences(std::int64_t royalty);
    static void FreeBorrowedSong(std::int64_t id);
    static void RemoveSong(std::int64_t id);
    static int FreeSongsSpace();         // below 0: more songs were written than the shelf is meant for
    static std::string HowToMakeRoom();  // a sentence; empty if there is room for another song
};
