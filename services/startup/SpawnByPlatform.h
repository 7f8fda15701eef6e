// Makes a copy of a template where it is needed.
#pragma once
#include <string>

#include "platform/scene/Component.h"

class SpawnByPlatform : public platform::Component {
public:
    std::string objectToSpawn;
    bool spawnForStandalone = false, spawnForIos = false, spawnForAndroid = false, spawnForPs4 = false,
         spawnForXboxOne = false, spawnForWii = false;
    void SpawnObject();
    void Awake() override;
};
