// Comes to tell the player something: waits with a sign over the head until it is asked.
#pragma once
#include "characters/people/behaviours/AI_Base.h"
#include "platform/core/Event.h"

class AI_Talk : public AI_Base {
public:
    void Init() override;
    void Update() override;

    void Ask();  // the player wants to hear it: at once, or as soon as the star is free
    void StartTalk();
    void BeginWords();  // they stand face to face, or can't
    void CancelTalk();  // done: leaves
    void Step();

    OrderQueue OrderToHear() const;  // for the star, who is taken up now
    static bool IsComing();          // somebody who was asked is on the way to the star

    using OnFaceToFace = platform::Event<>;
    OnFaceToFace callback;  // they stand face to face and talk
    bool end = false;
    bool once = false;                // the talk was begun, or is no longer wanted
    bool isNarrativa = false;         // part of the story line: never gives up
    bool asksAgain = false;           // the game was left during the talk: no click is needed
    float timePassedUntilTalked = 0;  // game days

private:
    void ComeCloser(PlayerStateManager& player);
    void ComeAgainTomorrow();
    float comes_ = 0;  // seconds left in which the visitor may come up to the player with the words
};
