// Food that a cook holds.
#pragma once
#include "world/objects/TActionObject.h"

namespace platform {
class Model;
}  // namespace platform
namespace DAO {
struct Cocina_ingrediente_data;
}  // namespace DAO
class PlayerStateManager;

class TGenericIngrediente : public TActionObject {
public:
    // Out of the kitchen's stock; it goes back by ObjectsLoader::DisposeIngredient.
    static platform::Ref<TGenericIngrediente> HandTo(const PlayerStateManager& cook,
                                                     const DAO::Cocina_ingrediente_data& ingredient);
    void SetParent(platform::SceneObject& parent);  // exactly there
    // As itself if its model has a "grip" to hold it by; otherwise as what its family has instead.
    void LookLike(const DAO::Cocina_ingrediente_data& ingredient);

    int ingredientFamily = 0;  // an IngredienteDAO::IngredientFamily

private:
    std::shared_ptr<platform::Model> ofFamily_;
};
