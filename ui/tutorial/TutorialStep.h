// One thing that a tutorial says, and what the player has to do before it goes on.
#pragma once
#include <functional>
#include <string>
#include <utility>
#include <vector>

#include "services/interface/EObjective.h"
#include "services/texts/LocaleManager.h"

enum class EPopup : int;

struct TutorialObjective {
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
    void FireCallback();                  // once
    void ShowHint() const;
    void AddObjective(TutorialObjective objective);
    void AddTitle(std::string title) { literalTitle = std::move(title); }
    bool Holds(EObjective objective) const;
    const TutorialObjective* FirstOpen() const;

    int id;  // 1 to 3: which tooltip, list and hint it uses
    std::string literal, literalTitle;
    // The key of its text at this moment, where that changes: none while there is nothing to say.
    std::function<std::string()> wording;
    std::string Wording() const { return wording ? wording() : literal; }
    LocaleManager::Labels labels;  // for its text
    std::vector<TutorialObjective> miniObjectives;
    bool firstOpensPage = true;            // of several: once that is closed, they begin again at the first
    EObjective wayOut = EObjective::None;  // ends it, too: for those who can't pay for what it asks
    OnStepCompleted callback;
    // Whoever leaves later goes on here, as at the first task. Others may need a page that was open.
    bool beginsInRoom = false;

protected:
    TutorialStep(int id, std::string literal, OnStepCompleted callback)
        : id(id), literal(std::move(literal)), callback(std::move(callback)) {}

private:
    bool _is_callbackCalled = false;
};

class TutorialTooltip : public TutorialStep {  // stays while the player does what it asks for
public:
    TutorialTooltip(int id, std::string literal, OnStepCompleted callback)
        : TutorialStep(id, std::move(literal), std::move(callback)) {}
    void Activate() override;
    void SpeaksOf(EPopup page);  // it is silent on the way there, and until the page has filled
};

class TutorialPopup : public TutorialStep {  // goes on when it is closed
public:
    TutorialPopup(int id, std::string literal, OnStepCompleted callback)
        : TutorialStep(id, std::move(literal), std::move(callback)) {}
    void Activate() override;

    float delay = 0;  // seconds before it shows
};
