/*
 * Starts the voice of an animation when the animator enters its state, and stops it once that
 * state is left. Update() compares the names of the states with lastState_ and playingClip, so a
 * voice starts once for each change of state.
 */
#include "services/sound/AudioVoiceBehaviours.h"

#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/sound/AudioLoader.h"
#include "services/sound/PlayerSoundManager.h"

using namespace platform;

COMPONENT(AudioVoiceBehaviours)

void AudioVoiceBehaviours::Start() {
    body_ = GetObject().NeedComponent<Animator>();
    sounds_ = GetObject().FindComponentAbove<PlayerSoundManager>();
}

void AudioVoiceBehaviours::Update() {
    if (!sounds_) return;  // a model that is only posed for a picture
    const std::string_view from = body_->GetState().name;
    // During a transition the next state already counts, so its voice starts with the blend.
    const std::string_view now = body_->IsInTransition() ? body_->GetNextState().name : from;
    if (playingClip != from && playingClip != now) Hush();  // a voice ends with its animation
    if (now == lastState_) return;
    // Noted before the lookup, so that a state without a voice isn't looked up every frame.
    lastState_ = now;
    bool isPassive = false;
    if (AudioLoader::instance().findByAnimationName(now, isPassive).empty()) return;
    playingClip = now;
    sounds_->playVoiceByAnimation(now);
}

void AudioVoiceBehaviours::Hush() {
    if (sounds_ && !playingClip.empty()) sounds_->StopVoice(playingClip);
    playingClip.clear();
}

void AudioVoiceBehaviours::OnDisable() {
    Hush();
    // Lets the same state start its voice again after the component is enabled.
    lastState_.clear();
}
