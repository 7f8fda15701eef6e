// One of the four places for a station that the player follows.
#pragma once
#include "ui/shops/music/UIRadioFacts.h"

namespace platform {
class Button;
class Label;
}  // namespace platform

class UIRadioPrefab : public UIRadioFacts {
public:
    void Awake() override;
    void initializeRadio(const DAO::Radio_station_data& station);
    void initializeEmpty(bool enabled);  // only the first empty one offers a station
    void ShowPlaying(const DAO::Radio_station_data* playing);
    platform::Button& MainButton() const;

    Node fullSlot, emptySlot, currentlyPlaying;
    platform::Ref<platform::Label> whyFollow;
    platform::Ref<platform::Button> fullButton, playRadioButton, unsubscribeRadioButton, backgroundEmpty;

private:
    const DAO::Radio_station_data* radio_ = nullptr;
};
