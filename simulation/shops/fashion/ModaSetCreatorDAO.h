// Makes outfits: the player's, those of the team, and any.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "data/Link.h"

namespace DAO {
struct Cloth_item;
struct Moda_makeup_data;
struct Moda_set;
}  // namespace DAO
class VidstarController;
enum class ClothType : int;
enum class ModaSeason : int;
enum class ModaStyle : int;

class ModaSetCreatorDAO {
public:
    using Set = DAO::Link<DAO::Moda_set>;
    using Clothes = std::vector<const DAO::Cloth_item*>;
    struct Order {  // what somebody of the team is asked for
        std::vector<ModaStyle> styles;
        std::vector<std::int64_t> brands;
        ModaSeason season;
        std::vector<ClothType> clothes;
        int courseLevel = 0;  // 1 to 3; 0: none
        int price = 0;        // 0 low, 1 middle, 2 high
    };

    // What an outfit of these clothes is like, without a row of its own.
    static DAO::Moda_set Describe(std::int64_t creator, Clothes clothes, const DAO::Moda_makeup_data* makeup);
    static std::vector<ModaStyle> GetStyles(const DAO::Moda_set& set);  // all of them, the leading ones first
    // Only an outfit by chance is saved here; the others by whoever keeps them.
    static Set CreateModaSet(std::int64_t creator, const std::string& name, Clothes clothes,
                             const DAO::Moda_makeup_data* makeup);
    static Set CreateModaSet(std::int64_t creator, const Order& order);
    static Set CreateRandomSet(ModaStyle style, std::int64_t brand, std::int64_t creator);
    static void CalcularResultadoConjunto(DAO::Moda_set& set, int numStyles);
    static std::string GenerateUniqueIdentifier(const DAO::Moda_set& set, Clothes& clothes,
                                                const DAO::Moda_makeup_data* makeup);
    static std::string GetRandomName(const DAO::Moda_set& set);
    // While somebody makes an outfit, and until it has been looked at, its row has no name. So a save keeps
    // it, and whoever made it shows it when the game goes on from there.
    static void BeginModaSetCreation(VidstarController& vidstar, DAO::Moda_set& set);
    static bool OrderFrom(VidstarController& teammate, const Order& order, float price);  // false: too dear
    static void DropModaSet(VidstarController& vidstar);  // its powders come back
    static void ShowWhatWasMade();
    static void EndModaSetCreation(VidstarController& vidstar, DAO::Moda_set& set);
};
