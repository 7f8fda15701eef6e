// The radio itself: plays a while of each of a station's songs, in an order of its own.
#pragma once
#include <vector>

#include "ui/shops/music/UISongFacts.h"

namespace platform {
class ProgressBar;
}
namespace DAO {
struct Radio_station_data;
}

class UIViewerShop : public UISongFacts {
public:
    void Awake() override;
    void Update() override;
    void OnDisable() override;

    void initialize(const DAO::Radio_station_data& station);
    void PlaySong(DAO::Music_song& next);
    void ClearViewer();

    const DAO::Radio_station_data* radio = nullptr;  // none while it is off
    platform::Event<> songChanged;

    // ---- Set by its template.
    platform::Ref<platform::Button> previous, playPause, next;
    platform::Ref<platform::ProgressBar> slider;

private:
    void Skip(int by);
    void SetPlaying(bool playing);

    std::vector<DAO::Music_song*> songs_;  // in the order they are played
    float timeCounter_ = 0;                // seconds of this song
    bool playing_ = false;
};
