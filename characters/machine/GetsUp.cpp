#include "characters/machine/GetsUp.h"

#include <glm/geometric.hpp>

#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/Settling.h"
#include "characters/machine/TurningFeet.h"
#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavAgent.h"

using namespace platform;

COMPONENT(GetsUp)

void GetsUp::Begin(PlayerStateManager& character, vec3 stand, std::function<void()> then) {
    SceneObject& body = character.GetObject();
    GetsUp* const before = body.GetComponent<GetsUp>();
    GetsUp& self = before ? *before : body.AddComponent<GetsUp>();
    self.End();
    constexpr float fromASeat = 1.5f;  // metres; a body further away has been moved somewhere else
    if (glm::distance(body.GetPosition(), stand) > fromASeat) return then();
    self.character_ = character;
    self.seat_ = body.GetPosition();
    self.stand_ = stand;
    self.seated_ = character.root_animator_player()->GetState().name;
    self.left_ = 1;
    self.walks_ = false;
    self.then_ = std::move(then);
}

void GetsUp::LateUpdate() {
    if (left_ <= 0) return;
    constexpr float quickest = .4f;  // seconds; getting up takes at least so long, even without an animation
    const Animator& body = *character_->root_animator_player();
    const bool stillSits = !body.IsInTransition() && body.GetState().name == seated_;
    const bool rises = body.GetState().IsTagged("rising") || body.GetNextState().IsTagged("rising");
    const float shown = stillSits ? 1 : rises ? HowSettled(body, "seated", "rising") : 0;
    left_ = std::min(left_, std::max(shown, left_ - BodySeconds(*character_) / quickest));
    GetObject().SetPosition(glm::mix(stand_, seat_, left_));
    // Switch the walking agent off until the person stands, because it would pull them to the floor at once.
    const Ref<CharacterMoveTo>& mover = character_->chrMoveto;
    if (mover && mover->agent && mover->agent->IsEnabled()) {
        walks_ = true;
        mover->Disable();
    }
    if (left_ <= 0) End();
}

void GetsUp::OnDisable() {
    End();
}

void GetsUp::End() {
    left_ = 0;
    if (std::exchange(walks_, false) && character_ && character_->chrMoveto)
        character_->chrMoveto->MakeAgent();
    if (const auto then = std::exchange(then_, nullptr)) then();
}
