// Comes to tell the player something: waits with a sign over the head until it is asked.
#pragma once
#include "characters/people/behaviours/AI_Base.h"
#include "platform/core/Event.h"

class AI_Talk : public AI_Base {
public:
    void Init() override;
    void Update() override;

    void StartTalk();
    void CancelTalk();  // done: leaves
    void Step();

    using OnFaceToFace = platform::Event<>;
    OnFaceToFace callback;  // the talk has begun
    bool end = false;
    bool once = false;                // the talk was begun, or is no longer wanted
    bool isNarrativa = false;         // part of the story line: never gives up
    float timePassedUntilTalked = 0;  // game days
};
