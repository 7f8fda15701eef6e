#include "ui/fashion/shows/UIModaSeasonsTutorial.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaSeasonsTutorial)

void UIModaSeasonsTutorial::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIModaSeasonsTutorial::OnCloseTutorial() {
    UNBUILT;
}
