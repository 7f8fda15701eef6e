#include "world/objects/TObject.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(TObject, id, price)

void TObject::Awake() {
    UNBUILT;
}
void TObject::OnDestroy() {
    UNBUILT;
}
platform::Ref<CameraWebCamRealtimeRT> TObject::GetCameraWebcamController() const {
    return UNBUILT;
}
void TObject::AddToUseQueue(Character) {
    UNBUILT;
}
Character TObject::NextUser() {
    return UNBUILT;
}
bool TObject::IsNextUser(Character) {
    return UNBUILT;
}
void TObject::RemoveFromQueue(Character) {
    UNBUILT;
}
void TObject::loadPrice() {
    UNBUILT;
}
int TObject::GetQueueKey() const {
    return UNBUILT;
}
