// What a script can ask for on a cooking channel.
//     restaurant=0    a night of the player's own, now, in restaurant 0 to 2
//     dish=4          one more dish on its menu, by its number; a burger is always on it
//     teammate=1      so many teammates cook, too
//     fizz=1          soft drinks are served
//     film_it=1       the night is recorded
//     cooks=0         the night is played by the computer, and well, with the mouse (0) or the gamepad (1)
#include "data/DAOExcel.h"
#include "data/Slots.h"
#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Event.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/vidstar/VidstarController.h"
#include "tools/scenes/PreparedGame.h"
#include "tools/scenes/StandInCook.h"

using PreparedGame::Setting;

namespace {

DAO::Cocina_desafio_data& NewestNight() {
    return *DAO::DAOExcel::Cocina_desafio_data->FillData().back();
}

const Setting restaurant("restaurant", [](Engine& engine, double which) {
    DAO::Event& event = *DAO::DAOExcel::Event->New();
    event.Id_event = DesafioDAO::firstRestaurantEvent + std::int64_t(which);
    event.Day = engine.current_day + .02f;
    event.Name = LocaleManager::getLiteral(platform::Join("DesafioCocina_", int(which)));
    event.Friends_ids = "10_x_x";
    event.Id_savegame = Engine::GetSavegame();
    event.Payed = event.Is_game = 1;
    event.Param1 = DesafioDAO::OrganizeDesafio(0, false);
    event.Save();
    NewestNight().Precio_pagado = DesafioDAO::calculateDesafioSalaPrice(int(which));
    DesafioDAO::UpdateDesafioData(NewestNight(), {engine.vidstar->GetID(), -1, -1}, {0, -1, -1}, false, 0);
    engine.events->SyncEvents();
});
const Setting dish("dish", [](Engine&, double number) {
    DesafioDAO::Ids menu = DesafioDAO::GetDesafioPlatos(NewestNight());
    menu.push_back(std::int64_t(number));
    DesafioDAO::UpdateDesafioData(NewestNight(), {}, menu, NewestNight().Refresco == 1, 0);
});
const Setting teammate("teammate", [](Engine& engine, double count) {
    DesafioDAO::Ids cooks;
    for (const auto& one : engine.collaborators->collaborators)
        if (std::ssize(cooks) <= std::ptrdiff_t(count)) cooks.push_back(one->GetID());
    DesafioDAO::UpdateDesafioData(NewestNight(), cooks, {}, NewestNight().Refresco == 1, 0);
});
const Setting fizz("fizz", [](Engine&, double) { NewestNight().Refresco = 1; });
const Setting film("film_it", [](Engine&, double) {
    DAO::Cocina_desafio_data& night = NewestNight();
    night.Grabar_video = 1;
    night.Precio_pagado += DesafioDAO::restaurantRecPrices.at(std::size_t(DesafioDAO::GetRestaurant(night)));
});
const Setting cooks("cooks",
                    [](Engine&, double device) { StandInCook::Hire(StandInCook::Device(int(device))); });

}  // namespace
