// A visit of the mother: about studying, an exam, the allowance, or the monitor.
#pragma once
#include <cstdint>

#include "characters/people/behaviours/AI_Base.h"
#include "platform/core/Enum.h"
#include "platform/core/Routine.h"

class TMonitor;
namespace DAO {
struct Exam;
}  // namespace DAO

class AI_Mom : public AI_Base {
public:
    ENUM_IN_CLASS(WhatToDo, int, WEEKLY_PAY, BEFORE_EXAM, AFTER_EXAM, GIVE_MONITOR, MONITORING)

    void Init() override;

    void SetTodo(WhatToDo todo) { toDo = todo; }
    void StartConsequence();
    void Congratulations();
    void Bronca();
    void Paga();
    void Present();
    void RobarPC();
    void GiveMonitor();
    void AfterBronca();
    void AfterCongratulate();
    void AfterGiveMonitor();
    void ShowAfterMomPopupAndEnd();
    void AddCastigs();

    WhatToDo toDo = WhatToDo::WEEKLY_PAY;
    bool end = false;
    int nextExamMark = 0;
    DAO::Exam* exam = nullptr;
    platform::Ref<TMonitor> monitorToSteal;  // what she took
    bool conditionToAttack = false;          // the player can be spoken to
    static inline float numHoursStudy = 0;   // this week

private:
    static platform::Routine cUpdate(platform::Ref<AI_Mom> self);
};
