#include "world/objects/consoles/TGenericConsole.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TGenericConsole, TActionObject, group, trDuoPassive)

void TGenericConsole::Start() {
    UNBUILT;
}
void TGenericConsole::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TGenericConsole::OnActionClicked(int) {
    UNBUILT;
}
int TGenericConsole::GetUniqueID() const {
    return UNBUILT;
}
platform::Ref<CameraWebCamRealtimeRT> TGenericConsole::GetCameraWebcamController() const {
    return UNBUILT;
}
void TGenericConsole::OpenSellMenu() {
    UNBUILT;
}
