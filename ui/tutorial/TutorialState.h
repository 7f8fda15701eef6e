// One tutorial: its steps, and the actions of the player that it waits for. The tutorials stand in `states/`:
//     void TutorialStateDormir::Init() {
//         Say("tutorial_introduction_stats");
//         Ask(2, "tutorial_task_title_sleep", "tutorial_task_sleep", {{Dormir, "", 10,
//         "tutorial_reminder_sleep"}}); NextStep(); LookAt(FindThing<TBed>());
//     }
#pragma once
#include <memory>
#include <string>
#include <vector>

#include "services/interface/EObjective.h"
#include "ui/tutorial/TutorialStep.h"

class TActionObject;

class TutorialState {
public:
    using enum EObjective;
    static inline const std::string sufix = "_mobile";  // of texts that a gamepad has its own "_PAD" for

    virtual ~TutorialState() = default;
    // A lesson waits for its moment, and comes again in a loaded game. Whoever has done by then what it asks
    // for, or can't do it any more, would never get to its end.
    virtual bool IsNeeded() const { return true; }
    virtual bool CanBegin() const { return true; }    // false: it waits on
    virtual bool IsPossible() const { return true; }  // false: it waits on, and one that runs is over
    virtual bool CanGoOn() const { return true; }     // false: one that runs begins again when it can
    virtual void Init() = 0;                          // fills `steps` and begins the first
    void Update();
    virtual void OnCompleted();  // after the last step
    void NextStep();
    void ShowNextData();  // the same step again
    void CompleteObjective(EObjective objective);
    bool IsHintDue() const { return hintTimeLeft <= 0; }

    std::vector<std::unique_ptr<TutorialStep>> steps;
    TutorialStep* actualStep = nullptr;
    int actualStepNum = -1;

protected:
    // ---- These add a step, after which the next one comes.
    TutorialPopup& Say(std::string text);
    TutorialTooltip& Ask(int id, std::string title, std::string text,
                         std::vector<TutorialObjective> objectives);
    void WaitFor(EObjective objective);  // in silence
    void BeginAt(int step);              // the ones before were done before the game was loaded
    // The tasks of the last step stay ticked for who leaves halfway. True: that has happened.
    bool KeepTicks(std::string_view savedAs);

    // ---- Showing a thing, which may be missing.
    static void Highlight(TActionObject* thing);  // it glows
    static void GoTo(TActionObject* thing);       // the camera does
    static void LookAt(TActionObject* thing);     // both

    bool IsShown() const { return newStatePending == 0; }  // what the last step opened has had its time

    float lingers = 0;  // seconds that a finished tooltip stays

private:
    int FirstTask() const;
    int LastWords() const;   // the step from which on nothing is left to do, only to read
    int EndOfTasks() const;  // the same, or what is only to be closed before
    void CountDownToHint();
    void BeginAnewWithoutPage();
    void NoteTicks() const;

    double timeCount = 0;
    float hintTimeLeft = -1;  // seconds; -1: no hint comes
    int newStatePending = 0;  // frames until the step is shown
    float lingerLeft_ = 0;
    bool isWordedForPad_ = false;
    const TutorialStep* ticked_ = nullptr;  // whose ticks are kept
    std::string ticksName_;
    std::string words_;  // of the step, as it was shown
};
