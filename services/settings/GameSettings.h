// The settings of graphics and control: loaded from PlayerPrefsCustom, applied, written back.
#pragma once

#include "platform/core/Event.h"
#include "platform/core/Routine.h"

struct GameSettings {
    static int vsync;
    static int i_ResWidth, i_ResHeight;
    static bool isSizeNew;  // the window still has to take this size; later the player may stretch it
    static bool b_FullScreen;
    static int graphics_quality;  // 0 low, 1 medium, 2 high
    static float f_uisize;
    static int i_camera;
    static float f_cursorvel;
    static bool playerprefs_pending_changes;
    static platform::Event<> eventSettingsChanged;      // graphics were applied
    static platform::Event<> eventGameSettingsChanged;  // everything else

    static void LoadSavedSettings();
    static void SaveGraphicsSettings();
    static platform::Routine ApplyGraphicsSettings();
    static void ApplyGameSettings();
    static void SavePlayerPrefsPendingChanges();
};
