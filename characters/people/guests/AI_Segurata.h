// The guard of a star lets only those pass who have done enough.
#pragma once
#include "characters/people/behaviours/AI_Base.h"
#include "platform/core/Enum.h"
#include "platform/core/Math.h"
#include "services/interface/Refusal.h"

class AI_Segurata : public AI_Base {
public:
    ENUM_IN_CLASS(ObjectiveType, int, NumFollowers, HaveConsole, HaveGamesForConsole)

    void Init() override;
    void Update() override;

    Refusal WhyNotPass() const;
    bool SecurityBreach();  // true: not allowed
    void RotateBack();

    platform::Ref<PlayerStateManager> myVIP;
    ObjectiveType objective = ObjectiveType::NumFollowers;
    int valueObjective = 0;  // followers, or the id of a platform
    bool mayTalkWithClient = false, hasAllowedTalk = false;

private:
    bool IsObjectiveMet() const;
    std::string WhatItTakes() const;     // a number, or the name of a console
    bool TurnAlong(platform::vec3 way);  // a little; true once he looks there
    void Answer();

    platform::vec3 startingRotation{0, 0, 1};  // where he looks at rest
    bool wantedRotationReached = true, backToStartingRotation = true;
};
