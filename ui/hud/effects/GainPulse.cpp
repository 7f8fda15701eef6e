#include "ui/hud/effects/GainPulse.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(GainPulse)

void GainPulse::Play(bool good) {
    UNBUILT;
}
