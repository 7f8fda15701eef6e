// Achievements for collections: every item of a kind, or one of each kind from a season.
#include "data/DAOExcel.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Cloth_owned.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Decoration_owned.h"
#include "data/tables/Food_data.h"
#include "data/tables/Food_owned.h"
#include "data/tables/Vidstar.h"
#include "services/online/Logros.h"
#include "services/seasons/SeasonCustomizer.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;

void Engine::CheckLogroSeasons() {
    switch (SeasonCustomizer::GetCurrentSeason()) {
        case SeasonName::Halloween:
            return CheckLogroHalloween();
        case SeasonName::Christmas:
            return CheckLogroChristmas();
        case SeasonName::Easter:
            return CheckLogroEaster();
        case SeasonName::Lunar:
            return CheckLogroLunar();
        case SeasonName::Summer:
            return CheckLogroSummer();
        case SeasonName::Autumn:
            return CheckLogroAutumn();
        case SeasonName::Spring:
            return CheckLogroSpring();
        case SeasonName::None:
            return;
    }
}
void Engine::CheckLogroHalloween() {
    CheckLogroSeason(SeasonName::Halloween, LogroID::ACH_HALLOWEEN);
}
void Engine::CheckLogroChristmas() {
    CheckLogroSeason(SeasonName::Christmas, LogroID::ACH_CRHISTMAS);
}
void Engine::CheckLogroEaster() {
    CheckLogroSeason(SeasonName::Easter, LogroID::ACH_EASTER);
}
void Engine::CheckLogroLunar() {
    CheckLogroSeason(SeasonName::Lunar, LogroID::ACH_LUNAR);
}
void Engine::CheckLogroSummer() {
    CheckLogroSeason(SeasonName::Summer, LogroID::ACH_SUMMER);
}
void Engine::CheckLogroAutumn() {
    CheckLogroSeason(SeasonName::Autumn, LogroID::ACH_AUTUMN);
}
void Engine::CheckLogroSpring() {
    CheckLogroSeason(SeasonName::Spring, LogroID::ACH_SPRING);
}

template <class Owned, class Item>
static bool HasOneOf(const auto& owned, std::int64_t Owned::* item, const auto& items, auto Item::* season,
                     SeasonName wanted) {
    for (const Owned* row : owned.fill()) {
        const Item* found = items.getByid(row->*item);
        if (found && found->*season == decltype(found->*season)(int(wanted))) return true;
    }
    return false;
}

// For the achievement, the player must own a garment, a decoration and a food of the season.
void Engine::CheckLogroSeason(SeasonName season, LogroID achievement) {
    if (HasOneOf(*DAOExcel::Cloth_owned, &DAO::Cloth_owned::Id_cloth, *DAOExcel::Cloth_item,
                 &DAO::Cloth_item::Real_world_events, season) &&
        HasOneOf(*DAOExcel::Decoration_owned, &DAO::Decoration_owned::Id_decoration,
                 *DAOExcel::Decoration_item, &DAO::Decoration_item::Season, season) &&
        HasOneOf(*DAOExcel::Food_owned, &DAO::Food_owned::Id_food, *DAOExcel::Food_data,
                 &DAO::Food_data::Season, season))
        Logros::Unlock(achievement);
}

void Engine::checkLogroFullInstrumentos() {
    if (InstrumentDAO::GetALLNotOwnedInstruments().empty()) Logros::Unlock(LogroID::ACH_FULL_INSTRUMENTOS);
}
void Engine::checkLogroFullUtensilios() {
    if (UtensilioDAO::GetALLNotOwnedUtensilios().empty()) Logros::Unlock(LogroID::ACH_FULL_UTENSILIOS);
}
void Engine::checkLogroFullRopa() {
    if (ClothDAO::GetAllNotOwnedNonSeason(int(vidstar->data->Sex)).empty())
        Logros::Unlock(LogroID::ACH_FULL_ROPA);
}
void Engine::checkLogroFullDeco() {
    if (DecorationDAO::GetAllNonSeasonNonOwnedItems().empty()) Logros::Unlock(LogroID::ACH_FULL_DECO);
}
