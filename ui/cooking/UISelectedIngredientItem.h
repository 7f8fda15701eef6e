// A place for an ingredient in the new recipe.
#pragma once
#include <cstdint>

#include "platform/scene/Component.h"

namespace DAO {
struct Cocina_ingrediente_data;
}  // namespace DAO

class UISelectedIngredientItem : public platform::Component {
public:
    const DAO::Cocina_ingrediente_data* ingredient = nullptr;
    int PesoIngrediente = 0;
    void Init();
    void DefaultUI();
    void ShowWeight(std::int64_t ingr);
    void AddIngredientData();
    void OnButtonClick();
};
