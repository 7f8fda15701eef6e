#include "simulation/shops/FoodDAO.h"

#include "platform/core/Unbuilt.h"

DAO::Link<const DAO::Food_data> FoodDAO::GetFood(FoodData::TYPE type) {
    return UNBUILT;
}
FoodDAO::Foods FoodDAO::GetStoreFoods() {
    // Not Endless, House and Level reached, Season 0 or the current one; by Season downwards, then by
    // Type.
    return UNBUILT;
}
FoodDAO::Foods FoodDAO::GetEndlessFoods() {
    // Endless, House and Level reached.
    return UNBUILT;
}
FoodDAO::Foods FoodDAO::GetOwnedFoods() {
    // Those with a row of this game, whatever its Quantity, and a fitting Season, by Id downwards; then
    // the endless ones.
    return UNBUILT;
}
std::shared_ptr<platform::Picture> FoodDAO::GetFoodSprite(const DAO::Food_data& food) {
    // "foods/food_" + the TYPE in small letters; of a season "foods/" + Halloween, Christmas, Easter,
    // Lunar, Summer, Autumn or Spring + "/" + that name.
    return UNBUILT;
}
DAO::Link<DAO::Food_owned> FoodDAO::GetOwned(FoodData::TYPE type) {
    // A new row with Quantity 0, not stored, if there is none.
    return UNBUILT;
}
FoodDAO::Owneds FoodDAO::GetOwneds() {
    return UNBUILT;
}
int FoodDAO::getNumOwned(std::int64_t id) {
    return UNBUILT;
}
void FoodDAO::AddPurchaseFood(const DAO::Food_data& food, int quantity) {
    UNBUILT;
}
