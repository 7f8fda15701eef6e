// One thing that a tutorial says, and what the player has to do before it goes on.
#pragma once
#include <functional>
#include <map>
#include <string>
#include <utility>

#include "platform/core/Routine.h"
#include "services/interface/EObjective.h"

class TutorialObjective {
public:
    TutorialObjective(EObjective id, std::string literal, float hintTime, std::string hintLiteral)
        : id(id), literal(std::move(literal)), hintTime(hintTime), hintLiteral(std::move(hintLiteral)) {}
    EObjective id;
    std::string literal;      // its line in the list of objectives
    float hintTime;           // seconds without progress
    std::string hintLiteral;  // what is said then
    bool completed = false;
};

class TutorialStep {
public:
    using OnStepCompleted = std::function<void()>;

    virtual ~TutorialStep() = default;
    virtual void Activate();              // shows it
    bool Complete(EObjective objective);  // true: nothing is left to do
    void ShowHint();
    void AddObjective(TutorialObjective objective);
    void AddTitle(std::string title) { literalTitle = std::move(title); }
    platform::Routine FireCallbackDelayed(float seconds);

    int id;  // 1 to 3: which tooltip, list and hint it uses
    std::string literal, literalTitle;
    float delay = 0;  // popups only
    std::map<EObjective, TutorialObjective> miniObjectives;
    OnStepCompleted callback;

protected:
    TutorialStep(int id, std::string literal, OnStepCompleted callback)
        : id(id), literal(std::move(literal)), callback(std::move(callback)) {}
    bool _is_callbackCalled = false;
};

class TutorialTooltip : public TutorialStep {
public:
    TutorialTooltip(int id, std::string literal, int tooltipNum, OnStepCompleted callback)
        : TutorialStep(id, std::move(literal), std::move(callback)), tooltipNum(tooltipNum) {}
    void Activate() override;

    int tooltipNum;
};

class TutorialPopup : public TutorialStep {  // goes on when it is closed
public:
    TutorialPopup(int id, std::string literal, OnStepCompleted callback, float delay = 0)
        : TutorialStep(id, std::move(literal), std::move(callback)) {
        this->delay = delay;
    }
    void Activate() override;
};
