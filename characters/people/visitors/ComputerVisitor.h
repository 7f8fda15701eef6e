// Comes for a computer, does one thing to it and leaves. A kind says what, and how it leaves.
#pragma once
#include "characters/people/behaviours/AI_Base.h"
#include "platform/core/Routine.h"

class TComputer;

class ComputerVisitor : public AI_Base {
public:
    void Init() override;
    void SetObj(TComputer* computer);  // before Init

    bool end = false;
    platform::Ref<TComputer> obj;

protected:
    struct Errand {
        EPlayerStates work;
        EPlayerActions action;
        EPlayerStates coming, going;
    };
    explicit ComputerVisitor(const Errand& errand) : errand_(errand) {}
    virtual void GoAway() = 0;

private:
    static platform::Routine cUpdate(platform::Ref<ComputerVisitor> self);

    const Errand errand_;
};
