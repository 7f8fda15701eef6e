#include "tools/data/TestBD.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(TestBD)

void TestBD::Start() {
    UNBUILT;
}
