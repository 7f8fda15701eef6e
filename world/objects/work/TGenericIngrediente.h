// Food that a cook holds.
#pragma once
#include "world/objects/TActionObject.h"

class TGenericIngrediente : public TActionObject {
public:
    void SetParent(platform::SceneObject& parent);  // exactly there

    int ingredientFamily = 0;  // an IngredienteDAO::IngredientFamily
};
