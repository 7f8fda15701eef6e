#include "tools/clothes/UITestCustomizerConverterClothBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UITestCustomizerConverterClothBox)

void UITestCustomizerConverterClothBox::Init(IUITestCustomizer& parent, DAO::Cloth_item& cloth) {
    UNBUILT;
}
void UITestCustomizerConverterClothBox::RefreshUI() {
    UNBUILT;
}
void UITestCustomizerConverterClothBox::SetSelected(bool selected) {
    UNBUILT;
}
void UITestCustomizerConverterClothBox::Hide() {
    UNBUILT;
}
bool UITestCustomizerConverterClothBox::IsHidden() const {
    return UNBUILT;
}
