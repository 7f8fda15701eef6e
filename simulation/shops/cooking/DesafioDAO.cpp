/*
 * Stores restaurant nights as rows of `Cocina_desafio_data` and works out what they cost and
 * bring. A night is created first and gets its cooks, dishes and score to beat later through
 * `UpdateDesafioData`. An event points to its night through `Param1`, and the kind of that event
 * tells the restaurant, a number from 0 to 2. That number selects the guests and the price, while
 * the score is turned into a mark that selects the multipliers for income and subscribers.
 */
#include "simulation/shops/cooking/DesafioDAO.h"

#include <algorithm>
#include <cmath>
#include <optional>

#include "data/DAOExcel.h"
#include "data/Slots.h"
#include "data/tables/Channel.h"
#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Event.h"
#include "data/tables/Game_balance_minigame.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/NarrativaCocina.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/OwnEvening.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

using DAO::Cocina_desafio_data;
using DAO::DAOExcel;

// ---- Planning a restaurant night.

static std::optional<float> LastOrganised() {
    std::optional<float> day;
    // Nights of other organisers don't count. The result stays empty if the player has organised
    // none, which keeps that case apart from a night on day 0.
    for (const Cocina_desafio_data* night : DAOExcel::Cocina_desafio_data->fill())
        if (night->Id_organizador == DesafioDAO::byThePlayer)
            day = std::max(day.value_or(0), night->Fecha_creacion);
    return day;
}

float DesafioDAO::GetTimeLeftNextDesafio() {
    return OwnEvening::DaysUntilNext(LastOrganised(), createDesafioFrequency);
}

bool DesafioDAO::CanCreateDesafio() {
    return GetTimeLeftNextDesafio() <= 0;
}

std::int64_t DesafioDAO::CreateDesafioData(int difficulty, bool recorded) {
    Cocina_desafio_data& night = *DAOExcel::Cocina_desafio_data->New();
    // Both lists start with three places, as many as `UpdateDesafioData` writes later.
    night.Jugadores = night.Platos = "x_x_x";
    night.Dificultad = difficulty;
    night.Grabar_video = recorded;
    night.Fecha_creacion = Engine::Get()->current_day;
    night.Save();
    return night.Id;
}

std::int64_t DesafioDAO::OrganizeDesafio(int difficulty, bool recorded) {
    Cocina_desafio_data& night = *GetDesafioById(CreateDesafioData(difficulty, recorded));
    // This mark makes the night count in `LastOrganised`, so from here on the player has to wait
    // `createDesafioFrequency` days for the next one.
    night.Id_organizador = byThePlayer;
    night.Save();
    return night.Id;
}

void DesafioDAO::UpdateDesafioData(Cocina_desafio_data& night, const Ids& players, const Ids& dishes,
                                   bool hasWater, std::int64_t scoreToBeat) {
    constexpr std::size_t slots = 3;
    // An empty list means "leave as it is", so cooks and dishes can be set in separate calls. The
    // water, the score to beat and the date below are overwritten each time.
    if (!players.empty()) night.Jugadores = DAO::WriteSlots(players, slots);
    if (!dishes.empty()) night.Platos = DAO::WriteSlots(dishes, slots);
    night.Refresco = hasWater;
    night.Puntuacion_a_superar = scoreToBeat;
    // Moves the night to today. For a night organised by the player, the wait for the next one is
    // therefore counted from the last update.
    night.Fecha_creacion = Engine::Get()->current_day;
    night.Save();
}

// ---- A night's event, restaurant, dishes, cooks and guests.

DesafioDAO::Row DesafioDAO::GetDesafioById(std::int64_t id) {
    return DAOExcel::Cocina_desafio_data->getByid(id);
}

DesafioDAO::Row DesafioDAO::GetDesafioData(const DAO::Event& event) {
    const Row night = GetDesafioById(event.Param1);
    // The missing night is only logged; the caller still gets null and has to check for it.
    if (!night)
        platform::LogError("Event ", event.Id, " names restaurant night ", event.Param1,
                           ", which isn't there");
    return night;
}

// Check the kind of event, too, because `Param1` of other kinds can hold the same number.
DAO::Link<DAO::Event> DesafioDAO::GetEvent(const Cocina_desafio_data& night) {
    // Accepts the kinds 29, 30 and 31, and returns the first event that fits.
    for (DAO::Event* event : DAOExcel::Event->fillByParam1(night.Id))
        if (event->Id_event >= firstRestaurantEvent && event->Id_event < firstRestaurantEvent + restaurants)
            return event;
    return nullptr;
}

