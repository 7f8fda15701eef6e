// The party on the boat.
#pragma once
#include "world/places/PlaceEvent.h"

class Barco : public PlaceEvent {
public:
    platform::Routine cSetup() override;

    Node goStore;
};
