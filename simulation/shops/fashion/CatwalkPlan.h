// A fashion show that the player books, or one that a brand has offered and the player confirms.
#pragma once
#include <cstdint>
#include <string>

#include "simulation/shops/fashion/ModaCatwalkDAO.h"

struct CatwalkPlan {
    std::size_t show = 0;  // by its place in ModaCatwalkDAO::GetAllShowDifferentKeys
    std::string showKey;
    int day = 0;
    std::int64_t brand = 0;
    int models = 0;
    ModaCatwalkDAO::EDifficulty difficulty{};
    bool isRecorded = false;

    std::int64_t Cost() const;         // nothing while it is being taught
    std::int64_t ScoreToBeat() const;  // while a rival of the story waits for this show; else 0
    bool Book() const;                 // false: there isn't the money
    void Confirm(DAO::Moda_catwalk_data& offered) const;
};
