#include "tools/scenes/TestChacha.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(TestChacha)

void TestChacha::Start() {
    UNBUILT;
}
