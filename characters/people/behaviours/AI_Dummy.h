// Does nothing of its own accord: for those whom a place or a story steers.
#pragma once
#include "characters/people/behaviours/AI_Base.h"

class AI_Dummy : public AI_Base {
public:
    void Update() override;
};
