#include "services/startup/SpawnByPlatform.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(SpawnByPlatform, objectToSpawn, spawnForStandalone, spawnForIos, spawnForAndroid, spawnForPs4,
          spawnForXboxOne, spawnForWii)

void SpawnByPlatform::SpawnObject() {
    UNBUILT;
}
void SpawnByPlatform::Awake() {
    UNBUILT;
}
