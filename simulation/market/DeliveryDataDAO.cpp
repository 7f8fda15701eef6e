#include "simulation/market/DeliveryDataDAO.h"

#include "platform/core/Unbuilt.h"

void DeliveryDataDAO::AddDecoDelivery(std::int64_t id, float date) {
    UNBUILT;
}
void DeliveryDataDAO::AddTechDelivery(std::int64_t id, int group, float date) {
    UNBUILT;
}
void DeliveryDataDAO::AddGameDelivery(const DAO::Gaming_game& game, float date) {
    UNBUILT;
}
void DeliveryDataDAO::AddConsoleDelivery(std::int64_t platform, int group, float date) {
    UNBUILT;
}
void DeliveryDataDAO::AddInstrumentDelivery(const DAO::Instrument_data& instrument, int group, float date) {
    UNBUILT;
}
void DeliveryDataDAO::AddSongDelivery(const DAO::Music_song& song, float date) {
    UNBUILT;
}
void DeliveryDataDAO::AddUtensilioDelivery(const DAO::Cocina_utensilio_data& utensilio, int group,
                                           float date) {
    UNBUILT;
}
void DeliveryDataDAO::AddRecetaDelivery(const DAO::Cocina_receta& receta, float date) {
    UNBUILT;
}
void DeliveryDataDAO::AddModaSetDelivery(const DAO::Moda_set& set, float date) {
    UNBUILT;
}
void DeliveryDataDAO::AddModaToolDelivery(const DAO::Moda_shop_data& tool, int position, float date) {
    UNBUILT;
}
