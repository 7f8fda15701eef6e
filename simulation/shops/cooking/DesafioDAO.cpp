#include "simulation/shops/cooking/DesafioDAO.h"

#include "platform/core/Unbuilt.h"

bool DesafioDAO::CanCreateDesafio() {
    return UNBUILT;
}
float DesafioDAO::GetTimeLeftNextDesafio() {
    return UNBUILT;
}
std::int64_t DesafioDAO::CreateDesafioData(const DAO::Event& event, int difficulty, bool debug) {
    // Players and dishes "x_x_x", score 0, created today.
    return UNBUILT;
}
std::int64_t DesafioDAO::OrganizeDesafio(const DAO::Event& event, int difficulty, bool recorded) {
    // The same, with the organiser -1.
    return UNBUILT;
}
DesafioDAO::Row DesafioDAO::GetDesafioById(std::int64_t id) {
    return UNBUILT;
}
DesafioDAO::Row DesafioDAO::GetDesafioData(const DAO::Event& event) {
    // By its Param1.
    return UNBUILT;
}
void DesafioDAO::UpdateDesafioData(DAO::Cocina_desafio_data& row, const Ids& players, const Ids& dishes,
                                   bool hasWater, std::int64_t scoreToBeat) {
    // Joined by "_"; empty ones stay as they are. Created today.
    UNBUILT;
}
DesafioDAO::Ids DesafioDAO::GetDesafioPlatos(const DAO::Cocina_desafio_data& row) {
    // Without "x".
    return UNBUILT;
}
std::vector<platform::Ref<VidstarController>> DesafioDAO::GetDesafioPlayers(
    const DAO::Cocina_desafio_data& row) {
    return UNBUILT;
}
int DesafioDAO::getNumeroComensales(const DAO::Cocina_desafio_data& row) {
    // cooking_clients_restaurant_1 to 3, by the type of its event: 15 the second, 16 the third.
    return UNBUILT;
}
int DesafioDAO::calculateDesafioMark(std::int64_t score) {
    // The last of markMinScores that it reaches.
    return UNBUILT;
}
int DesafioDAO::calculateDesafioSalaPrice(int restaurant) {
    // 0 until the story has been through Casa1_RestauranteFin; then the level * restaurantSalaMultiplier.
    return UNBUILT;
}
float DesafioDAO::calculateDesafioIncome(int restaurant, const DAO::Cocina_desafio_data& row) {
    // difficultyRewardMultiplier * the rent * markRewardMultiplier.
    return UNBUILT;
}
int DesafioDAO::calculateNewSubscriptors(int restaurant, const DAO::Cocina_desafio_data& row) {
    // subscribersMarkMultiplier / 100 * difficultyRewardMultiplier of the restaurant * the channel's
    // subscribers.
    return UNBUILT;
}
