// A station that the player follows, with its songs.
#pragma once
#include <string>
#include <vector>

#include "ui/shops/music/UIRadioFacts.h"

namespace platform {
class Button;
}
namespace DAO {
struct Music_song;
}
class UISongListHolder;

class UIRadioInfo : public UIRadioFacts {
public:
    void Awake() override;
    void initialize(const DAO::Radio_station_data& station);
    void showPlayingSong(const DAO::Music_song* song);

    const DAO::Radio_station_data* radio = nullptr;

    // ---- Set by its template.
    Node songListContent;
    std::string songElementPrefab;
    platform::Ref<platform::Button> unfollow;

private:
    platform::Routine FillSongs();

    std::vector<platform::Ref<UISongListHolder>> rows_;
    const DAO::Music_song* playing_ = nullptr;
};
