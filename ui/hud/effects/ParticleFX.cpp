#include "ui/hud/effects/ParticleFX.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(ParticleFX, text)

void ParticleFX::OnDisable() {
    UNBUILT;
}
