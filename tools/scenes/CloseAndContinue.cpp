#include "tools/scenes/CloseAndContinue.h"

#include <stdexcept>

#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "ui/framework/UILoading.h"
#include "ui/menu/UIMain.h"

using namespace platform;

static bool IsUncovered() {
    return !UILoading::instance().IsShowing();
}
static UIMain* FindMenu() {
    return World::Get().FindComponent<UIMain>();
}

Routine CloseAndContinue() {
    if (!Game::instance || !Game::instance->loaded || !Game::instance->ForceAutoSave())
        throw std::runtime_error(
            "there is no game here that could be saved; \"gone Cover\" waits until the house is ready");
    Game::instance->loading = true;  // so that the game doesn't go on after it was saved
    Loader::LoadScene("main");
    co_await Until([] { return FindMenu() && FindMenu()->buttonContinue->interactable && IsUncovered(); });
    FindMenu()->OnButtonContinueClicked();
    co_await Until([] { return Game::instance && Game::instance->loaded && IsUncovered(); });
    constexpr double settles = 1;  // seconds, until the things of the house have heard that it is ready
    co_await RealSeconds(settles);
}
