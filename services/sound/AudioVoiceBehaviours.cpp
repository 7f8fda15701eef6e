#include "services/sound/AudioVoiceBehaviours.h"

#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/sound/AudioLoader.h"
#include "services/sound/PlayerSoundManager.h"

using namespace platform;

COMPONENT(AudioVoiceBehaviours)

void AudioVoiceBehaviours::Update() {
    const Animator* const animator = GetObject().GetComponent<Animator>();
    auto* const sounds = GetObject().FindComponentAbove<PlayerSoundManager>();
    if (!animator || !sounds) return;
    const std::string_view now =
        (animator->IsInTransition() ? animator->GetNextState() : animator->GetState()).name;
    if (now.empty() || now == playingClip) return;
    // An animation without a voice lets the one before speak on.
    bool isPassive = false;
    if (!playingClip.empty() && AudioLoader::instance().findByAnimationName(now, isPassive).empty()) return;
    playingClip = now;
    sounds->playVoiceByAnimation(now);
}

void AudioVoiceBehaviours::OnDisable() {
    auto* const sounds = GetObject().FindComponentAbove<PlayerSoundManager>();
    if (sounds && !playingClip.empty()) sounds->StopVoice(playingClip);
    playingClip.clear();
}
