#include "ui/fashion/shows/UIModaSeasonsTutorial.h"

#include "platform/scene/ComponentType.h"
#include "simulation/engine/Engine.h"
#include "ui/framework/UIController.h"

COMPONENT_FROM(UIModaSeasonsTutorial, UIWindowScreen)

// The clock stands until the other screen is closed, too.
void UIModaSeasonsTutorial::Out(delegate_OutFinished callback) {
    const bool wasShown = IsShown();
    UnhurriedScreen::Out({});
    if (callback) callback();
    if (!wasShown) return;
    if (const auto engine = Engine::Get(); engine && !engine->game_paused) engine->pause();
    UIController::instance->ShowScreen(EPopup::ModaEndOfSeason);
}
