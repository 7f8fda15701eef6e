/*
 * Gives the model a body, dresses it, and lets it walk and pose. Init3D has to come before the
 * rest, because it creates the body and fetches the customizer and the animator. GoTo sets a
 * destination, a state and a callback; Update then watches HasFinished and calls the callback.
 */
#include "minigames/catwalk/ModaPlayerView.h"

#include <utility>

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/space/NavAgent.h"

using namespace platform;
using enum EModaMinigameModelState;

COMPONENT(ModaPlayerView, NavmeshAgent, m_animatorController)

void ModaPlayerView::Init3D() {
    // Each new model replaces the body of the last one, which would otherwise stay in the scene.
    if (m_3DInstance) m_3DInstance->Destroy();
    m_3DInstance = &World::Get().Instantiate("studio/model", &GetObject());
    customizer_ = m_3DInstance->GetComponent<PlayerCustomizer>();
    SetMovements(m_animatorController);
    m_animator = customizer_->CurrentAnimatorRoot();
    currentState = Dressing;
}

void ModaPlayerView::setAvatar() {
    customizer_->Customize(avatar);
}

void ModaPlayerView::setCloth(ClothType pieceType, const DAO::Cloth_item* cloth) {
    avatar->SetClothToPiece(pieceType, cloth);
    setAvatar();
}

// The controller is only noted in the customizer, so the avatar is customized again to apply it.
void ModaPlayerView::SetMovements(const std::string& controller) {
    customizer_->animator_controller_to_use = controller;
    setAvatar();
}

// ---- Walking and posing.

void ModaPlayerView::GoTo(vec3 pos, EModaMinigameModelState state, OnModelFinishedAction _callback) {
    // There is room for one callback: a new GoTo replaces one that hasn't been called yet.
    NavmeshAgent->SetDestination(pos);
    finishedActionCallback = std::move(_callback);
    currentState = state;
    // On the way back the present turn is kept for LateUpdate. On other ways, unless the model is
    // already walking, pose triggers left from before are cleared, so that they don't set off a
    // pose later.
    if (state == GoingBack)
        goBackRotation = GetObject().GetTurn();
    else if (!m_animator->IsIn("Walk"))
        for (const char* pose : {"PoseGood", "PoseBad", "PoseRegular"}) m_animator->ResetTrigger(pose);
}

void ModaPlayerView::Warp(vec3 pos) {
    NavmeshAgent->Warp(pos);
}

void ModaPlayerView::StartPose() {
    setSpeed(.2f);
    Trigger("StartPose");
}

void ModaPlayerView::setSpeed(float speed) {
    m_animator->speed = speed;
}

// A trigger can stay set until a transition uses it, so the others are cleared before the wanted
// one is set.
void ModaPlayerView::Trigger(std::string_view wanted) {
    for (const std::string_view other : {"Idle", "Walk", "StartPose", "PoseGood", "PoseBad", "PoseRegular"})
        if (other != wanted) m_animator->ResetTrigger(other);
    m_animator->SetTrigger(wanted);
}

// A pose is over once the animation is back in a walk, and a way once the agent has arrived.
// GoingBack never counts as finished, so a callback given with it would wait.
bool ModaPlayerView::HasFinished() const {
    if (currentState == Posing) return m_animator->IsIn("Walk") || m_animator->IsIn("WalkBack");
    return (currentState == Starting || currentState == GoingToPose) && NavmeshAgent->HasArrived();
}

void ModaPlayerView::Update() {
    if (!m_animator) return;
    m_animator->SetNumber("vely", NavmeshAgent->IsActive() ? glm::length(NavmeshAgent->GetVelocity()) : 0);
    // The callback is taken out before it is called, because it may call GoTo and store the next
    // one. Clearing it afterwards would lose that one.
    if (finishedActionCallback && HasFinished()) std::exchange(finishedActionCallback, nullptr)();
}

// Runs after Update and puts the kept turn back each frame, whatever has turned the model
// meanwhile.
void ModaPlayerView::LateUpdate() {
    if (currentState == GoingBack) GetObject().SetTurn(goBackRotation);
}
