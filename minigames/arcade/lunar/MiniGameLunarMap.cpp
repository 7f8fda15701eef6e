/*
 * Switches a ground on and readies its stops, whose `landed` marks would otherwise outlast the
 * round.
 */
#include "minigames/arcade/lunar/MiniGameLunarMap.h"

#include "minigames/arcade/lunar/MiniGameLunarBase.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(MiniGameLunarMap)

void MiniGameLunarMap::Init() {
    GetObject().SetActive(true);
    for (MiniGameLunarBase* const base : GetObject().FindComponents<MiniGameLunarBase>()) base->Init();
}
