// How all models did.
#pragma once
#include "platform/scene/Component.h"

class UIModaMiniGameRoundResult : public platform::Component {
public:
    void Init();
    void ShowScreen();
    void OnContinueButton();
};
