#include "tools/scenes/TestMom.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(TestMom)

void TestMom::Start() {
    UNBUILT;
}
