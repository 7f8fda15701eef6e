// Lessons about the house and the things in it.
#pragma once
#include "ui/tutorial/TutorialState.h"
#include "ui/tutorial/states/ComputerLesson.h"

class TutorialStateDormir : public TutorialState {
public:
    bool CanBegin() const override;  // nobody naps who is wide awake
    void Init() override;
};

class TutorialStateComerInicio : public TutorialState {  // eating out
public:
    bool IsNeeded() const override;
    void Init() override;
};

class TutorialStateComer : public TutorialState {  // from the fridge
public:
    void Init() override;
};

class TutorialStateReparar : public ComputerLesson {
public:
    bool IsNeeded() const override;
    void Init() override;
};

class TutorialStateDecoracion : public ComputerLesson {
public:
    void Init() override;
};

class TutorialStateTrabajar : public TutorialState {
public:
    bool CanBegin() const override;
    void Init() override;
};

class TutorialStateNewHouse : public TutorialState {  // moving
public:
    void Init() override;
};

class TutorialStateCasa2Inicio : public TutorialState {  // the second house
public:
    void Init() override;
    void OnCompleted() override;
};
