#include "simulation/market/DeliveryDataDAO.h"

#include "data/DAOExcel.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Delivery_data.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Music_song.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DeliverySystem.h"

using TYPE = DeliverySystem::Item::TYPE;

static void Book(TYPE type, std::int64_t id, int where, float date) {
    DAO::Delivery_data* row = DAO::DAOExcel::Delivery_data->New();
    row->Id_savegame = Engine::savegame;
    row->Type = int(type);
    row->Delivery_day = date;
    row->Reference_id1 = id;
    row->Reference_id2 = where;
    row->Save();
    if (const auto engine = Engine::Get()) engine->deliverySystem->SetDeliveries();
}

void DeliveryDataDAO::AddDecoDelivery(std::int64_t id, float date) {
    Book(TYPE::DECORATION, id, 0, date);
}
void DeliveryDataDAO::AddTechDelivery(std::int64_t id, int group, float date) {
    Book(TYPE::TECH, id, group, date);
}
void DeliveryDataDAO::AddGameDelivery(const DAO::Gaming_game& game, float date) {
    Book(TYPE::GAME, game.Id, 0, date);
}
void DeliveryDataDAO::AddConsoleDelivery(std::int64_t platform, int group, float date) {
    Book(TYPE::CONSOLE, platform, group, date);
}
void DeliveryDataDAO::AddInstrumentDelivery(const DAO::Instrument_data& instrument, int group, float date) {
    Book(TYPE::INSTRUMENT, instrument.Id, group, date);
}
void DeliveryDataDAO::AddSongDelivery(const DAO::Music_song& song, float date) {
    Book(TYPE::SONG, song.Id, 0, date);
}
void DeliveryDataDAO::AddUtensilioDelivery(const DAO::Cocina_utensilio_data& utensilio, int group,
                                           float date) {
    Book(TYPE::UTENSILIO, utensilio.Id, group, date);
}
void DeliveryDataDAO::AddRecetaDelivery(const DAO::Cocina_receta& receta, float date) {
    Book(TYPE::RECETA, receta.Id, 0, date);
}
void DeliveryDataDAO::AddModaSetDelivery(const DAO::Moda_set& set, float date) {
    Book(TYPE::CONJUNTO, set.Id, 0, date);
}
void DeliveryDataDAO::AddModaToolDelivery(const DAO::Moda_shop_data& tool, int position, float date) {
    Book(TYPE::MODA_TOOL, tool.Id, position, date);
}
