// Closes the level-up popup with "cancel".
#pragma once

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

class UIGenericPopupLevelup;

class LevelUpEventListener : public platform::Component {
public:
    platform::Ref<UIGenericPopupLevelup> uiLevelup;
    void CallLevelUpEnded();
    void CheckAnimHasToEnd(int numBox);
};
