#include "simulation/shops/FoodDAO.h"

#include "data/DAOExcel.h"
#include "data/tables/Food_data.h"
#include "data/tables/Food_owned.h"
#include "platform/core/Text.h"
#include "services/online/Statistics.h"
#include "services/seasons/SeasonCustomizer.h"
#include "services/seasons/SeasonName.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;
using DAO::Food_data;

namespace {

bool IsReached(const Food_data& food) {
    const platform::Ref<Engine> engine = Engine::Get();
    return engine && food.House <= engine->current_house && food.Level <= engine->vidstar->GetLevel();
}
bool IsInSeason(const Food_data& food) {
    return food.Season == 0 || food.Season == std::int64_t(SeasonCustomizer::GetCurrentSeason());
}

}  // namespace

DAO::Link<const Food_data> FoodDAO::GetFood(FoodData::TYPE type) {
    return DAOExcel::Food_data->getByType(std::int64_t(type));
}
FoodDAO::Foods FoodDAO::GetStoreFoods() {
    Foods foods = DAOExcel::Food_data->FillData(
        [](const Food_data& food) { return !food.Endless && IsReached(food) && IsInSeason(food); });
    std::ranges::stable_sort(foods, [](auto* a, auto* b) {
        return std::pair(b->Season, a->Type) < std::pair(a->Season, b->Type);
    });
    return foods;
}
FoodDAO::Foods FoodDAO::GetEndlessFoods() {
    return DAOExcel::Food_data->FillData(
        [](const Food_data& food) { return food.Endless == 1 && IsReached(food); });
}
FoodDAO::Foods FoodDAO::GetOwnedFoods() {
    Foods foods = DAOExcel::Food_data->FillData([](const Food_data& food) {
        return IsInSeason(food) && DAOExcel::Food_owned->getById_food(std::int64_t(food.Id));
    });
    std::ranges::sort(foods, std::greater{}, [](auto* food) { return std::int64_t(food->Id); });
    for (const Food_data* food : GetEndlessFoods()) foods.push_back(food);
    return foods;
}
std::string FoodDAO::GetFoodPath(const Food_data& food) {
    const std::string name = platform::Lower(platform::NameOf(FoodData::TYPE(food.Type)));
    if (food.Season == 0) return "foods/food_" + name;
    return platform::Join("foods/", platform::NameOf(SeasonName(food.Season)), "/", name);
}
std::shared_ptr<platform::Picture> FoodDAO::GetFoodSprite(const Food_data& food) {
    return AssetsLoader::Instance().GetImage(GetFoodPath(food)).sprite;
}
std::string FoodDAO::GetFoodModel(const Food_data& food) {
    return platform::Join("house/food_", platform::Lower(platform::NameOf(FoodData::TYPE(food.Type))));
}

DAO::Link<DAO::Food_owned> FoodDAO::GetOwned(FoodData::TYPE type) {
    const auto food = GetFood(type);
    if (!food) return nullptr;
    if (const auto owned = DAOExcel::Food_owned->getById_food(std::int64_t(food->Id))) return owned;
    DAO::Food_owned* row = DAOExcel::Food_owned->New();
    row->Id_food = food->Id;
    row->Id_savegame = Engine::savegame;
    return row;
}
FoodDAO::Owneds FoodDAO::GetOwneds() {
    const auto rows = DAOExcel::Food_owned->fill();
    return {rows.begin(), rows.end()};
}
int FoodDAO::getNumOwned(std::int64_t id) {
    const auto owned = DAOExcel::Food_owned->getById_food(id);
    return owned ? int(owned->Quantity) : 0;
}
void FoodDAO::CountChosen(const Food_data& food) {
    if (food.Type == int(FoodData::TYPE::BREAD)) Statistics::UpdateStats(Statistic::NumBreads, 1);
}
void FoodDAO::AddPurchaseFood(const Food_data& food, int quantity) {
    const auto owned = GetOwned(FoodData::TYPE(food.Type));
    owned->Quantity += quantity;
    owned->Save();
}
