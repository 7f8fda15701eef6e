// Somebody in the audience of a concert.
#pragma once
#include "characters/people/behaviours/AI_Base.h"

class AI_PublicConcert : public AI_Base {
public:
    void Update() override;

    void NewAction();  // cheers

    float LastActionTime = -10;  // seconds, as the next two
    float timeLerping = 0;

private:
    float timeHere_ = 0;
};
