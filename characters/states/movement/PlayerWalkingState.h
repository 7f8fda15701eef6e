// Walks to where the order is carried out, and hands over to the state that it wants. Whoever doesn't get on,
// because the way is blocked or there is none, gives the order up.
#pragma once
#include <optional>

#include "characters/states/movement/BaseWalkingState.h"

class TActionObject;
class TComputer;

class PlayerWalkingState : public BaseWalkingState {
public:
    using BaseWalkingState::BaseWalkingState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    void SetWalkAnimation();
    void CompleteWalk();

private:
    enum class Step { Go, Done };  // Done: the state has changed, or nothing more is to do in this frame
    bool HasBegunToWalk();
    bool IsTaken(TActionObject& thing) const;  // also by who will be there first
    bool WaitsForTurn();
    Step FindGoal();
    Step ApproachPartner();
    std::optional<platform::vec3> FindWayRound(const PlayerStateManager& partner, platform::vec3 at);
    Step ApproachPhotocall();
    Step ApproachFridge();
    Step ApproachDesk(TComputer& computer);
    Step WaitFor(TActionObject& taken);
    void TurnToTheWay(platform::NavAgent& agent);
    void Walk(platform::NavAgent& agent);
    bool HasGivenUp();
    void GiveUp();
    float GetTalkingDistance() const;

    platform::vec3 goal_{0}, offset_{0};     // offset: people don't stand on the same point of a photocall
    std::optional<platform::vec3> partner_;  // where they stand, while one walks up to somebody
    std::optional<platform::vec3> side_;     // of the partner, where somebody else stands in the way
    bool isTurning_ = true;                  // on the spot, before setting off
    platform::Ref<TActionObject> taken_;     // until somebody else has left it
    float withoutWalking_ = 0;               // seconds
    float walked_ = 0;                       // seconds since it turned to the way
};
