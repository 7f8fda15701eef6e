#include "tools/scenes/TesNavMeshOffLink.h"

#include "platform/animation/Animator.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavAgent.h"

using namespace platform;

COMPONENT(TesNavMeshOffLink, destiny, animator)

void TesNavMeshOffLink::Start() {
    CallLater(.5f, [this] { GetObject().NeedComponent<NavAgent>().SetDestination(destiny->GetPosition()); });
}

void TesNavMeshOffLink::Update() {
    NavAgent& agent = GetObject().NeedComponent<NavAgent>();
    if (agent.IsOnLink() && !startLink) {
        startLink = updatePosAndRot = true;
        agent.Stop();
        agent.turnsObject = false;
        animator->rootMotion = true;
        animator->Play("jump");
    }
    if (!updatePosAndRot) return;
    const float part = std::min(Time::Delta() * 5, 1.f);
    const vec3 way = agent.GetLinkEnd() - agent.GetLinkStart(), place = GetObject().GetPosition();
    if (glm::length(way) > 1e-5f)
        GetObject().SetTurn(glm::slerp(GetObject().GetTurn(), TurnTowards(glm::normalize(way)), part));
    const vec3 start(agent.GetLinkStart().x, place.y, agent.GetLinkStart().z);
    GetObject().SetPosition(glm::mix(place, start, part));
}

void TesNavMeshOffLink::OnAnimationEvent(std::string_view name, std::string_view) {
    if (name == "FinishedJump") OnJumpFinished();
}

void TesNavMeshOffLink::OnJumpFinished() {
    updatePosAndRot = false;
    SceneObject& model = *GetObject().GetChildren().front();
    const vec3 landed = model.GetPosition();
    model.SetLocalPosition(vec3(0));
    GetObject().SetPosition(landed);
    NavAgent& agent = GetObject().NeedComponent<NavAgent>();
    agent.turnsObject = true;
    agent.CompleteLink();
    agent.Resume();
    startLink = false;
}
