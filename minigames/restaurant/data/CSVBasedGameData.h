// Read from the tables "Tools", "Dishes", "Clients" and "Moods".
#pragma once
#include "minigames/restaurant/data/BaseGameData.h"

class CSVBasedGameData : public BaseGameData {
public:
    void LoadTools() override;
    void LoadMains() override;
    void LoadToppings() override;
    void LoadDishes() override;
    void LoadClientMoods() override;
    void LoadClients(int comensalesNumber) override;
};
