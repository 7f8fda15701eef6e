#include "world/places/Wedding.h"

#include "platform/animation/Animator.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(Wedding, Place, trSitPositions, animatorCamera, originalPlayer, activeRuntimeController,
               passiveRuntimeController)

platform::Routine Wedding::cSetup() {
    return UNBUILT;
}
platform::Routine Wedding::cEnd() {
    return UNBUILT;
}
void Wedding::finalizarEscena() {
    UNBUILT;
}
