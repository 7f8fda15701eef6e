#include "world/effects/FXPool.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(FXPool, mouseClicksParent, WalkClickVFX_prefab)

platform::Ref<FXPool> FXPool::instance() {
    return UNBUILT;
}
Node FXPool::SpawnMouseClickEffect(platform::vec3) {
    return UNBUILT;
}
Node FXPool::ShowEffect(EEffect, platform::vec3) {
    return UNBUILT;
}
void FXPool::StopWaiting() {
    UNBUILT;
}
