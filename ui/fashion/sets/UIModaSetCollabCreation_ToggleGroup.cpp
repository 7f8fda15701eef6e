#include "ui/fashion/sets/UIModaSetCollabCreation_ToggleGroup.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaSetCollabCreation_ToggleGroup)

void UIModaSetCollabCreation_ToggleGroup::Init(std::function<void(int)> handler) {
    UNBUILT;
}
std::vector<int> UIModaSetCollabCreation_ToggleGroup::GetSelectedValues() const {
    return UNBUILT;
}
void UIModaSetCollabCreation_ToggleGroup::OnChildChange(UIModaSetCollabCreation_TogglePair& pair) {
    UNBUILT;
}
