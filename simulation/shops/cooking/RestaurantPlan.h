// A restaurant night as the player plans it, and what booking it does.
#pragma once
#include <array>
#include <cstdint>
#include <limits>
#include <span>

#include "data/Link.h"
#include "platform/core/Enum.h"

namespace DAO {
struct Cocina_desafio_data;
}

struct RestaurantPlan {
    ENUM_IN_CLASS(TemasDelDia, int, DiaDelVegano, DiaDelCarnivoro, ALaItaliana, SweetParty, MolecularGourmet)
    ENUM_IN_CLASS(Dificultad, int, Baja, Media, Alta)
    static constexpr std::int64_t nobody = -1, nothing = -1;
    static constexpr float never = std::numeric_limits<float>::infinity();

    int restaurant = 0;
    int day = 0;  // of the game; 0: none yet
    std::array<std::int64_t, 3> dishes{nothing, nothing, nothing}, cooks{nobody, nobody, nobody};
    bool hasWater = false, isRecorded = false;

    static int LargestRestaurant();  // that rents to the player
    // Of the story: the player cooks alone, where it takes place. With a day, also true if it has ended
    // since.
    static bool IsContest(float since = never);
    static int ContestRestaurant();

    TemasDelDia Topic() const { return TemasDelDia(day % 5); }
    int Patience() const { return HowDishesSuit(int(Topic()), dishes); }
    static int HowDishesSuit(std::int64_t topic, std::span<const std::int64_t> dishes);  // below 0: badly
    Dificultad Difficulty() const;
    int Rent() const;
    int Cost() const;

    bool Book() const;                                       // false if the player can't pay
    void Complete(DAO::Cocina_desafio_data& offered) const;  // one that somebody else has booked

private:
    void WriteInto(DAO::Cocina_desafio_data& night, std::int64_t scoreToBeat) const;
};
