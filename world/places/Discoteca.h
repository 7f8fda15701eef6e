// The disco.
#pragma once
#include "world/places/PlaceEvent.h"

class Discoteca : public PlaceEvent {
public:
    std::optional<float> SecondsPerDay() const override;
    platform::Routine cSetup() override;
    void SetAutoStoryFriends();

    Node goStore;  // the stall of the black market
};
