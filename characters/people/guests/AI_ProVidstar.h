// A star whom a guard keeps people away from.
#pragma once
#include "characters/people/behaviours/AI_Base.h"
#include "services/interface/Refusal.h"

class AI_Segurata;

class AI_ProVidstar : public AI_Base {
public:
    void Init() override;

    Refusal WhyNotMeet() const;
    bool CallSecurity();  // true: the player may not come near

private:
    static AI_Segurata* FindGuard();
};
