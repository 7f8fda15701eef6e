#include "ui/input/FirstSelected.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(FirstSelected, IsValid)

void FirstSelected::OnEnable() {
    UNBUILT;
}
