// Read from the tables "Tools", "Dishes", "Clients" and "Moods" in assets/Cocina/Data.
#pragma once
#include "minigames/restaurant/data/BaseGameData.h"
#include "minigames/restaurant/data/KitchenTable.h"

class CSVBasedGameData : public BaseGameData {
public:
    void LoadTools() override;
    void LoadMains() override;
    void LoadToppings() override;
    void LoadDishes() override;
    void LoadClientMoods() override;
    void LoadClients(int comensalesNumber) override;

private:
    const KitchenTable& DishTable();  // mains, toppings and dishes all stand in it
    std::optional<KitchenTable> dishes_;
};
