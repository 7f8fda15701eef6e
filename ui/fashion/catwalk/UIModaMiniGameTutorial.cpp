#include "ui/fashion/catwalk/UIModaMiniGameTutorial.h"

#include "minigames/catwalk/ModaMinigameController.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT(UIModaMiniGameTutorial, continueButton)

static void Begin() {
    if (Ui::IsPauseActive() || Ui::IsThereSomePopupOrScreenVisible()) return;
    if (Engine::Get()->game_paused) return;  // this key has just closed the pause
    ModaMinigameController::instance->continueButton_click();
}

void UIModaMiniGameTutorial::Awake() {
    Listen(continueButton->clicked, Begin);
}

void UIModaMiniGameTutorial::OnEnable() {
    ListenWhileEnabled(InputEventManager::OnAnyButton, Begin);
}
