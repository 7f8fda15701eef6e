// Round, model, time and points of a fashion show.
#pragma once
#include "minigames/catwalk/ModaMinigameData.h"
#include "platform/scene/Component.h"

class UIModaMiniGameHeader : public platform::Component {
public:
    void StartCountDown(float time);
    void Init(const ModaMinigameData::RoundData* round);
    void UpdateScore(int newScore);
    void setScore();
    void setTimer(int tiempo);
};
