// What the player is asked before a party at home, if the house has no room for everybody: who shall come?
#pragma once
#include <cstdint>
#include <functional>
#include <vector>

#include "services/interface/EPopup.h"

struct PartyGuests {
    static constexpr EPopup screen = EPopup::PartyGuests;
    using Vidstars = std::vector<std::int64_t>;

    Vidstars known;             // the invited first, then those who are closest to the player
    std::size_t invited, room;  // so many of them come in any case; so many can come
    std::function<void(Vidstars chosen)> answered;
};
