// Plays the songs of a radio station, so that one knows what one buys.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Music_song;
struct Radio_station_data;
}  // namespace DAO
class UIRadiofyShop;

class UIViewerShop : public platform::Component {
public:
    DAO::Radio_station_data* radio = nullptr;
    DAO::Music_song* currentSong = nullptr;
    void initializeEmpty(UIRadiofyShop& radiofy);
    void initialize(UIRadiofyShop& radiofy, DAO::Radio_station_data& radio);
    void prepareSongUI();
    void PlaySong(DAO::Music_song& song);
    void UpdateText(DAO::Music_song& song);
    void ClearViewer();
    void refreshSongState();
    void refreshSongsBought();
    void refreshSongPrices();
    void onClickPlayPause();
    void onClickNextSong();
    void onClickPreviousSong();
    void onClickAddToCart();
};
