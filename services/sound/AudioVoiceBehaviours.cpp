#include "services/sound/AudioVoiceBehaviours.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(AudioVoiceBehaviours)

void AudioVoiceBehaviours::Update() {
    UNBUILT;
}
void AudioVoiceBehaviours::OnDisable() {
    UNBUILT;
}
