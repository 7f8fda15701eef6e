#include "world/effects/BoostCamera.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"

using namespace platform;

COMPONENT(BoostCamera, boost)

void BoostCamera::ActivarBoost() {
    Show(boost, true);
}
void BoostCamera::DesActivarBoost() {
    Show(boost, false);
}
