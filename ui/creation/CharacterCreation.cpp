#include "ui/creation/CharacterCreation.h"

#include "characters/avatar/PlayerCustomizer.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(CharacterCreation, loaded, customizer, selectedPerks)

void CharacterCreation::Apply(std::function<void()> callback) {
    UNBUILT;
}
void CharacterCreation::ActiveRotateCharacter(bool active) {
    UNBUILT;
}
void CharacterCreation::OnCameraRotate(float x, float y) {
    UNBUILT;
}
void CharacterCreation::Awake() {
    UNBUILT;
}
void CharacterCreation::Start() {
    UNBUILT;
}
void CharacterCreation::OnEnable() {
    UNBUILT;
}
void CharacterCreation::OnDisable() {
    UNBUILT;
}
platform::Routine CharacterCreation::cLoad() {
    return UNBUILT;
}
