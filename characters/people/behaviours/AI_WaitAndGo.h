// Waits a day and leaves.
#pragma once
#include "characters/people/behaviours/AI_Base.h"

class AI_WaitAndGo : public AI_Base {
public:
    void Init() override;
    void Update() override;

    float timePassed = 0;  // game days
    bool end = false;
};
