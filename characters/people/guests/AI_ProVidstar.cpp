#include "characters/people/guests/AI_ProVidstar.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/guests/AI_Segurata.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"

COMPONENT_FROM(AI_ProVidstar, AI_Base)

void AI_ProVidstar::Init() {
    AI_Base::Init();
    manager->ShowAlertSign();
}

AI_Segurata* AI_ProVidstar::FindGuard() {
    for (const Game::Character& one : Game::instance->friends)
        if (AI_Segurata* guard =
                one && one->isSegurata ? one->GetObject().GetComponent<AI_Segurata>() : nullptr)
            return guard;
    return nullptr;
}

Refusal AI_ProVidstar::WhyNotMeet() const {
    const AI_Segurata* const guard = FindGuard();
    return guard ? guard->WhyNotPass() : Refusal{"refused_busy", manager->vidstar->name()};
}

bool AI_ProVidstar::CallSecurity() {
    AI_Segurata* const guard = FindGuard();
    return !guard || guard->SecurityBreach();
}
