#include "services/utilities/HideOnPlay.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(HideOnPlay)

void HideOnPlay::Awake() {
    UNBUILT;
}
