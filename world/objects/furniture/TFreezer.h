// The fridge: to eat what is there, and to buy more.
#pragma once
#include <string>
#include <vector>

#include "world/objects/TActionObject.h"

namespace DAO {
struct Food_data;
}

class TFreezer : public TActionObject {
public:
    static constexpr int eat = 0;  // an option of its menu

    void Start() override;
    void ClickedObject(platform::vec3 point) override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;

    std::string dish, drink;                   // templates of what one holds while eating
    std::string cooked;                        // the model on the dish of who chose no food
    std::vector<const DAO::Food_data*> foods;  // as the menu shows them
};
