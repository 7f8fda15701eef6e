/*
 * Plays a sound when an animation event named "Sound" arrives, through a source that is added to
 * the object at the first event for that sound and used again afterwards.
 */
#include "services/sound/AnimationSounds.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/sound/SoundSource.h"
#include "services/sound/PlayerSoundManager.h"

using namespace platform;

COMPONENT(AnimationSounds)

void AnimationSounds::OnAnimationEvent(std::string_view name, std::string_view value) {
    if (name != "Sound") return;
    // The map's std::less<> lets a string_view be looked up without making a string.
    auto known = sources_.find(value);
    if (known == sources_.end()) {
        SoundSource& source = GetObject().AddComponent<SoundSource>();
        source.sound = Sound::Load("sounds/" + std::string(value));
        source.inSpace = 1;
        source.near = PlayerSoundManager::acrossARoom;
        known = sources_.emplace(value, source).first;
    }
    known->second->Play();
}
