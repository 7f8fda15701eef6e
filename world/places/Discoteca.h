// Club Aquarium.
#pragma once
#include "world/places/PlaceEvent.h"

class Discoteca : public PlaceEvent {
public:
    platform::Routine cSetup() override;
    std::optional<float> SecondsPerDay() const override;

    Node goStore;  // the stall of the black market
};
