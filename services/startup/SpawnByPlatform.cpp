#include "services/startup/SpawnByPlatform.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"

COMPONENT(SpawnByPlatform, objectToSpawn, spawnForStandalone, spawnForIos, spawnForAndroid, spawnForPs4,
          spawnForXboxOne, spawnForWii)

void SpawnByPlatform::Awake() {
    if (spawnForStandalone) SpawnObject();
}

// The copy may outlive its scene; then entering that one again must not make a second.
void SpawnByPlatform::SpawnObject() {
    const std::string name = objectToSpawn + "(Clone)";
    if (objectToSpawn.empty() || platform::World::Get().Find(name)) return;
    platform::World::Get().Instantiate(objectToSpawn, &GetObject()).name = name;
}
