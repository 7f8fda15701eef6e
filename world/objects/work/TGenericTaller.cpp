#include "world/objects/work/TGenericTaller.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TGenericTaller, TActionObject, group, trDuoPassive)

void TGenericTaller::Awake() {
    UNBUILT;
}
void TGenericTaller::Start() {
    UNBUILT;
}
void TGenericTaller::ClickedObject(platform::vec3) {
    UNBUILT;
}
bool TGenericTaller::CheckOutline() const {
    return UNBUILT;
}
int TGenericTaller::GetUniqueID() const {
    return UNBUILT;
}
platform::Ref<CameraWebCamRealtimeRT> TGenericTaller::GetCameraWebcamController() const {
    return UNBUILT;
}
void TGenericTaller::SetParent(platform::SceneObject&) {
    UNBUILT;
}
void TGenericTaller::StartAnimation(Character) {
    UNBUILT;
}
void TGenericTaller::StopAnimation(Character) {
    UNBUILT;
}
