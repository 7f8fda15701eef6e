// A place for an ingredient in the new recipe.
#pragma once
#include <functional>

#include "platform/ui/Control.h"

namespace DAO {
struct Cocina_ingrediente_data;
}  // namespace DAO
namespace platform {
class Draggable;
class DropArea;
class Image;
class Label;
}  // namespace platform
class UIWeight;

class UISelectedIngredientItem : public platform::Control {
public:
    void Init(const DAO::Cocina_ingrediente_data* ingredient, bool isOpen);  // none: it is empty

    // ---- Set by its template.
    platform::Ref<platform::Image> ingredientImage;
    platform::Ref<platform::Draggable> dragHandler;
    platform::Ref<platform::DropArea> slotEndDragHandler;
    platform::Ref<platform::Label> nameText;
    platform::Ref<UIWeight> weight;
    platform::Ref<platform::SceneObject> slotBlock, plus;

    float FocusRadius() const override { return 24; }

protected:
    void Paint(platform::Painter& painter, const platform::Rect& box) override;
};
