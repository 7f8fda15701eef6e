// A visit of the mother: about studying, an exam, the allowance, or the monitor. She waits until the player
// has time, plays a scene with them, draws the consequences, and leaves. What she says: MomSays.h.
#pragma once
#include <optional>

#include "characters/people/behaviours/AI_Base.h"
#include "platform/core/Enum.h"

class TMonitor;
namespace DAO {
struct Exam;
}  // namespace DAO

class AI_Mom : public AI_Base {
public:
    ENUM_IN_CLASS(WhatToDo, int, WEEKLY_PAY, BEFORE_EXAM, AFTER_EXAM, GIVE_MONITOR, MONITORING,
                  BE_HEARD)  // has said all, and leaves once it is read

    void Init() override;
    void Update() override;
    void OnDestroy() override;
    void SetTodo(WhatToDo todo) { toDo = todo; }
    static const AI_Mom* Visiting();              // none: she isn't here, or only cleans
    static bool IsHerScene(EPlayerStates state);  // the player is taken up by her
    static bool SpeaksFirst();                    // the player is free, and hears her before the next order
    bool IsInScene() const { return hasPlayed_; }
    std::optional<WhatToDo> LeftToDo() const;  // in a house that is loaded now; none: she has been here
    static void ComeForTheWeek(float hoursStudied, std::int64_t lessons);  // to look at what was learned
    static void ComeAgain();  // for the same: by day, also if the player left before she spoke
    static void ComeToPay();  // for that week, once its day has come
    static int OwesForTheWeek();
    static void ForgetTheWeek();  // neither pays for it nor speaks about it, because school is over

    // ---- Her scenes.
    void StartConsequence();  // of the exam's mark
    void Congratulations();
    void Bronca();
    void Paga();
    void Present();
    void RobarPC();
    void GiveMonitor();

    // ---- What comes of them.
    void AfterBronca();
    void AfterCongratulate() { ShowAfterMomPopupAndEnd(); }
    void AfterGiveMonitor();
    void ShowAfterMomPopupAndEnd();
    void AddCastigs();

    WhatToDo toDo = WhatToDo::WEEKLY_PAY;
    bool end = false;
    int nextExamMark = 0;
    DAO::Exam* exam = nullptr;
    platform::Ref<TMonitor> monitorToSteal;  // what she took
    bool conditionToAttack = true;           // the player can be spoken to
    static inline float numHoursStudy = 0;   // this week

private:
    bool HasPlayerTime() const;
    void Begin();
    void Play(EPlayerStates scene, EPlayerActions action);
    void GoToScene();
    void AfterScene();
    void End(float pause = 0);  // seconds before she turns to go
    void ReleasePlayer();
    void StandBeforePlayer();

    EPlayerStates scene_ = EPlayerStates::PS_None;  // that she is about to play, or plays
    EPlayerActions sceneAction_ = EPlayerActions::PA_None;
    bool hasPlayed_ = false;  // it, and hasn't drawn the consequences
    bool hasSpoken_ = false;  // her words may still wait for their turn
    int walks_ = 0;           // to this scene
    float pause_ = 0;         // seconds
    float turnsBack_ = .7f;   // seconds: from the desk, to speak
};
