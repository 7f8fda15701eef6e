#include "ui/popups/LevelUpEventListener.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "ui/popups/UIGenericPopupLevelup.h"

COMPONENT(LevelUpEventListener, uiLevelup)

void LevelUpEventListener::CallLevelUpEnded() {
    UNBUILT;
}
void LevelUpEventListener::CheckAnimHasToEnd(int numBox) {
    UNBUILT;
}
void LevelUpEventListener::OnEnable() {
    UNBUILT;
}
void LevelUpEventListener::OnDisable() {
    UNBUILT;
}
