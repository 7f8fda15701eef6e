#include "characters/people/guests/AI_PublicConcert.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "world/places/ConciertoPublicoSpot.h"

using namespace platform;

COMPONENT_FROM(AI_PublicConcert, AI_Base)

static constexpr float betweenCheers = 15;  // seconds

void AI_PublicConcert::Update() {
    timeHere_ += Time::Delta();
    if (IsLoading()) return;
    if (manager->concertPublicSpot && manager->currentStateEnum == EPlayerStates::PS_Idle &&
        timeHere_ > LastActionTime + betweenCheers)
        NewAction();
    if (timeLerping >= 1 || !manager->concertPublicSpot) return;
    timeLerping += Time::Delta();  // turn to the stage within a second
    const quat toTheStage = manager->concertPublicSpot->GetObject().GetTurn();
    GetObject().SetTurn(glm::slerp(GetObject().GetTurn(), toTheStage, std::min(timeLerping, 1.f)));
}

void AI_PublicConcert::NewAction() {
    LastActionTime = timeHere_;
    Order(EPlayerStates::PS_PublicConcert, EPlayerActions::PA_PublicConcert);
    timeLerping = 0;
}
