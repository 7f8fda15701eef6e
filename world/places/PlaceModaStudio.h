// The Slow Shutter, a photo studio where fashion people meet.
#pragma once
#include "world/places/PlaceEvent.h"

class PlaceModaStudio : public PlaceEvent {
public:
    platform::Routine cSetup() override;
    void OnPlayerExitScene();  // home, before the time is up
    std::optional<float> SecondsPerDay() const override;
};
