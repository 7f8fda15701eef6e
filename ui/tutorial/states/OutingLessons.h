// Lessons about the phone, friends and going out.
#pragma once
#include "ui/tutorial/TutorialState.h"
#include "ui/tutorial/states/ComputerLesson.h"

class TutorialStateCine : public TutorialState {
public:
    void Init() override;
};

class TutorialStateDresscolor : public TutorialState {  // dress codes
public:
    void Init() override;
};

class TutorialStatePantallaCartas : public TutorialState {  // the card album
public:
    void Init() override;
};

class TutorialStateMuro : public TutorialState {  // the social wall
public:
    void Init() override;
};

class TutorialStateSelfie : public TutorialState {
public:
    void Init() override;
};

class TutorialStateFiesta : public ComputerLesson {
public:
    void Init() override;
};

class TutorialStateEvento : public TutorialState {  // an event in the agenda
public:
    bool IsPossible() const override;
    void Init() override;
};
