// Explains the round that begins.
#pragma once
#include "minigames/catwalk/ModaMinigameData.h"
#include "platform/scene/Component.h"

class UIModaMiniGameTutorial : public platform::Component {
public:
    void Init(const ModaMinigameData::RoundData& round) {}
    void OnButtonContinue();
};
