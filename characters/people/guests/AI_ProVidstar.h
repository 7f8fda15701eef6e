// A star whom a guard keeps people away from.
#pragma once
#include "characters/people/behaviours/AI_Base.h"

class AI_ProVidstar : public AI_Base {
public:
    void Init() override;

    bool CallSecurity();  // true: the player may not come near
};
