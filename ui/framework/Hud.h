// What screens and popups ask of the HUD and the house behind them.
#pragma once

namespace Hud {

void CloseMenus();       // its options and the circular menus over things
bool IsMenuOpen();       // a circular one
bool HoldsTime();        // its options are open, so the clock stays still
void RefreshMissions();  // they may show again, or must hide
void Reset();            // another scene
bool IsTutorialActive();
void EndTutorial();

}  // namespace Hud
