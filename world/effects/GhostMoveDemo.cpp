#include "world/effects/GhostMoveDemo.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Light.h"
#include "platform/scene/ComponentType.h"

COMPONENT(GhostMoveDemo, ghost, speed, min_time_disapear, max_time_disapear, ghost_light, min_light_intensity,
          max_light_intensity, interval_light_change_intensity)

void GhostMoveDemo::Start() {
    UNBUILT;
}
void GhostMoveDemo::Update() {
    UNBUILT;
}
void GhostMoveDemo::newpath() {
    UNBUILT;
}
void GhostMoveDemo::startmove() {
    UNBUILT;
}
