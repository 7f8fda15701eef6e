#include "characters/machine/TurningFeet.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/animation/Animator.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(TurningFeet)

float BodySeconds(const PlayerStateManager& character) {
    const Animator* root = character.root_animator_player();
    return Time::Delta() * (root ? root->speed : 1);
}
float UnhurriedSeconds(const PlayerStateManager& character) {
    return std::min(Time::Delta(), BodySeconds(character));
}

TurningFeet& TurningFeet::Of(const PlayerStateManager& character) {
    SceneObject& body = character.GetObject();
    TurningFeet* const feet = body.GetComponent<TurningFeet>();
    return feet ? *feet : body.AddComponent<TurningFeet>();
}

void TurningFeet::Awake() {
    character_ = GetObject().GetComponent<PlayerStateManager>();
    facing_ = DegreesFromTurn(GetObject().GetTurn()).y;
    at_ = GetObject().GetLocalPosition();
}

// How fast a standing person is being moved, in metres per second.
float TurningFeet::StepsAside(float seconds) {
    constexpr float putThere = 3;
    const vec3 now = GetObject().GetLocalPosition();
    const float moved = glm::distance(now, std::exchange(at_, now));
    const bool stands = character_->currentState && character_->currentState->IsOnFoot();
    return stands && seconds > 0 && moved < putThere * seconds ? moved / seconds : 0;
}

void TurningFeet::Update() {
    constexpr float ofTheClip = 90 / .8f,  // degrees per second that the turning animation shows
        begins = 40, ends = 15,            // degrees per second at which the feet begin and stop stepping
        putThere = 30;                     // degrees in one frame; a larger turn was set by code, not stepped
    constexpr float asATurn = 120;         // degrees; turning so far takes as many steps as moving 1 metre
    const float seconds = BodySeconds(*character_), now = DegreesFromTurn(GetObject().GetTurn()).y;
    const float turned = std::remainder(now - std::exchange(facing_, now), 360.f);
    speed = seconds > 0 && std::abs(turned) < putThere ? turned / seconds : 0;
    const float steps = std::copysign(std::max(std::abs(speed), StepsAside(seconds) * asATurn), speed);
    const bool turns = std::abs(steps) > (turns_ ? ends : begins);
    if (turns || turns_) character_->AnimatorSetFloat("velx", steps / ofTheClip);
    if (std::exchange(turns_, turns) != turns) character_->AnimatorSetBool("turns", turns);
}
