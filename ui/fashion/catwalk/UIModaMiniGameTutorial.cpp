#include "ui/fashion/catwalk/UIModaMiniGameTutorial.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaMiniGameTutorial)

void UIModaMiniGameTutorial::OnButtonContinue() {
    UNBUILT;
}
