#include "ui/framework/Hud.h"

#include "services/interface/Tutorial.h"
#include "simulation/engine/Engine.h"
#include "ui/channel/UIStrikeResolvePopup.h"
#include "ui/framework/UIController.h"
#include "ui/hud/UIGame.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/input/UIBoxCursorPad.h"
#include "ui/missions/UIAssignEncargo.h"
#include "ui/missions/UIHUDMissions.h"
#include "ui/tutorial/TutorialManager.h"

namespace {
UIGame* Root() {
    return UIController::instance ? UIController::instance->uiGame.Get() : nullptr;
}
}  // namespace

void Hud::Enable(bool shown) {
    if (Root()) Root()->EnableHUD(shown);
}

void Hud::CloseMenus() {
    UISpawner::RemoveMenu(-1);
    if (HoldsTime()) Root()->HideBoxOptions(0);
}
void Hud::LeavePanels() {
    if (Root()) Root()->LeavePanels();
}
bool Hud::IsMenuOpen() {
    return UISpawner::IsMenuOpen();
}
bool Hud::HoldsTime() {
    return Root() && Root()->IsBoxOptionsOpen();
}
void Hud::RefreshMissions() {
    if (Root() && Root()->uiBoxMissions) Root()->uiBoxMissions->EvaluateVisibility();
}
void Hud::Reset() {
    CloseMenus();  // the player may have had one open when the star left
    UISpawner::Reset();
    if (UIBoxCursorPad::instance) UIBoxCursorPad::instance->ResetPosition();
    const platform::Ref<UIController> screens = UIController::instance;
    if (screens && screens->assignEncargo) screens->assignEncargo->Close();
    if (screens && screens->popup_resolve) screens->popup_resolve->Close();
}
bool Hud::OpenFromNews(EPopup screen) {
    const platform::Ref<UIGame> hud = Root();
    if (!hud || !hud->LetsScreenOpen()) return false;
    hud->UpdateBoxOptionsAlerts();
    UIController::instance->ShowScreen(screen, [hud] { hud->HideBoxOptions(0); });
    return true;
}

void Hud::EndTutorial() {
    if (!Tutorial::IsRunning()) return;
    Engine::Get()->tutorial->SkipTutorial();
    if (Root()) Root()->HideIconTutorialMobile();
}
