// Comes, repairs a computer and leaves.
#pragma once
#include "characters/people/behaviours/AI_Base.h"
#include "platform/core/Routine.h"

class TComputer;

class AI_Technician : public AI_Base {
public:
    void Init() override;

    void SetObj(TComputer* computer);

    bool end = false;
    platform::Ref<TComputer> obj;

private:
    static platform::Routine cUpdate(platform::Ref<AI_Technician> self);
};
