// Radio stations: what they play, and to which the player listens.
#pragma once
#include <cstdint>
#include <vector>

namespace DAO {
struct Music_song;
struct Radio_station_data;
}  // namespace DAO

class RadioDAO {
public:
    using Radios = std::vector<const DAO::Radio_station_data*>;
    static void Init();
    static Radios GetActiveRadios(float day);
    static Radios getActiveNotSubscribedRadios(float day);
    // Follows the order of the subscriptions.
    static Radios getSubscribedRadios();
    static void subscribeToRadio(const DAO::Radio_station_data& radio);
    static void unsubscribeFromRadio(const DAO::Radio_station_data& radio);
    static std::vector<std::int64_t> getRadioGenres(const DAO::Radio_station_data& radio);
    // Oldest entry first; songs that no longer exist are left out.
    static std::vector<DAO::Music_song*> getSongsFromRadio(std::int64_t radio);
    static void setRadioSong(std::int64_t radio, std::int64_t song, float day);
    // Returns how many songs to add now, and may already have deleted old entries to make room for
    // them. Follow it with that many calls of setRadioSong.
    static int hasToAddSongs(const DAO::Radio_station_data& radio, float day);
    static void removeRetiredSongsFromRadios(float day);
    static void CheckNewRadios(float day);
};
