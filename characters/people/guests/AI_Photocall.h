// A guest of a photocall: poses, strolls, chats, drinks.
#pragma once
#include "characters/people/behaviours/AI_Base.h"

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
};
