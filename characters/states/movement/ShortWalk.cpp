#include "characters/states/movement/ShortWalk.h"

#include <glm/geometric.hpp>

#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavAgent.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

void ShortWalk::Begin(vec3 goal) {
    OnEnterState();
    goal_ = goal;
    isTurning_ = true;
    isThere_ = false;
    SendWalk();
}

bool ShortWalk::GoesOn() {
    if (isThere_) return !IsBodyAtRest("idle");
    NavAgent* const agent = SwitchAgentOn();
    if (!agent) return true;
    agent->turnsObject = false;
    const vec3 way = (goal_ - GetPosition()) * vec3(1, 0, 1);
    const bool hasWay = agent->SetDestination(goal_);
    if (IsStuck() || glm::length(way) < .03f || (hasWay && agent->HasArrived())) {
        isThere_ = true;
        manager.chrMoveto->Disable();
        manager.AnimatorSetTrigger("idle");
        if (manager.vidstar && manager.vidstar->action() == VidstarAction::Walking)
            manager.vidstar->setAction(VidstarAction::Idle);
        return true;
    }
    UpdateSpeed();
    if (!ShowsWalk()) agent->speed = 0;
    if (isTurning_) {
        constexpr float facesTheWay = .9f;
        agent->speed = 0;
        TurnTo(TurnTowards(way), 5);
        isTurning_ = glm::dot(manager.GetObject().GetForward(), glm::normalize(way)) < facesTheWay;
    } else {
        FaceTheWay(5);
    }
    ShowPace(8);
    return true;
}
