#include "tools/scenes/testString.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(testString, plaformid, date)

void testString::Start() {
    UNBUILT;
}
void testString::Update() {
    UNBUILT;
}
