// One of them.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Radio_station_data;
}  // namespace DAO
class UIRadioSubscribeList;

class UIRadioSubscribeHolder : public platform::Component {
public:
    DAO::Radio_station_data* radio = nullptr;
    platform::Ref<UIRadioSubscribeList> uiRadioList;
    void onClickSubscribeRadio();
};
