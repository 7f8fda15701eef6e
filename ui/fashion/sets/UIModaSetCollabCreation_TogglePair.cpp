#include "ui/fashion/sets/UIModaSetCollabCreation_TogglePair.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaSetCollabCreation_TogglePair)

bool UIModaSetCollabCreation_TogglePair::IsSelected() const {
    return UNBUILT;
}
void UIModaSetCollabCreation_TogglePair::OnChange(bool state) {
    UNBUILT;
}
void UIModaSetCollabCreation_TogglePair::UnSelect() {
    UNBUILT;
}
