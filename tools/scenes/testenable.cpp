#include "tools/scenes/testenable.h"

#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(testenable)

void testenable::OnEnable() {
    platform::LogInfo("ENABLE ", GetObject().Path());
}
void testenable::OnDisable() {
    platform::LogInfo("DISABLE ", GetObject().Path());
}
