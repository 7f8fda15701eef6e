// The action of a character; setting it keeps the old one as its last action.
//     character.currentAction = EPlayerActions::PA_None;
#pragma once
#include "characters/machine/EPlayerActions.h"

class CurrentAction {
public:
    explicit CurrentAction(EPlayerActions& last) : last_(last) {}
    operator EPlayerActions() const { return now_; }
    CurrentAction& operator=(EPlayerActions action) {
        last_ = now_;
        now_ = action;
        return *this;
    }
    CurrentAction(const CurrentAction&) = delete;
    CurrentAction& operator=(const CurrentAction& other) { return *this = other.now_; }

private:
    EPlayerActions& last_;
    EPlayerActions now_ = EPlayerActions::PA_None;
};
