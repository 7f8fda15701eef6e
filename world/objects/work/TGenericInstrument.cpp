#include "world/objects/work/TGenericInstrument.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TGenericInstrument, TActionObject, group, trDuoPassive)

void TGenericInstrument::Awake() {
    UNBUILT;
}
void TGenericInstrument::Start() {
    UNBUILT;
}
void TGenericInstrument::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TGenericInstrument::OnActionClicked(int) {
    UNBUILT;
}
bool TGenericInstrument::CheckOutline() const {
    return UNBUILT;
}
int TGenericInstrument::GetUniqueID() const {
    return UNBUILT;
}
platform::Ref<CameraWebCamRealtimeRT> TGenericInstrument::GetCameraWebcamController() const {
    return UNBUILT;
}
void TGenericInstrument::AddToUseQueue(Character) {
    UNBUILT;
}
Character TGenericInstrument::NextUser() {
    return UNBUILT;
}
bool TGenericInstrument::IsNextUser(Character) {
    return UNBUILT;
}
void TGenericInstrument::RemoveFromQueue(Character) {
    UNBUILT;
}
void TGenericInstrument::OpenSellMenu() {
    UNBUILT;
}
void TGenericInstrument::PrepareMusicLesson(int) {
    UNBUILT;
}
void TGenericInstrument::StartAnimation(Character) {
    UNBUILT;
}
void TGenericInstrument::StopAnimation(Character) {
    UNBUILT;
}
