// All recipes of this run: invented ones and those of the player.
#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"
#include "platform/core/Math.h"
#include "platform/core/Routine.h"
#include "simulation/shops/cooking/AdecuationResult.h"

namespace platform {
class Picture;
}  // namespace platform
namespace DAO {
struct Cocina_ingrediente_data;
struct Cocina_receta;
struct Cocina_receta_especial;
struct Gaming_genre;
}  // namespace DAO
class Engine;

class CocinaLibraryDAO {
public:
    ENUM_IN_CLASS(Gastronomia, int, Carnivoros = 25, Veggies, Pastalovers, PasionCupcake, Healthies,
                  Creativos)
    using Recipe = DAO::Link<DAO::Cocina_receta>;
    using Recipes = std::vector<DAO::Cocina_receta*>;
    using Ingredients = std::vector<const DAO::Cocina_ingrediente_data*>;
    using Sprite = std::shared_ptr<platform::Picture>;

    static void createLibrary(Engine& engine);
    static platform::Routine Update(float current_date);

    static Recipe GetRecetaForID(std::int64_t id);
    static std::string GetRecetaName(std::int64_t id);
    static const std::vector<const DAO::Gaming_genre*>& Gastronomias();
    static Recipes GetOwnedRecetas(int start, int limit, std::int64_t gastronomy);
    static int GetOwnedRecetasCount();
    static Recipes GetUserRecetas();
    static void RemoveReceta(std::int64_t id);
    static int GetCurrentTrending(const DAO::Cocina_receta& receta, float day);
    static int getNumStarsRating(std::int64_t rating);

    // ---- Inventing one.
    static Recipe CreateRandomReceta();
    static Recipe CreateColabReceta(int courseType);
    static Recipe CreateRecetaFromData(const DAO::Cocina_receta& receta);
    static bool CheckExistReceta(const DAO::Cocina_receta& receta);
    static void CalcularResultadoReceta(DAO::Cocina_receta& receta);
    static AdecuationResult GetIngredientsAdecuation(std::int64_t ingredient1, std::int64_t ingredient2);
    static AdecuationResult GetGastronomiaIngredientAdecuation(std::int64_t ingredient,
                                                               std::int64_t gastronomy);
    static constexpr int longestName = 42;  // that its card shows whole
    static std::string GetRandomName(const DAO::Cocina_receta& receta, const Ingredients& ingredients);
    static DAO::Link<const DAO::Cocina_receta_especial> GetSpecialRecetaImage(
        const DAO::Cocina_receta& receta);

    static std::string getGastronomyName(std::int64_t id);
    static Sprite GetGenereSprite(std::int64_t gastronomy);        // its sign
    static Sprite GetGastronomiaPicture(std::int64_t gastronomy);  // what one eats there
    static platform::Colour GetColorGastronomia(std::int64_t gastronomy);
    static bool sendCompanyPresentReceta(std::int64_t idCompany);
};
