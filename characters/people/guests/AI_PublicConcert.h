// Somebody in the audience of a concert.
#pragma once
#include "characters/people/behaviours/AI_Base.h"

class AI_PublicConcert : public AI_Base {
public:
    void Init() override;
    void Update() override;

    void NewAction();
};
