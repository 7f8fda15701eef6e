#include "services/startup/Splashscreen.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "ui/framework/UISplashScreen.h"

COMPONENT(Splashscreen, uiSplash)

bool Splashscreen::bAutoAuthenticate{};

void Splashscreen::CanJumpNow() {
    UNBUILT;
}
void Splashscreen::OnSkipSplashScreen() {
    UNBUILT;
}
void Splashscreen::JumpToSaveInfo() {
    UNBUILT;
}
void Splashscreen::JumpToMain() {
    UNBUILT;
}
void Splashscreen::GamepadDisconnected() {
    UNBUILT;
}
void Splashscreen::GamepadReconnected() {
    UNBUILT;
}
void Splashscreen::Awake() {
    UNBUILT;
}
void Splashscreen::Start() {
    UNBUILT;
}
void Splashscreen::OnDisable() {
    UNBUILT;
}
void Splashscreen::OfferToGoOn() {
    UNBUILT;
}
