// The photo studio of a fashion brand.
#pragma once
#include "world/places/PlaceEvent.h"

class PlaceModaStudio : public PlaceEvent {
public:
    platform::Routine cSetup() override;
    void OnPlayerExitScene();
    void SetAutoStoryFriends();
};
