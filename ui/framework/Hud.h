// What screens and popups ask of the HUD and the house behind them.
#pragma once

enum class EPopup : int;

namespace Hud {

void Enable(bool shown);  // a full screen hides it
void CloseMenus();        // its options and the circular menus over things
void LeavePanels();       // its lists that keys and gamepad can be in
bool IsMenuOpen();        // a circular one
bool HoldsTime();         // its options are open, so the clock stays still
void RefreshMissions();   // they may show again, or must hide
void Reset();             // another scene
// For a click on a notification: a screen of its options. False if they can't be opened now.
bool OpenFromNews(EPopup screen);
void EndTutorial();

}  // namespace Hud
