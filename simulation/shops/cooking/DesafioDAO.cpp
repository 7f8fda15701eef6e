#include "simulation/shops/cooking/DesafioDAO.h"

#include "data/DAOExcel.h"
#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Event.h"
#include "platform/core/Text.h"
#include "platform/core/Unbuilt.h"
#include "simulation/engine/Engine.h"

bool DesafioDAO::CanCreateDesafio() {
    return UNBUILT;
}
float DesafioDAO::GetTimeLeftNextDesafio() {
    return UNBUILT;
}
std::int64_t DesafioDAO::CreateDesafioData(const DAO::Event& event, int difficulty, bool debug) {
    DAO::Cocina_desafio_data& row = *DAO::DAOExcel::Cocina_desafio_data->New();
    row.Jugadores = row.Platos = "x_x_x";
    row.Dificultad = difficulty;
    row.Fecha_creacion = Engine::Get()->current_day;
    row.Save();
    return row.Id;
}
std::int64_t DesafioDAO::OrganizeDesafio(const DAO::Event& event, int difficulty, bool recorded) {
    // The same, with the organiser -1.
    return UNBUILT;
}
DesafioDAO::Row DesafioDAO::GetDesafioById(std::int64_t id) {
    return DAO::DAOExcel::Cocina_desafio_data->getByid(id);
}
DesafioDAO::Row DesafioDAO::GetDesafioData(const DAO::Event& event) {
    return GetDesafioById(event.Param1);
}
void DesafioDAO::UpdateDesafioData(DAO::Cocina_desafio_data& row, const Ids& players, const Ids& dishes,
                                   bool hasWater, std::int64_t scoreToBeat) {
    const auto write = [](std::string& slots, const Ids& ids) {
        if (!ids.empty()) slots.clear();
        for (const std::int64_t id : ids) slots += platform::Join(slots.empty() ? "" : "_", id);
    };
    write(row.Jugadores, players);
    write(row.Platos, dishes);
    row.Refresco = hasWater;
    row.Puntuacion_a_superar = scoreToBeat;
    row.Fecha_creacion = Engine::Get()->current_day;
    row.Save();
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
