/*
 * Keeps the settings of graphics and control in static fields and carries them between the stored
 * preferences, the screen and the cursor. LoadSavedSettings() fills fields from the store but
 * applies only the quality and the cursor speed; ApplyGraphicsSettings() brings the rest to the
 * screen over several frames. Graphics are stored and saved by SaveGraphicsSettings(), while
 * ApplyGameSettings() stores the control settings and leaves the saving to
 * SavePlayerPrefsPendingChanges().
 */
#include "services/settings/GameSettings.h"

#include "platform/render/Drawing.h"
#include "platform/render/Screen.h"
#include "services/settings/PlayerPrefsCustom.h"
#include "ui/input/UIBoxCursorPad.h"

using namespace platform;

int GameSettings::vsync = 1;
int GameSettings::i_ResWidth = 0, GameSettings::i_ResHeight = 0;
bool GameSettings::isSizeNew = true;
bool GameSettings::b_FullScreen = true;
int GameSettings::graphics_quality = 2;
float GameSettings::f_uisize = 0;
int GameSettings::i_camera = 1;
float GameSettings::f_cursorvel = 50;
bool GameSettings::playerprefs_pending_changes = false;
Event<> GameSettings::eventSettingsChanged;
Event<> GameSettings::eventGameSettingsChanged;

namespace {
void ApplyQuality() {
    // A stored number outside the range still gives a quality, 7 for example the highest; the
    // field itself keeps the 7.
    Drawing::SetQuality(Quality(std::clamp(GameSettings::graphics_quality, 0, 2)));
}

// The early return leaves isSizeNew set, so a size chosen in full screen waits for a later call in
// a window.
void ApplySize() {
    const ivec2 chosen(GameSettings::i_ResWidth, GameSettings::i_ResHeight);
    if (chosen.x <= 0 || chosen.y <= 0 || Screen::IsFullScreen()) return;
    if (std::exchange(GameSettings::isSizeNew, false)) Screen::SetSize(chosen);
}
}  // namespace

void GameSettings::LoadSavedSettings() {
    graphics_quality = PlayerPrefsCustom::GetInt("GRAPHICS_QUALITY", int(Drawing::UsualQuality()));
    ApplyQuality();
    b_FullScreen = PlayerPrefsCustom::GetInt("GRAPHICS_FS", 1) == 1;
    // Only the fallback for a size that was never stored: that of the open window, or 1280 by 720.
    const ivec2 window = Screen::IsOpen() && !Screen::IsFullScreen() ? Screen::Size() : ivec2(1280, 720);
    i_ResWidth = PlayerPrefsCustom::GetInt("GRAPHICS_RES_W", window.x);
    i_ResHeight = PlayerPrefsCustom::GetInt("GRAPHICS_RES_H", window.y);
    f_uisize = 1920;
    i_camera = PlayerPrefsCustom::GetInt("CAMERA_CONTROL", 1);
    UIBoxCursorPad::vel = f_cursorvel = PlayerPrefsCustom::GetFloat("CURSOR_VEL", 50);
}

void GameSettings::SaveGraphicsSettings() {
    PlayerPrefsCustom::SetInt("VSYNC", vsync);
    PlayerPrefsCustom::SetInt("GRAPHICS_RES_W", i_ResWidth);
    PlayerPrefsCustom::SetInt("GRAPHICS_RES_H", i_ResHeight);
    PlayerPrefsCustom::SetInt("GRAPHICS_FS", b_FullScreen);
    PlayerPrefsCustom::SetFloat("UI_SIZE", f_uisize);
    PlayerPrefsCustom::SetInt("GRAPHICS_QUALITY", graphics_quality);
    PlayerPrefsCustom::Save();
}

Routine GameSettings::ApplyGraphicsSettings() {
    ApplyQuality();
    Screen::SetVsync(vsync != 0);
    Screen::SetFullScreen(b_FullScreen);
    // Gives the switch of full screen two frames to take effect, because ApplySize() does nothing
    // while the screen still reports full screen.
    co_await NextFrame();
    co_await NextFrame();
    ApplySize();
    eventSettingsChanged.Raise();
}

void GameSettings::ApplyGameSettings() {
    PlayerPrefsCustom::SetInt("CAMERA_CONTROL", i_camera);
    PlayerPrefsCustom::SetFloat("CURSOR_VEL", f_cursorvel);
    UIBoxCursorPad::vel = f_cursorvel;
    playerprefs_pending_changes = true;
    eventGameSettingsChanged.Raise();
}

void GameSettings::SavePlayerPrefsPendingChanges() {
    if (!playerprefs_pending_changes) return;
    PlayerPrefsCustom::Save();
    playerprefs_pending_changes = false;
}
