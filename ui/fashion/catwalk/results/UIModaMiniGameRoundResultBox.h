// One model.
#pragma once
#include "platform/scene/Component.h"

class UIModaMiniGameRoundResultBox : public platform::Component {
public:
    void Init(int num);
    void FIllScores();
};
