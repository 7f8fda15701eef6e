// One tutorial: its steps, and the actions of the player that it waits for. The tutorials stand in `states/`.
#pragma once
#include <memory>
#include <string>
#include <vector>

#include "services/interface/EObjective.h"

class TutorialManager;
class TutorialStep;

class TutorialState {
public:
    using EObjective = ::EObjective;

    TutorialState();
    virtual ~TutorialState();
    virtual void Init();  // fills `steps` and begins the first
    virtual void Update();
    virtual void OnCompleted();  // after the last step
    void NextStep();
    void ShowNextData();  // the same step again
    void CompleteObjective(EObjective objective);

    TutorialManager* tutorialManager = nullptr;
    std::vector<std::unique_ptr<TutorialStep>> steps;
    TutorialStep* actualStep = nullptr;
    int actualStepNum = -1;
    float timeCount = 0;
    float hintTimeLeft = -1;  // seconds; -1: no hint comes
    int newStatePending = 0;  // frames until the step is shown
    std::string sufix;        // of some text keys
};
