// Picture, and how one plays.
#pragma once
#include "platform/scene/Component.h"

class UIMainGameOptions;

class UIMainOptionsPanel_PC : public platform::Component {
public:
    void Init(UIMainGameOptions& parent);
    void OnResolutionChange(int index);
    void OnQualityChange(float value);
    void OnFullScreenChange(bool flag);
    void OnSelectInputKeyboard(bool flag);
    void OnSelectInputGamepad(bool flag);
};
