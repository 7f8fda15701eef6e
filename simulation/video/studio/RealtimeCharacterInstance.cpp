#include "simulation/video/studio/RealtimeCharacterInstance.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(RealtimeCharacterInstance, player, id)

platform::Routine RealtimeCharacterInstance::cSetup(platform::Ref<VidstarController> vidstar, int id,
                                                    RealtimeCharacterGenerator::OnComplete callback) {
    return UNBUILT;
}
void RealtimeCharacterInstance::SetTrigger(RealtimeCharacterGenerator::eAnimTrigger trigger) {
    UNBUILT;
}
void RealtimeCharacterInstance::SetCloth(const DAO::Cloth_item* cloth, const DAO::Cloth_owned* owned) {
    UNBUILT;
}
void RealtimeCharacterInstance::Release() {
    UNBUILT;
}
void RealtimeCharacterInstance::Update() {
    UNBUILT;
}
void RealtimeCharacterInstance::OnPause(bool paused) {
    UNBUILT;
}
