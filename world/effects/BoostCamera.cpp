#include "world/effects/BoostCamera.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(BoostCamera, boost)

void BoostCamera::Start() {
    DesActivarBoost();
}
void BoostCamera::ActivarBoost() {
    if (boost) boost->SetActive(true);
}
void BoostCamera::DesActivarBoost() {
    if (boost) boost->SetActive(false);
}
