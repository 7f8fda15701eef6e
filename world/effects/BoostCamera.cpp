#include "world/effects/BoostCamera.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(BoostCamera, boost)

void BoostCamera::Start() {
    UNBUILT;
}
void BoostCamera::ActivarBoost() {
    UNBUILT;
}
void BoostCamera::DesActivarBoost() {
    UNBUILT;
}
