#include "simulation/scene/Moving.h"

#include "data/DAOExcel.h"
#include "data/tables/Game_balance_narrativa.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/HouseData.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"

float Moving::Price() {
    constexpr std::size_t onTheMoon = 5;
    const auto next = std::size_t(Engine::Get()->current_house + 1);
    if (next == onTheMoon && Engine::GetChannelType() == ChannelType::Moda)
        return float(DAO::DAOExcel::Game_balance_narrativa->ModaCasa5_PriceChangeHouse->Value);
    return next < HouseData::moneyReq.size() ? float(HouseData::moneyReq[next]) : 0;
}

bool Moving::Begin() {
    Engine& engine = *Engine::Get();
    if (!engine.SpendMoney(Price())) return false;
    if (engine.current_house == 1)
        engine.narrativa->OnChangeHouseEvent(1);  // leaving the flat is a step of the story
    else
        Game::instance->ChangeHouse(-1);
    return true;
}
