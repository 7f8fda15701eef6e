#include "world/atmosphere/AmbientLightMobile.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(AmbientLightMobile, colorAmbient, ambientIntensity)

void AmbientLightMobile::OnEnable() {
    UNBUILT;
}
