// Opens the planning of a concert that somebody has offered. Without it, the player plans a new one.
#pragma once
#include "data/Link.h"
#include "services/interface/EPopup.h"

namespace DAO {
struct Concert_data;
}

struct ConcertToPlan {
    static constexpr EPopup screen = EPopup::Concert;
    DAO::Link<DAO::Concert_data> predefinedConcert;
};
