// A concert as the player plans it, and what booking it does.
#pragma once
#include <cstdint>
#include <optional>
#include <string>

#include "simulation/market/ConcertDAO.h"

struct ConcertPlan {
    std::string name;
    std::size_t hall = 0;
    DAO::Music_song* song = nullptr;
    int day = 0;
    float ticketPrice = 0;
    bool isRecorded = false;
    ConcertDAO::Ids players, instruments;  // by their place on the stage

    static std::size_t LargestHall();  // that rents to the player
    static bool IsFinalConcert();      // on the Moon, with the whole band
    static bool MayPlay(std::size_t place);
    static bool IsFree();  // the first one, while the lesson about it runs

    static DAO::Music_song* BestSong();  // that the player has; none without one
    // What the player plays without having thought about it; none without a song or an instrument.
    static std::optional<ConcertPlan> ByHabit();

    float Cost() const;
    bool Book() const;                                // false if the player can't pay
    void Complete(DAO::Concert_data& offered) const;  // one that somebody else has booked
};
