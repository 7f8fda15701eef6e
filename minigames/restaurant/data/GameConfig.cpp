#include "minigames/restaurant/data/GameConfig.h"

#include "minigames/restaurant/data/OrderData.h"
#include "platform/core/Unbuilt.h"

void GameConfig::Init(std::vector<int>, bool) {
    UNBUILT;
}
void GameConfig::GenerateDayMenu(const std::vector<int>&) {
    UNBUILT;
}
void GameConfig::ShuffleByMain(std::vector<const BaseGameData::DishData*>&) {
    UNBUILT;
}
std::unique_ptr<OrderData> GameConfig::GetOrder(int, const Clients&) {
    return UNBUILT;
}
bool GameConfig::EnoughSpace(const BaseGameData::ClientData&, const Clients&) const {
    return UNBUILT;
}
std::vector<std::shared_ptr<ClientMood>> GameConfig::GetMoods() const {
    return UNBUILT;
}
std::vector<std::shared_ptr<Maching>> GameConfig::GetMatchers() const {
    return UNBUILT;
}
GameConfig::Clients GameConfig::GetClients(std::string_view, Node, Clicked<ClientController>, int) {
    return UNBUILT;
}
std::shared_ptr<ClientController> GameConfig::GetClient(int, std::string_view, Node,
                                                        Clicked<ClientController>) {
    return UNBUILT;
}
std::vector<std::shared_ptr<CookingToolController>> GameConfig::GetTools(std::string_view, const Places&,
                                                                         Clicked<CookingToolController>) {
    return UNBUILT;
}
std::vector<std::shared_ptr<MainDishController>> GameConfig::GetMains(const Places&,
                                                                      Clicked<MainDishController>) {
    return UNBUILT;
}
std::vector<std::shared_ptr<ToppingController>> GameConfig::GetToppings(const Places&,
                                                                        Clicked<ToppingController>) {
    return UNBUILT;
}
std::shared_ptr<DrinkController> GameConfig::GetDrink(Node, std::function<void()>) {
    return UNBUILT;
}
platform::Ref<TrashView> GameConfig::GetTrash(std::string_view, Node, std::function<void()>,
                                              std::function<void()>) {
    return UNBUILT;
}
std::int64_t GameConfig::GetUtensilioId() const {
    return UNBUILT;
}
bool GameConfig::CanAddToppingToMain(int, int) const {
    return UNBUILT;
}
