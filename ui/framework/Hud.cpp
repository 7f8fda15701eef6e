#include "ui/framework/Hud.h"

#include "platform/core/Unbuilt.h"

void Hud::CloseMenus() {
    UNBUILT;
}
bool Hud::IsMenuOpen() {
    return UNBUILT;
}
bool Hud::HoldsTime() {
    return UNBUILT;
}
void Hud::RefreshMissions() {
    UNBUILT;
}
void Hud::Reset() {
    UNBUILT;
}
bool Hud::IsTutorialActive() {
    return UNBUILT;
}
void Hud::EndTutorial() {
    UNBUILT;
}
