// What a new level brings, as the popup lists it.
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
#include "simulation/video/cards/CardsDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

using DAO::DAOExcel;
using Icon = DataLevelUpItem::IconTypes;

std::vector<DataLevelUpItem> VidstarDAO::GetItemsForLevel(int level) {
    std::vector<DataLevelUpItem> items;
    const auto add = [&](Icon icon, int count, std::string_view textKey) {
        if (count < 1) return;
        DataLevelUpItem& item = items.emplace_back();
        item.iconType = icon;
        item.numItems = count;
        item.extraText = LocaleManager::getLiteral(textKey, "n", platform::Join(count));
    };
    const auto addRows = [&](Icon icon, const auto& rows, auto levelOf, std::string_view textKey) {
        add(icon, int(std::ranges::count_if(rows, [&](const auto* row) { return row->*levelOf == level; })),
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
    add(Icon::Cartas, CardsDAO::GetNumCardsOnLevel(reached) - CardsDAO::GetNumCardsOnLevel(reached - 1),
        "num_new_cards");
    add(Icon::Bombillas,
        int(VideoMaker::getMaxEnergyPoints(reached + 1) - VideoMaker::getMaxEnergyPoints(reached)),
        "num_new_energy");
    addRows(Icon::Ropa, DAOExcel::Cloth_item->fill(), &DAO::Cloth_item::Level, "num_new_cloth");
    addRows(Icon::Ordenadores, DAOExcel::Technology_item->fill(), &DAO::Technology_item::Level,
            "num_new_pccomp");
    addRows(Icon::Decoracion, DAOExcel::Decoration_item->fill(), &DAO::Decoration_item::Level,
            "num_new_deco");
    addRows(Icon::Comida, DAOExcel::Food_data->fill(), &DAO::Food_data::Level, "num_new_food");
    if (Engine::GetChannelType() == ChannelType::Music)
        addRows(Icon::Instruments, DAOExcel::Instrument_data->fill(), &DAO::Instrument_data::Min_level,
                "num_new_instrument");
    if (Engine::GetChannelType() == ChannelType::Cocina)
        addRows(Icon::Ingredients, DAOExcel::Cocina_ingrediente_data->fill(),
                &DAO::Cocina_ingrediente_data::Nivel_minimo, "num_new_ingredient");
    return items;
}
