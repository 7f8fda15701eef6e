// A small fixed set, to try things.
#pragma once
#include "minigames/restaurant/data/BaseGameData.h"

// Offers game data without reading a table; Mains and Toppings stay empty, because their loaders
// do nothing and only the names are kept.
class DummyGameData : public BaseGameData {
public:
    DummyGameData();
    void LoadTools() override;
    void LoadMains() override {}
    void LoadToppings() override {}
    void LoadDishes() override;
    void LoadClientMoods() override;
    void LoadClients(int comensalesNumber) override;

    std::vector<std::string> m_toolNames, m_mainNames, m_toppingNames, m_dishesData, m_clientsData;
};
