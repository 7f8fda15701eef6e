#include "tools/data/GenerateInsertsAdequation.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(GenerateInsertsAdequation)

void GenerateInsertsAdequation::Start() {
    UNBUILT;
}
