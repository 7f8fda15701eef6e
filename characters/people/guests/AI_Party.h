// A party guest who dances, drinks, or waits to be spoken to.
#pragma once
#include "characters/people/behaviours/AI_Base.h"

class AI_Party : public AI_Base {
public:
    void Update() override;

    void NewAction();

    bool onlyDance = false, onlyDrink = false;
};
