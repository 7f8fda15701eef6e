#include "ui/hud/effects/ParticleFX.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(ParticleFX, icon, text, textBox)
