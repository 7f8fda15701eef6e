#include "characters/people/behaviours/AI_WaitAndGo.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/guests/HouseParty.h"
#include "platform/scene/ComponentType.h"
#include "simulation/engine/Engine.h"

COMPONENT_FROM(AI_WaitAndGo, AI_Base)

static constexpr float stay = 1;  // game days

void AI_WaitAndGo::Init() {
    AI_Base::Init();
    timePassed = 0;
    manager->EndAction();
    manager->HideAlertSign();
}

void AI_WaitAndGo::Update() {
    if (IsGameStill()) return;
    if (end || exitNow) return Leave();
    switch (manager->currentStateEnum) {
        case EPlayerStates::PS_Idle:
            timePassed += Engine::Get()->delta_time;
            end = timePassed >= stay && !HouseParty::IsWithTheStar(*manager);
            MakesRoom();
            break;
        case EPlayerStates::PS_EnterHouse:
        case EPlayerStates::PS_ExitHouse:
            break;
        default:
            timePassed = 0;
    }
}
