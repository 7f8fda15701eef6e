/*
 * Lists the fields of Ambience for the component system.
 */
#include "platform/render/Ambience.h"

#include "platform/scene/ComponentType.h"

namespace platform {

COMPONENT(Ambience, colour, power, bounce, top, bottom)

}  // namespace platform
