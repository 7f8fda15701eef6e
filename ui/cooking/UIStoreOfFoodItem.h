// One shelf of the pantry: as many of an ingredient as it holds. The pointer can pick one up.
#pragma once
#include "platform/ui/Control.h"
#include "simulation/shops/cooking/IngredienteDAO.h"

namespace platform {
class Draggable;
class Image;
class Label;
class Tag;
}  // namespace platform
class UIWeight;

class UIStoreOfFoodItem : public platform::Control {
public:
    void Init(const IngredienteDAO::Slot& slot);
    void setActive(bool mayPress, bool mayDrag);
    void ShowTooWeight(bool tooHeavy);
    const IngredienteDAO::Slot& GetSlot() const { return slot_; }

    bool takesAll = false;  // the pointer lifts all of them, not one

    // ---- Set by its template. `loose` is the one that the pointer takes away.
    platform::Ref<platform::Image> ingredientImage, loose;
    platform::Ref<platform::Draggable> dragHandler;
    platform::Ref<platform::Label> nameText;
    platform::Ref<platform::Tag> QuantityText;
    platform::Ref<UIWeight> weight;

    void Awake() override;
    float FocusRadius() const override { return 16; }

protected:
    void Paint(platform::Painter& painter, const platform::Rect& box) override;

private:
    void ShowAmount(int amount);
    IngredienteDAO::Slot slot_;
};
