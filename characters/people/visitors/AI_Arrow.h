// Comes, shoots an arrow into the computer and leaves through the window.
#pragma once
#include "characters/people/behaviours/AI_Base.h"
#include "platform/core/Routine.h"

class TComputer;

class AI_Arrow : public AI_Base {
public:
    void Init() override;

    void SetObj(TComputer* computer);

    bool end = false;
    platform::Ref<TComputer> obj;

private:
    static platform::Routine cUpdate(platform::Ref<AI_Arrow> self);
};