int DesafioDAO::GetRestaurant(const Cocina_desafio_data& night) {
    const auto event = GetEvent(night);
    // Kind 30, for example, gives 30 - 29 = 1. A night without an event counts as being in
    // restaurant 0.
    return event ? int(event->Id_event - firstRestaurantEvent) : 0;
}

DesafioDAO::Ids DesafioDAO::GetDesafioPlatos(const Cocina_desafio_data& night) {
    return DAO::ReadSlots(night.Platos);
}

std::vector<platform::Ref<VidstarController>> DesafioDAO::GetDesafioPlayers(
    const Cocina_desafio_data& night) {
    std::vector<platform::Ref<VidstarController>> cooks;
    // Ids without a controller are left out, so the result can be shorter than the stored list and
    // its positions needn't match the slots.
    for (const std::int64_t id : DAO::ReadSlots(night.Jugadores))
        if (const auto cook = VidstarDAO::GetVidstarController(id)) cooks.push_back(cook);
    return cooks;
}

int DesafioDAO::GetGuests(int restaurant) {
    const auto& balance = *DAOExcel::Game_balance_minigame;
    // The order is that of the restaurant numbers: 0 reads `cooking_clients_restaurant_1`. A
    // number outside 0 to 2 makes `at` throw.
    const std::array guests{&balance.cooking_clients_restaurant_1, &balance.cooking_clients_restaurant_2,
                            &balance.cooking_clients_restaurant_3};
    return int((*guests.at(std::size_t(restaurant)))->Value);
}
int DesafioDAO::getNumeroComensales(const Cocina_desafio_data& night) {
    return GetGuests(GetRestaurant(night));
}

// ---- What a night costs and earns.

int DesafioDAO::calculateDesafioMark(std::int64_t score) {
    // Finds the first limit above the score; the mark is the one before it. A score of 3000 stops
    // at 4000, index 2, and gives mark 1, while 2999 gives 0. A negative score would give -1,
    // hence the `max`.
    const auto above = std::ranges::upper_bound(markMinScores, score);
    return std::max(0, int(above - markMinScores.begin()) - 1);
}

int DesafioDAO::calculateDesafioSalaPrice(int restaurant) {
    const Engine& engine = *Engine::Get();
    const auto firstNight = std::int64_t(NarrativaCocina::EPaso::Casa1_RestauranteFin);
    // The room costs nothing until this story step is completed. `calculateDesafioIncome`
    // multiplies by this price, so it is 0 until then as well.
    if (!engine.narrativa->IsPasoCompleted(firstNight)) return 0;
    return engine.vidstar->mainLevel * restaurantSalaMultiplier.at(std::size_t(restaurant));
}

float DesafioDAO::calculateDesafioIncome(int restaurant, const Cocina_desafio_data& night) {
    // At level 5 in restaurant 2 the price is 5 * 40 = 200. With difficulty 1 and a score of 5500,
    // which is mark 3, the income is 1 * 200 * 1.3 = 260. `Dificultad` has to be 0 to 2, or `at`
    // throws.
    return difficultyRewardMultiplier.at(std::size_t(night.Dificultad)) *
           float(calculateDesafioSalaPrice(restaurant)) *
           markRewardMultiplier.at(std::size_t(calculateDesafioMark(night.Puntuacion)));
}

int DesafioDAO::calculateNewSubscriptors(int restaurant, const Cocina_desafio_data& night) {
    constexpr float most = 2e9f;  // no `int` holds much more
    const int mark = calculateDesafioMark(night.Puntuacion);
    // The table holds percentages, hence the division by 100. Mark 3 stands for 3 percent of the
    // subscribers before the second multiplier, and mark 0 gives a negative share, so the channel
    // loses some.
    const float share = subscribersMarkMultiplier.at(std::size_t(mark)) / 100 *
                        difficultyRewardMultiplier.at(std::size_t(restaurant));
    // Clamp before the conversion, because converting a float that doesn't fit into an `int` is
    // undefined behaviour.
    return int(std::clamp(share * float(ChannelDAO::getChannel()->Subscribers), -most, most));
}
