#include "simulation/shops/cooking/RestaurantPlan.h"

#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Cocina_minijuego_tema_alimento.h"
#include "data/tables/Event.h"
#include "platform/core/Text.h"
#include "services/interface/Tutorial.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/Paso.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/OwnEvening.h"

using DAO::DAOExcel;

static bool IsBetween(Paso begun, Paso over, float since) {
    const Narrativa& story = *Engine::Get()->narrativa;
    return story.IsPasoCompleted(begun) &&
           (!story.IsPasoCompleted(over) || story.GetDateOfPaso(over) >= since);
}
static bool IsFestival(float since = RestaurantPlan::never) {
    return IsBetween(Paso::Casa5_Festival, Paso::Casa5_FestivalFin, since);
}
static bool IsOnMoon(float since = RestaurantPlan::never) {
    return IsBetween(Paso::Casa6_Inicio, Paso::Casa6_RestauranteEspacial, since);
}

int RestaurantPlan::LargestRestaurant() {
    const int house = Engine::Get()->current_house;
    return house < 3 ? 0 : house < 5 ? 1 : 2;
}
bool RestaurantPlan::IsContest(float since) {
    return IsFestival(since) || IsOnMoon(since);
}
int RestaurantPlan::ContestRestaurant() {
    return IsFestival() ? 1 : 2;
}

int RestaurantPlan::HowDishesSuit(std::int64_t topic, std::span<const std::int64_t> dishes) {
    const auto rows = DAOExcel::Cocina_minijuego_tema_alimento->fill();
    std::int64_t sum = 0;
    for (const std::int64_t dish : dishes) {
        const auto row = std::ranges::find_if(
            rows, [=](const auto* one) { return one->Tema == topic && one->Alimento == dish; });
        if (row != rows.end()) sum += (*row)->Booster - (*row)->Detractor;
    }
    return int(sum);
}

RestaurantPlan::Dificultad RestaurantPlan::Difficulty() const {
    struct Limits {
        int medium, hard;  // a strain above this limit is medium, or hard
    };
    constexpr std::array<Limits, 3> ofRestaurant{{{0, 9999}, {-10, 10}, {-9999, 0}}};
    constexpr int waterAdds = 5;
    const int strain = (hasWater ? waterAdds : 0) - (day > 0 ? Patience() : 0);
    const Limits& limits = ofRestaurant.at(std::size_t(restaurant));
    return strain > limits.hard     ? Dificultad::Alta
           : strain > limits.medium ? Dificultad::Media
                                    : Dificultad::Baja;
}

static bool IsLesson() {  // the tutorial's first restaurant night, which is free
    return Tutorial::IsRunning() && !Tutorial::IsPostTutorialfinished(PostTutorial::CrearRestaurante);
}
int RestaurantPlan::Rent() const {
    return IsLesson() ? 0 : DesafioDAO::calculateDesafioSalaPrice(restaurant);
}
int RestaurantPlan::Cost() const {
    const bool paysFilm = isRecorded && !IsLesson();
    return Rent() + (paysFilm ? DesafioDAO::restaurantRecPrices.at(std::size_t(restaurant)) : 0);
}

void RestaurantPlan::WriteInto(DAO::Cocina_desafio_data& night, std::int64_t scoreToBeat) const {
    night.Tema_del_dia = int(Topic());
    night.Dificultad = int(Difficulty());
    night.Grabar_video = isRecorded;
    DesafioDAO::UpdateDesafioData(night, {cooks.begin(), cooks.end()}, {dishes.begin(), dishes.end()},
                                  hasWater, scoreToBeat);
}

bool RestaurantPlan::Book() const {
    Engine& engine = *Engine::Get();
    const int cost = Cost();
    if (!CanPay(float(cost))) return false;
    if (cost > 0) engine.PayConcertCreation(float(cost));

    DAO::Event& event = *DAOExcel::Event->New();
    event.Id_event = DesafioDAO::firstRestaurantEvent + restaurant;
    event.Day = EventDAO::AtItsHour(EventDAO::GetType(event), float(day));
    event.Name = LocaleManager::getLiteral(platform::Join("DesafioCocina_", restaurant));
    event.Friends_ids = "10_x_x";
    event.Id_savegame = Engine::GetSavegame();
    event.Payed = event.Is_game = 1;
    event.Param1 = DesafioDAO::OrganizeDesafio(int(Difficulty()), isRecorded);
    event.Save();
    const bool isLastContest = engine.current_house == 5 && IsOnMoon();
    DAO::Cocina_desafio_data& night = *DesafioDAO::GetDesafioData(event);
    night.Precio_pagado = cost;
    WriteInto(night, isLastContest);

    OwnEvening::NoteInAgenda(event, engine.current_day + DesafioDAO::createDesafioFrequency,
                             "cook_new_minigame_available", "Noconcierto");
    engine.events->SyncEvents();
    return true;
}

void RestaurantPlan::Complete(DAO::Cocina_desafio_data& offered) const {
    DAO::Event& event = *DesafioDAO::GetEvent(offered);
    event.Id_event = DesafioDAO::firstRestaurantEvent + restaurant;
    event.Cost = 0;  // the player cooks there, and so needs no ticket
    event.Payed = event.Read = 1;
    event.Save();
    Engine::Get()->events->SyncEvents();
    offered.Paciencia_tipo = Patience();
    WriteInto(offered, offered.Puntuacion_a_superar);
}
