// Lists what a new level brings, for the popup.
#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Food_data.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Technology_item.h"
#include "platform/core/Text.h"
#include "services/interface/DataLevelUpItem.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/shops/FoodDAO.h"
#include "simulation/shops/TechnologyOffers.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/video/cards/CardsDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

using DAO::DAOExcel;
using Icon = DataLevelUpItem::IconTypes;

std::vector<DataLevelUpItem> VidstarDAO::GetItemsForLevel(int level) {
    std::vector<DataLevelUpItem> items;
    const auto add = [&](Icon icon, std::ptrdiff_t count, std::string_view textKey) {
        if (count < 1) return;
        DataLevelUpItem& item = items.emplace_back();
        item.iconType = icon;
        item.numItems = int(count);
        item.extraText = LocaleManager::getLiteral(textKey, "n", platform::Join(count));
    };
    // Adds an entry that says how many of the things on sale are new at this level, if there are any.
    const auto addNew = [&](Icon icon, const auto& onSale, auto levelOf, std::string_view textKey) {
        add(icon, std::ranges::count_if(onSale, [&](const auto* row) { return row->*levelOf == level; }),
            textKey);
    };
    constexpr int skillLevels[] = {2, 4, 6, 8, 10, 14, 18, 26};
    if (level % 2 == 1 && VidstarController::canGetMoreTalentPoints(level)) {
        add(Icon::Talent, 1, "num_new_talents");
    } else if (std::ranges::count(skillLevels, level)) {
        const std::string key = platform::Join("_passives_leve", level);
        DataLevelUpItem& item = items.emplace_back();
        item.iconType = Icon::Skill;
        item.sUp = LocaleManager::getLiteral("_new_skill");
        item.extraText = LocaleManager::getLiteral(key + "_desc");
        item.extraTitle = LocaleManager::getLiteral(key + "_title");
    }
    const int reached = Engine::Get()->vidstar->mainLevel;
    const auto spark = [](int of) { return int(VideoMaker::getMaxEnergyPoints(float(of))); };
    add(Icon::Cartas, CardsDAO::GetNumCardsOnLevel(reached) - CardsDAO::GetNumCardsOnLevel(reached - 1),
        "num_new_cards");
    add(Icon::Bombillas, spark(reached) - spark(reached - 1), "num_new_energy");
    addNew(Icon::Ropa, ClothDAO::GetStoreClothes(reached), &DAO::Cloth_item::Level, "num_new_cloth");
    TechnologyDAO::Items parts = TechnologyOffers::For(0);
    // `TechnologyOffers::For` also lists the parts that the player owns already. Leave them out.
    std::erase_if(parts, [](const auto* part) { return TechnologyOffers::FindOwned(*part, 0); });
    addNew(Icon::Ordenadores, parts, &DAO::Technology_item::Level, "num_new_pccomp");
    addNew(Icon::Decoracion, DecorationDAO::GetItems(), &DAO::Decoration_item::Level, "num_new_deco");
    addNew(Icon::Comida, FoodDAO::GetStoreFoods(), &DAO::Food_data::Level, "num_new_food");
    if (Engine::GetChannelType() == ChannelType::Music)
        addNew(Icon::Instruments, DAOExcel::Instrument_data->fill(), &DAO::Instrument_data::Min_level,
               "num_new_instrument");
    if (Engine::GetChannelType() == ChannelType::Cocina)
        addNew(Icon::Ingredients, DAOExcel::Cocina_ingrediente_data->fill(),
               &DAO::Cocina_ingrediente_data::Nivel_minimo, "num_new_ingredient");
    return items;
}
