#pragma once
#include "ui/tutorial/TutorialState.h"

class ComputerLesson : public TutorialState {  // not while Mom has the monitor
public:
    bool IsPossible() const override;
};
