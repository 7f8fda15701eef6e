// The travelling cinema on the quay. Before the film it is lit by lanterns, and night falls when the film
// begins.
#pragma once
#include "world/places/AmbientCinema.h"
#include "world/places/Cinema.h"

class CineMobile : public Cinema {
public:
    platform::Routine cSetup() override;

    AmbientCinema cinemaLightsOn, cinemaLightsOff;

protected:
    void SetHallLights(bool on) override;

private:
    bool isLit_ = false;  // by the lanterns
};
