#include "ui/menu/MainCharacterSelection.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(MainCharacterSelection)

void MainCharacterSelection::Start() {
    UNBUILT;
}
