#include "services/settings/GameSettings.h"

#include "platform/core/Unbuilt.h"

int GameSettings::vsync{};
int GameSettings::i_ResWidth{};
int GameSettings::i_ResHeight{};
bool GameSettings::b_FullScreen{};
int GameSettings::graphics_quality{};
float GameSettings::f_uisize{};
int GameSettings::i_camera{};
float GameSettings::f_cursorvel{};
bool GameSettings::playerprefs_pending_changes{};
platform::Event<> GameSettings::eventSettingsChanged;
platform::Event<> GameSettings::eventGameSettingsChanged;

void GameSettings::LoadSavedSettings() {
    UNBUILT;
}
void GameSettings::SaveGraphicsSettings() {
    UNBUILT;
}
platform::Routine GameSettings::ApplyGraphicsSettings() {
    return UNBUILT;
}
void GameSettings::ApplyGameSettings() {
    UNBUILT;
}
void GameSettings::SavePlayerPrefsPendingChanges() {
    UNBUILT;
}
