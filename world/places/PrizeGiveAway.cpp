#include "world/places/PrizeGiveAway.h"

#include "platform/animation/Animator.h"
#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(PrizeGiveAway, PlaceEvent, spriteChicaMona, prizes, animChicaMona)

platform::Routine PrizeGiveAway::cSetup() {
    return UNBUILT;
}
platform::Routine PrizeGiveAway::cEnd() {
    return UNBUILT;
}
platform::Routine PrizeGiveAway::cControl() {
    return UNBUILT;
}
void PrizeGiveAway::OnEnable() {
    UNBUILT;
}
void PrizeGiveAway::OnDisable() {
    UNBUILT;
}
