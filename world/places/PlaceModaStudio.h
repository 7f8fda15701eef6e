// The photo studio of a fashion brand.
#pragma once
#include "world/places/PlaceEvent.h"

class PlaceModaStudio : public PlaceEvent {
public:
    std::optional<float> SecondsPerDay() const override;
    platform::Routine cSetup() override;
    void OnPlayerExitScene();
    void SetAutoStoryFriends();
};
