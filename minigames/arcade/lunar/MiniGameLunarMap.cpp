#include "minigames/arcade/lunar/MiniGameLunarMap.h"

#include "minigames/arcade/lunar/MiniGameLunarBase.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(MiniGameLunarMap, bases)

void MiniGameLunarMap::Init() {
    UNBUILT;
}
