// A guest of a photocall: poses, strolls, chats, drinks.
#pragma once
#include "characters/people/behaviours/AI_Base.h"

class TPoseFor;

class AI_Photocall : public AI_Base {
public:
    void Init() override;
    void Update() override;

    void GoPhoto();
    void GoWalk();
    void GoTalkToSomeone();
    void EasterEggsuperKiss();
    PlayerStateManager* GetBuddyDoingNothing() const;

    bool startPosing = false;

private:
    void Wait(float least, float most);  // seconds until the next choice
    bool IsPoseSpotFree() const;
    int CountOthersAt(platform::vec3 spot) const;

    platform::vec3 startingPosition{0};  // strolls around it
    platform::Ref<TPoseFor> obj;
    bool once = false;
    float timeWait = 0, nextTime = 0;  // seconds
};
