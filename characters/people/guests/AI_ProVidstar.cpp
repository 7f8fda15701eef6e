#include "characters/people/guests/AI_ProVidstar.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/guests/AI_Segurata.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "simulation/scene/Game.h"

COMPONENT_FROM(AI_ProVidstar, AI_Base)

void AI_ProVidstar::Init() {
    AI_Base::Init();
    manager->ShowAlertSign();
}

bool AI_ProVidstar::CallSecurity() {
    for (const Game::Character& one : Game::instance->friends)
        if (AI_Segurata* guard =
                one && one->isSegurata ? one->GetObject().GetComponent<AI_Segurata>() : nullptr)
            return guard->SecurityBreach();
    return true;
}
