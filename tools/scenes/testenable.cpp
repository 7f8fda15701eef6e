#include "tools/scenes/testenable.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(testenable)

void testenable::OnEnable() {
    UNBUILT;
}
void testenable::OnDisable() {
    UNBUILT;
}
