/*
 * Lists Light's fields for COMPONENT; OnEnable and OnDisable are defined beside Lighting.
 */
#include "platform/render/Light.h"

#include "platform/scene/ComponentType.h"

namespace platform {

COMPONENT(Light, kind, colour, power, range, angle, wrap, castsShadow)

}  // namespace platform
