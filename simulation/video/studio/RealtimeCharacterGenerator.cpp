#include "simulation/video/studio/RealtimeCharacterGenerator.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(RealtimeCharacterGenerator, instanceTemplate)

platform::Ref<RealtimeCharacterGenerator> RealtimeCharacterGenerator::Instance() {
    return UNBUILT;
}
int RealtimeCharacterGenerator::GetRT(platform::Ref<VidstarController> vidstar, OnComplete callback) {
    return UNBUILT;
}
void RealtimeCharacterGenerator::Release(int id) {
    UNBUILT;
}
void RealtimeCharacterGenerator::SetTrigger(eAnimTrigger trigger, int id) {
    UNBUILT;
}
void RealtimeCharacterGenerator::SetCloth(int id, const DAO::Cloth_item* cloth,
                                          const DAO::Cloth_owned* owned) {
    UNBUILT;
}
void RealtimeCharacterGenerator::Awake() {
    UNBUILT;
}
void RealtimeCharacterGenerator::Start() {
    UNBUILT;
}
