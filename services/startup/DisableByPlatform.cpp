#include "services/startup/DisableByPlatform.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(DisableByPlatform, disableForStandalone, disableForIos, disableForAndroid, disableForPs4,
          disableForXboxOne, disableForWii)

void DisableByPlatform::Awake() {
    if (disableForStandalone) GetObject().SetActive(false);
}
