// A station that one could follow.
#pragma once
#include "ui/shops/music/UIRadioFacts.h"

namespace platform {
class Button;
}

class UIRadioSubscribeHolder : public UIRadioFacts {
public:
    void initialize(const DAO::Radio_station_data& radio);

    platform::Ref<platform::Button> subscribeButton;
};
