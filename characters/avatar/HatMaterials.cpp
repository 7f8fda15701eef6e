/*
 * Registers HatMaterials as a component, together with its field materialToChange.
 */
#include "characters/avatar/HatMaterials.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(HatMaterials, materialToChange)
