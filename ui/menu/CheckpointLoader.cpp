#include "ui/menu/CheckpointLoader.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(CheckpointLoader)

void CheckpointLoader::Start() {
    UNBUILT;
}
