// Books what was bought for a day; the delivery system brings it.
#pragma once
#include <cstdint>

namespace DAO {
struct Cocina_receta;
struct Cocina_utensilio_data;
struct Gaming_game;
struct Instrument_data;
struct Moda_set;
struct Moda_shop_data;
struct Music_song;
}  // namespace DAO

class DeliveryDataDAO {
public:
    static void AddDecoDelivery(std::int64_t id, float date);
    static void AddTechDelivery(std::int64_t id, int group, float date);
    static void AddGameDelivery(const DAO::Gaming_game& game, float date);
    static void AddConsoleDelivery(std::int64_t platform, int group, float date);
    static void AddInstrumentDelivery(const DAO::Instrument_data& instrument, int group, float date);
    static void AddSongDelivery(const DAO::Music_song& song, float date);
    static void AddUtensilioDelivery(const DAO::Cocina_utensilio_data& utensilio, int group, float date);
    static void AddRecetaDelivery(const DAO::Cocina_receta& receta, float date);
    static void AddModaSetDelivery(const DAO::Moda_set& set, float date);
    static void AddModaToolDelivery(const DAO::Moda_shop_data& tool, int position, float date);
};
