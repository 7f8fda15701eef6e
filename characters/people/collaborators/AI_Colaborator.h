// A collaborator has a day: works for the channel, plays, takes breaks with a meal or a talk, and goes home
// to sleep. The videos for commissions: CommissionVideos.h. What there is besides work: Leisure.cpp.
#pragma once
#include <vector>

#include "characters/people/visitors/AI_HouseGuest.h"
#include "platform/core/Enum.h"

class VideoMaker;
class VidstarController;

class AI_Colaborator : public AI_HouseGuest {
public:
    ENUM_IN_CLASS(ECanDO, int, None, Console, Work, Eat, Sleep, PC, Dance, Read, Music, Cocina, Exit, Fashion)

    void Init() override;
    void Update() override;

    void NewAction(bool forceWalk);
    void ForceGoToSleep();  // at their own place; they come back rested
    bool SleepsOn() const;  // until the morning, unless there is work
    void StayToTalk();      // there may be more to say

    bool IsThereAFreeComputer() const override;

    static constexpr float kMinTimeAction = 0.1f, kMaxTimeAction = 0.5f;  // game days
    static constexpr float minHungerOrSleepToWork = 20;
    VidstarController* colaborator = nullptr;  // set before Init
    ECanDO informativeLastCanDo = ECanDO::None;
    std::vector<ECanDO> canDo;
    float initialDelay = 0;  // seconds
    float timeCount = 0;     // game days until the next look at what there is to do

private:
    bool HasToGo();        // for good, or on holiday
    bool IsTired() const;  // or hungry
    bool IsAtWork() const;
    bool CanUseBestComputer() const;
    void MakeRoom(const VideoMaker* video);
    void TakeUpCommission();
    // Each is true if it leaves no time for anything else.
    bool WorkOn(VideoMaker& video);
    void GoToWork();
    bool GoOnWithCourse();
    bool GoOnWithRecipe();
    bool GoOnWithOutfit();
    void DropEverything();

    bool IsBedtime() const;
    bool HasHadEnough() const;
    void ChoosePastime();
    void Begin(ECanDO pastime);
    void Do(ECanDO pastime);
    void TakeBreak();
    bool Chat();

    int lastStep_ = -1;                 // of their video
    std::optional<float> heldUpSince_;  // the day on which the work couldn't go on
};
