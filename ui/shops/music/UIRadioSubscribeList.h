// Radio stations that one could subscribe to.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Radio_station_data;
}  // namespace DAO
class UIRadiofyShop;

class UIRadioSubscribeList : public platform::Component {
public:
    void initialize(UIRadiofyShop& radiofy);
    void back();
    void onClickExit();
    void onRadioSelected(DAO::Radio_station_data& radio);
};
