#include "services/sound/AudioListenerFollower.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/sound/SoundSource.h"

COMPONENT(AudioListenerFollower)

platform::Ref<AudioListenerFollower> AudioListenerFollower::instance;

platform::SoundListener* AudioListenerFollower::GetListener() const {
    return UNBUILT;
}
void AudioListenerFollower::RefreshPlayerInstance() {
    UNBUILT;
}
void AudioListenerFollower::CleanOtherListeners() {
    UNBUILT;
}
void AudioListenerFollower::Awake() {
    UNBUILT;
}
void AudioListenerFollower::Start() {
    UNBUILT;
}
void AudioListenerFollower::LateUpdate() {
    UNBUILT;
}
