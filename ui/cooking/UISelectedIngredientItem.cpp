#include "ui/cooking/UISelectedIngredientItem.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UISelectedIngredientItem)

void UISelectedIngredientItem::Init() {
    UNBUILT;
}
void UISelectedIngredientItem::DefaultUI() {
    UNBUILT;
}
void UISelectedIngredientItem::ShowWeight(std::int64_t ingr) {
    UNBUILT;
}
void UISelectedIngredientItem::AddIngredientData() {
    UNBUILT;
}
void UISelectedIngredientItem::OnButtonClick() {
    UNBUILT;
}
