// What all states share in which somebody walks: the way, the pace, and feet that fit it.
#pragma once
#include "characters/machine/BasePlayerState.h"

namespace platform {
class NavAgent;
}

class BaseWalkingState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnEnterState() override;
    void UpdateSpeed();  // as fast as the game runs, slower when tired

protected:
    platform::NavAgent* SwitchAgentOn();  // none until it can be used
    void SendWalk();                      // to the body
    bool ShowsWalk() const;               // the body has begun to
    void FaceTheWay(float rate);
    void ShowPace(float rate);  // to the feet; once a frame, after moving
    platform::vec3 GetPosition() const;
    platform::vec3 GetWay(const platform::NavAgent& agent) const;  // to the first corner
    bool IsStuck();  // asked once a frame: true when one hasn't got on for a while

private:
    bool isAgentOn_ = false;
    platform::vec3 lastPosition_{0}, progressFrom_{0};
    float withoutProgress_ = 0;  // seconds
};
