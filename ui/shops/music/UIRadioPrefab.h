// The place for one radio station: a station, or free.
#pragma once
#include <memory>

#include "platform/scene/Component.h"

namespace platform {
class Button;
class Picture;
}  // namespace platform
namespace DAO {
struct Radio_station_data;
}  // namespace DAO
class UIRadiofyShop;

class UIRadioPrefab : public platform::Component {
public:
    platform::Ref<platform::Button> fullButton, backgroundEmpty;
    void initializeRadio(UIRadiofyShop& radiofy, DAO::Radio_station_data& radio, int radioIndex,
                         std::shared_ptr<platform::Picture> radioImage);
    void initializeEmpty(UIRadiofyShop& radiofy, bool enabled, int radioIndex);
    void stopRadio();
    void onClickPlay();
    void onClickOpenRadio();
    void onClickUnsubscribe();
    void onClickEmptyRadio();
    void onPointerEnter();
    void onPointerExit();
};
