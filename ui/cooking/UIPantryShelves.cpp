/*
 * Reads the pantry's slots and shows each on a shelf of its own, slot i on shelf i.
 */
#include "ui/cooking/UIPantryShelves.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "simulation/market/HouseData.h"
#include "ui/cooking/UIStoreOfFoodItem.h"

COMPONENT(UIPantryShelves, ingredientItem)

std::vector<IngredienteDAO::Slot> UIPantryShelves::WhatIsThere() {
    return IngredienteDAO::initializeIngredientSlots(HouseData::slotsDespensa);
}

void UIPantryShelves::Show(const std::vector<IngredienteDAO::Slot>& pantry) {
    // Shelves are made only when there are too few. Later calls refill the same objects, so
    // listeners put on them stay valid.
    while (slotList.size() < pantry.size())
        slotList.emplace_back(&platform::World::Get()
                                   .Instantiate(ingredientItem, &GetObject())
                                   .NeedComponent<UIStoreOfFoodItem>());
    for (std::size_t i = 0; i < pantry.size(); ++i) slotList[i]->Init(pantry[i]);
}
