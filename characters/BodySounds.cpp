#include "characters/BodySounds.h"

#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"
#include "platform/sound/SoundSource.h"

using namespace platform;

COMPONENT(BodySounds)

namespace {

struct StateSound {
    std::string_view state, sound;
    float volume;
    bool lasts;  // as long as the state
};
constexpr StateSound sounds[] = {
    {"sit_down", "sounds/sit", .7f, false}, {"stand_up", "sounds/stand_up", .7f, false},
    {"lie_down", "sounds/sit", .8f, false}, {"get_up", "sounds/stand_up", .8f, false},
    {"type", "sounds/typing", .8f, true},
};

}  // namespace

void BodySounds::Start() {
    animator_ = GetObject().NeedComponent<Animator>();
    for (Ref<SoundSource>* source : {&feet_, &rest_}) {
        *source = GetObject().AddComponent<SoundSource>();
        (*source)->inSpace = .8f;
        (*source)->near = 6;
    }
    feet_->sound = Sound::Load("sounds/step");
    feet_->volume = .5f;
}

void BodySounds::Update() {
    const std::string_view state = animator_->GetState().name;
    if (state == state_) return;
    state_ = state;
    if (rest_->loop) rest_->Stop();
    rest_->loop = false;
    for (const StateSound& one : sounds)
        if (one.state == state) {
            rest_->sound = Sound::Load(one.sound);
            rest_->volume = one.volume;
            rest_->loop = one.lasts;
            rest_->Play();
        }
}

void BodySounds::OnAnimationEvent(std::string_view name, std::string_view value) {
    if (name != "OnAnimationWalkStep") return;
    feet_->pitch = value == "left" ? 1 : 1.12f;
    feet_->Play();
}
