// The red carpet before a film and after a presentation.
#pragma once
#include "world/places/PlaceEvent.h"

class Photocall : public PlaceEvent {
public:
    platform::Routine cSetup() override;
    void OnPlayerExitPhotocall();
    void SetAutoStoryFriends();
};
