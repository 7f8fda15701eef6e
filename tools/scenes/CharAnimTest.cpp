#include "tools/scenes/CharAnimTest.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(CharAnimTest)

void CharAnimTest::buttonPlay() {
    UNBUILT;
}
void CharAnimTest::playNextStep() {
    UNBUILT;
}
void CharAnimTest::Start() {
    UNBUILT;
}
