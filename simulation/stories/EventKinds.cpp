#include "simulation/stories/EventKinds.h"

#include <array>

#include "platform/core/EnumTable.h"
#include "services/online/Logros.h"

static constexpr auto eventKinds = [] {
    using enum EventDAO::EType;
    using enum LogroID;
    using enum EventKind::Trait;
    constexpr std::string_view restaurant = "cook_minigame_create_restaurant",
                               catwalk = "_ui_moda_create_catwalk";
    return std::to_array<EventKind>({
        {Disco, "discoteca", "disco", "disco", "mis_go_disco", NONE, CompanyComes | BeginsIdle},
        {Cine, "Photocall", "cine", "cinema", "mis_go_cinema", NONE, CompanyComes},
        {Feria1, "convenciones1", "gameworld", "fair", "", NONE, CompanyComes},
        {Feria2, "convenciones2", "kanto", "fair", "", NONE, CompanyComes},
        {Feria3, "convenciones3", "vg", "fair", "", NONE, CompanyComes},
        {Presentacion, "sala_actes", "launch", "advert", "mis_go_presentation"},
        {Yate, "barco", "boat", "boat", "", NONE, BeginsIdle},
        {JugarCasa, "", "normal", "party"},
        {FiestaCasa, "", "normal", "party"},
        {Boda, "Cinematica Boda", "boda", "ring", "", NONE, BeginsIdle},
        {Premio, "entrega premio", "award", "award"},
        {Concierto1, "Sala_Conciertos_00", "concert", "concert", "mis_go_concert", ACH_CONCERT1,
         CompanyComes},
        {Concierto2, "Sala_Conciertos_01", "concert", "concert", "mis_go_concert", ACH_CONCERT2,
         CompanyComes},
        {Concierto3, "Sala_Conciertos_02", "concert", "concert", "mis_go_concert"},
        {Restaurante1, "CocinaMinigame", "restaurante", restaurant, "mis_go_restaurant", ACH_RESTAURANT1},
        {Restaurante2, "CocinaMinigame_01", "restaurante", restaurant, "mis_go_restaurant", ACH_RESTAURANT2},
        {Restaurante3, "CocinaMinigame_02", "restaurante", restaurant, "mis_go_restaurant"},
        {Pasarela1, "Moda_Camerino", "fashion", catwalk, "mis_go_ModaShow"},
        {Pasarela2, "Moda_Camerino", "fashion", catwalk, "mis_go_ModaShow"},
        {Pasarela3, "Moda_Camerino", "fashion", catwalk, "mis_go_ModaShow"},
        {ModaStudio, "Moda_EstudioFotografia", "fashion", "photo", "mis_go_Estudio_Fotografia", NONE,
         CompanyComes},
    });
}();
static_assert(platform::HasRowOfEach(eventKinds, &EventKind::type), "each EType has its row, in order");

const EventKind& EventKind::Of(EventDAO::EType type) {
    return eventKinds.at(std::size_t(type));
}
