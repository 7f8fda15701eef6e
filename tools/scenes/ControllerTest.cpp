#include "tools/scenes/ControllerTest.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(ControllerTest)

platform::vec3 ControllerTest::getHitPoint(platform::vec3 pos) const {
    return UNBUILT;
}
void ControllerTest::Start() {
    UNBUILT;
}
void ControllerTest::Update() {
    UNBUILT;
}
