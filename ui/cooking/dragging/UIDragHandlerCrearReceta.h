// An ingredient on its way into a new recipe, or out of it.
#pragma once
#include "ui/cooking/dragging/UIDragHandler.h"

namespace platform {
struct PointerEvent;
}  // namespace platform
namespace DAO {
struct Cocina_ingrediente_data;
}  // namespace DAO
class UICrearReceta;
class UIStoreOfFoodItem;

class UIDragHandlerCrearReceta : public UIDragHandler {
public:
    bool soyReceta = false;    // lies in the recipe, not in the pantry
    bool vengoDeDrop = false;  // found its place
    platform::Ref<UICrearReceta> uiReceta;
    platform::Ref<UIStoreOfFoodItem> foodItemRef;  // where it came from
    void init();
    const DAO::Cocina_ingrediente_data* GetIngrediente() const;
    void NoPuedoDrop(int c);
    void OnBeginD(platform::PointerEvent& event) override;
    void OnD(platform::PointerEvent& event) override;
    void OnEndD(platform::PointerEvent& event) override;
};
