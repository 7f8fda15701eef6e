#include "world/objects/work/TGenericUtensilio.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TGenericUtensilio, TActionObject, group, utensilio, trDuoPassive)

void TGenericUtensilio::Awake() {
    UNBUILT;
}
void TGenericUtensilio::Start() {
    UNBUILT;
}
void TGenericUtensilio::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TGenericUtensilio::OnActionClicked(int) {
    UNBUILT;
}
bool TGenericUtensilio::CheckOutline() const {
    return UNBUILT;
}
int TGenericUtensilio::GetUniqueID() const {
    return UNBUILT;
}
platform::Ref<CameraWebCamRealtimeRT> TGenericUtensilio::GetCameraWebcamController() const {
    return UNBUILT;
}
void TGenericUtensilio::SetParent(platform::SceneObject&) {
    UNBUILT;
}
void TGenericUtensilio::StartAnimation(Character) {
    UNBUILT;
}
void TGenericUtensilio::StopAnimation(Character) {
    UNBUILT;
}
