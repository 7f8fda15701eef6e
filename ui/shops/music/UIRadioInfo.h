// One radio station and the songs that it plays.
#pragma once
#include <memory>

#include "platform/scene/Component.h"

namespace platform {
class Picture;
class SceneObject;
}  // namespace platform
namespace DAO {
struct Music_song;
struct Radio_station_data;
}  // namespace DAO
class UIRadiofyShop;

class UIRadioInfo : public platform::Component {
public:
    DAO::Radio_station_data* radio = nullptr;
    void initialize(DAO::Radio_station_data& radio, int index, UIRadiofyShop& radiofy,
                    std::shared_ptr<platform::Picture> radioImage);
    void back();
    void refreshAllSongs();
    void recalculateSongPrices();
    void showPlayingSong(const DAO::Music_song& song);
    void destroyChildren(platform::Ref<platform::SceneObject> parent);
    void onClickUnfollow();
    void onClickExit();
};
