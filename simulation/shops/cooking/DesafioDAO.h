// The restaurant challenges: what was agreed on, and what they bring.
#pragma once
#include <array>
#include <cstdint>
#include <vector>

#include "data/Link.h"
#include "platform/core/Ref.h"

namespace DAO {
struct Cocina_desafio_data;
struct Event;
}  // namespace DAO
class VidstarController;

// Holds no state of its own: the static functions read and write table rows, and the constants
// below are lookup tables indexed by mark, difficulty or restaurant.
class DesafioDAO {
public:
    using Row = DAO::Link<DAO::Cocina_desafio_data>;
    using Ids = std::vector<std::int64_t>;
    // The lowest score for each mark, 0 to 7. Keep them ascending, because `calculateDesafioMark`
    // does a binary search, and keep as many entries as in the two mark tables below.
    static constexpr std::array<int, 8> markMinScores{0, 3000, 4000, 5000, 6000, 7000, 8000, 9500};
    static constexpr std::array<float, 8> markRewardMultiplier{.1f, .3f, .7f, 1.3f, 1.5f, 1.9f, 2.5f, 3};
    // In percent of the channel's subscribers; the lowest mark takes 1 percent away.
    static constexpr std::array<float, 8> subscribersMarkMultiplier{-1, 1, 2, 3, 4, 5, 7, 9};
    static constexpr std::array<float, 3> difficultyRewardMultiplier{.75f, 1, 1.5f};
    // Multiplied by the main level to get the price of the room.
    static constexpr std::array<int, 3> restaurantSalaMultiplier{10, 20, 40},
        restaurantRecPrices{50, 150, 250};
    static constexpr int randomComensalesSize = 5;    // guests that come one after the other
    static constexpr int createDesafioFrequency = 7;  // days
    // The kinds must follow one another without gaps, because the restaurant number is the kind
    // minus the first one.
    static constexpr std::int64_t firstRestaurantEvent = 29, restaurants = 3;  // of Event_data
    static constexpr std::int64_t byThePlayer = -1;                            // as Id_organizador

    static bool CanCreateDesafio();
    static float GetTimeLeftNextDesafio();
    static std::int64_t CreateDesafioData(int difficulty, bool recorded);
    // Doesn't ask `CanCreateDesafio` itself, so the waiting time holds only if the caller asks
    // first.
    static std::int64_t OrganizeDesafio(int difficulty, bool recorded);
    static Row GetDesafioById(std::int64_t id);
    static Row GetDesafioData(const DAO::Event& event);
    static DAO::Link<DAO::Event> GetEvent(const DAO::Cocina_desafio_data& row);
    static int GetRestaurant(const DAO::Cocina_desafio_data& row);  // 0 to 2
    static void UpdateDesafioData(DAO::Cocina_desafio_data& row, const Ids& players, const Ids& dishes,
                                  bool hasWater, std::int64_t scoreToBeat);
    static Ids GetDesafioPlatos(const DAO::Cocina_desafio_data& row);
    static std::vector<platform::Ref<VidstarController>> GetDesafioPlayers(
        const DAO::Cocina_desafio_data& row);
    static int GetGuests(int restaurant);
    static int getNumeroComensales(const DAO::Cocina_desafio_data& row);

    static int calculateDesafioMark(std::int64_t score);
    static int calculateDesafioSalaPrice(int restaurant);
    static float calculateDesafioIncome(int restaurant, const DAO::Cocina_desafio_data& row);
    static int calculateNewSubscriptors(int restaurant, const DAO::Cocina_desafio_data& row);
};
