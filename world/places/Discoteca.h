// The disco.
#pragma once
#include "world/places/PlaceEvent.h"

class Discoteca : public PlaceEvent {
public:
    platform::Routine cSetup() override;
    void SetAutoStoryFriends();

    Node goStore;  // the stall of the black market
};
