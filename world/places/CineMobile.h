// The cinema in its simpler light.
#pragma once
#include <vector>

#include "platform/core/Math.h"
#include "world/places/PlaceEvent.h"

class TMovieSeat;

struct AmbientCinema {
    platform::Colour colorAmbient{1, 1, 1, 1};
    float ambientIntensity = 1;
    std::vector<Node> objectsList;  // shown ones are hidden, hidden ones shown
};

class CineMobile : public PlaceEvent {
public:
    std::optional<float> SecondsPerDay() const override;
    using Seat = platform::Ref<TMovieSeat>;

    platform::Routine cSetup() override;
    platform::Routine cEnd() override;
    platform::Routine cCheckBegin();
    void PopupupDelayed();
    void BeginShow();
    void GoToEmptySeat(Character character);
    Seat GetAvailableAdjacentSeat(Seat startingSeat);

    AmbientCinema cinemaLightsOn, cinemaLightsOff;
};
