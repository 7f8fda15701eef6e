#include "world/atmosphere/AmbientLightMobile.h"

#include "platform/render/Ambience.h"
#include "platform/scene/ComponentType.h"

COMPONENT(AmbientLightMobile, colorAmbient, ambientIntensity)

void AmbientLightMobile::OnEnable() {
    platform::Ambience& ambience = platform::Ambience::Current();
    ambience.colour = ambience.bounce = colorAmbient;
    ambience.power = ambientIntensity;
}
