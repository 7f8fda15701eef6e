#include "world/atmosphere/MirrorEffect.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(MirrorEffect)

void MirrorEffect::Prepare() {
    UNBUILT;
}
void MirrorEffect::Release() {
    UNBUILT;
}
void MirrorEffect::Start() {
    UNBUILT;
}
