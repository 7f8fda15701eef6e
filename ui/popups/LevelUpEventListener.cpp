#include "ui/popups/LevelUpEventListener.h"

#include "platform/scene/ComponentType.h"
#include "ui/input/InputEventManager.h"
#include "ui/popups/UIGenericPopupLevelup.h"

COMPONENT(LevelUpEventListener, uiLevelup)

void LevelUpEventListener::OnEnable() {
    cancel_ = InputEventManager::OnCancel.Subscribe([this] { CallLevelUpEnded(); });
}
void LevelUpEventListener::OnDisable() {
    cancel_.End();
}
void LevelUpEventListener::CallLevelUpEnded() {
    uiLevelup->MakeInvisible();
}
void LevelUpEventListener::CheckAnimHasToEnd(int numBox) {
    uiLevelup->CheckIfOut(numBox);
}
