// What there is to eat, and what is in the fridge.
#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"

namespace platform {
class Picture;
}  // namespace platform
namespace DAO {
struct Food_data;
struct Food_owned;
}  // namespace DAO

struct FoodData {
    ENUM_IN_CLASS(TYPE, int, CAFE = 1, SANDWICH, ENERGETICA, REFRESCO, HOTDOG, ENSALADA, BURGUER, ESPAGUETIS,
                  PIZZA, BREAD, WATER, PANELLETS, POCION_VIDA, SOPA_OCULAR, PASTEL_ARANAS, SUDOR_BRUJA,
                  BILIS_VAMPIRO, SORBETE_SESO, LAGARTO_ESTOFADO, CARAMELO, GALLETA_GENGIBRE, PAVO, PONCHE,
                  SOPA_GALETS, SORBETE, TURRON, UVAS, EASTER_CHOCO_EGG, EASTER_BREAD, EASTER_COOKIES,
                  LUNAR_PEKIN, LUNAR_PASTA, LUNAR_JIAO_ZI, SUMMER_WATERMELON, SUMMER_SMOOTHIE,
                  SUMMER_ICECREAM, AUTUMN_TURKEY, AUTUMN_MASHED_POTATOES, AUTUMN_COB, SPRING_CAKE, SPRING_JAM,
                  SPRING_JUICE)
};

class FoodDAO {
public:
    using Foods = std::vector<const DAO::Food_data*>;
    using Owneds = std::vector<DAO::Food_owned*>;
    static constexpr int MAX_OWNED_PRODUCTS = 10;  // of one food

    static DAO::Link<const DAO::Food_data> GetFood(FoodData::TYPE type);
    static Foods GetStoreFoods();
    static Foods GetEndlessFoods();
    static Foods GetOwnedFoods();
    static std::string GetFoodPath(const DAO::Food_data& food);  // of its picture
    static std::shared_ptr<platform::Picture> GetFoodSprite(const DAO::Food_data& food);
    static std::string GetFoodModel(const DAO::Food_data& food);

    static DAO::Link<DAO::Food_owned> GetOwned(FoodData::TYPE type);
    static Owneds GetOwneds();
    static int getNumOwned(std::int64_t id);
    static void CountChosen(const DAO::Food_data& food);  // when the player picks something to eat
    static void AddPurchaseFood(const DAO::Food_data& food, int quantity = 1);
};
