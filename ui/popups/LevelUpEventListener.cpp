#include "ui/popups/LevelUpEventListener.h"

#include "platform/scene/ComponentType.h"
#include "ui/popups/UIGenericPopupLevelup.h"

COMPONENT(LevelUpEventListener, uiLevelup)

void LevelUpEventListener::CallLevelUpEnded() {
    uiLevelup->MakeInvisible();
}
void LevelUpEventListener::CheckAnimHasToEnd(int numBox) {
    uiLevelup->CheckIfOut(numBox);
}
