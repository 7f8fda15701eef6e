// The twenty shelves of the pantry.
#pragma once
#include <string>
#include <vector>

#include "platform/scene/Component.h"
#include "simulation/shops/cooking/IngredienteDAO.h"

class UIStoreOfFoodItem;

class UIPantryShelves : public platform::Component {
public:
    static std::vector<IngredienteDAO::Slot> WhatIsThere();
    void Show(const std::vector<IngredienteDAO::Slot>& pantry);
    const std::vector<platform::Ref<UIStoreOfFoodItem>>& GetShelves() const { return slotList; }

    std::string ingredientItem;  // set by its template: that of a shelf

private:
    std::vector<platform::Ref<UIStoreOfFoodItem>> slotList;
};
