#include "services/startup/DisableByPlatform.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(DisableByPlatform, disableForStandalone, disableForIos, disableForAndroid, disableForPs4,
          disableForXboxOne, disableForWii)

void DisableByPlatform::Awake() {
    UNBUILT;
}
