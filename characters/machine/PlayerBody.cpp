// The body of a character: all its animated parts, its fidgets, its props. See PlayerStateManager.h.
#include "characters/animation/Props.h"
#include "characters/avatar/BipedBones.h"
#include "characters/camera/OutlineObject.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/animation/Animator.h"
#include "platform/core/Log.h"
#include "platform/core/Missing.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/render/SkinnedModel.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/Collider.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

namespace {

constexpr std::string_view rootName = "root_smr";
constexpr float shortestFidgetWait = 10;  // seconds; with a shorter wait, a character never fidgets
constexpr int fidgets = 3;

}  // namespace

// ---------------------------------------------------------------- parts

Animator* PlayerStateManager::root_animator_player() const {
    if (!rootAnimator_)
        if (const SceneObject* root = GetObject().Find(rootName))
            rootAnimator_ = root->GetComponent<Animator>();
    return rootAnimator_.Get();
}

const std::vector<Ref<Animator>>& PlayerStateManager::animatorParts() const {
    if (!parts_.empty()) return parts_;
    for (Animator* part : GetObject().FindComponents<Animator>(false)) {
        const std::string& name = part->GetObject().name;
        if (name != "emoticon" && name != "bubble" && name != rootName) parts_.emplace_back(part);
    }
    if (Animator* root = root_animator_player()) parts_.emplace_back(root);
    return parts_;
}

void PlayerStateManager::AnimatorSetTrigger(std::string_view name) {
    if (name != "idle") {
        canBreakIdle = false;
        AnimatorResetTrigger("idle");  // otherwise the body would go back to rest at once
    }
    bool hasBody = false, isKnown = false;
    for (const Ref<Animator>& part : animatorParts()) {
        hasBody |= part && part->controller;
        if (!part || !part->Has(name)) continue;
        part->SetTrigger(name);
        isKnown = true;
    }
    if (hasBody && !isKnown)
        ReportMissing(Join("a person in ", NameOf(currentStateEnum), " has no trigger ", name));
}
void PlayerStateManager::AnimatorResetTrigger(std::string_view name) {
    for (const Ref<Animator>& part : animatorParts())
        if (part) part->ResetTrigger(name);
}
void PlayerStateManager::AnimatorSetBool(std::string_view name, bool value) {
    for (const Ref<Animator>& part : animatorParts())
        if (part) part->SetFlag(name, value);
}
void PlayerStateManager::AnimatorSetFloat(std::string_view name, float value) {
    for (const Ref<Animator>& part : animatorParts())
        if (part) part->SetNumber(name, value);
}
void PlayerStateManager::AnimatorSetInteger(std::string_view name, int value) {
    for (const Ref<Animator>& part : animatorParts())
        if (part) part->SetWhole(name, value);
}
void PlayerStateManager::AnimatorPlay(std::string_view anim, int layer, float nt) {
    for (const Ref<Animator>& part : animatorParts())
        if (part && part->HasState(anim, layer)) part->Play(anim, layer, nt);
}
void PlayerStateManager::SetAnimatorSpeed(float speed) {
    for (const Ref<Animator>& part : animatorParts())
        if (part) part->speed = speed;
}
void PlayerStateManager::InitAnimator() {
    AnimatorSetInteger("Break_Idle_Index", 0);
}

void PlayerStateManager::Ease(std::string_view number, float towards, float rate) {
    if (const Animator* root = root_animator_player())
        AnimatorSetFloat(number, Between(root->GetNumber(number), towards, rate * Time::Delta()));
}

// ---------------------------------------------------------------- fidgets and cheers

void PlayerStateManager::OnAnimatorIdleEnter() {
    EnableBreakIdle();
}

void PlayerStateManager::EnableBreakIdle() {
    canBreakIdle = true;
    breakIdle_Calculated = animatorBreakIdleWaitTime * Random::Looks().Range(.75f, 1.25f);
    if (IsMainPlayer()) breakIdle_Calculated /= 3;
    if (breakIdle_Calculated <= shortestFidgetWait || !IsEnabled()) return;
    StopRoutine(breakIdle_);
    breakIdle_ = StartRoutine(BreakIdle(*this));
}

Routine PlayerStateManager::BreakIdle(Ref<PlayerStateManager> self) {
    // Sets the trigger directly, because AnimatorSetTrigger would end the fidgeting.
    const auto fidget = [&](int which) {
        for (const Ref<Animator>& part : self->animatorParts()) {
            if (!part) continue;
            part->SetWhole("Break_Idle_Index", which);
            if (part->Has("Break_Idle_Transition")) part->SetTrigger("Break_Idle_Transition");
        }
    };
    self->AnimatorSetInteger("Break_Idle_Index", 0);
    for (const Ref<Animator>& part : self->animatorParts())
        if (part) part->ResetTrigger("Break_Idle_Transition");
    float waited = 0;
    while (self->canBreakIdle) {
        if (waited >= self->breakIdle_Calculated) {
            fidget(Random::Looks().Range(1, fidgets + 1));
            waited = 0;
        }
        waited += Time::Delta();
        co_await NextFrame();
    }
    fidget(0);
}

// Plays the movement only if the person is standing at rest, because it would pull a person out of bed or off
// a chair, and nothing would bring them back.
static void Cheer(PlayerStateManager& character, std::string_view movement) {
    const Animator* root = character.root_animator_player();
    const bool stays = root && (!root->IsInTransition() || root->GetNextState().IsTagged("idle"));
    if (stays && root->GetState().IsTagged("idle")) character.AnimatorSetTrigger(movement);
}
void PlayerStateManager::TriggerCelebrateLevel() {
    Cheer(*this, "hurra");
}
void PlayerStateManager::TriggerCelebrateDone() {
    Cheer(*this, "targetdone");
}
void PlayerStateManager::TriggerLevel() {
    Cheer(*this, "levelup");
}

// ---------------------------------------------------------------- colliders and renderers

BipedBones* PlayerStateManager::GetBipedbones() const {
    return bipedBones.Get();
}

Animator* PlayerStateManager::animatorExpression() const {
    if (!expression_ && bipedBones && bipedBones->eyeBone)
        expression_ = bipedBones->eyeBone->GetComponent<Animator>();
    return expression_.Get();
}

void PlayerStateManager::SetUpColliders() {
    bipedBones = GetObject().FindComponent<BipedBones>();
    colliders.clear();
    outlines.clear();
    if (!bipedBones) return;
    const Ref<Engine> engine = Engine::Get();
    colliders = bipedBones->AddColliders(engine && engine->vidstar && engine->vidstar->GetID() == vidstarID);
    for (OutlineObject* outline : GetObject().FindComponents<OutlineObject>()) outlines.emplace_back(outline);
}

void PlayerStateManager::SetColliders(bool enabled) {
    for (const Ref<Collider>& collider : colliders)
        if (collider) collider->SetEnabled(enabled);
}

void PlayerStateManager::UpdateRenderers() {
    allRenderers.clear();
    for (SkinnedModel* part : GetObject().FindComponents<SkinnedModel>()) allRenderers.emplace_back(part);
}

// ---------------------------------------------------------------- props

PlayerStateManager::Node PlayerStateManager::TakeInHand(std::string_view name) {
    const Node prop = Props::Take(name, bipedBones ? bipedBones->handBoneR : nullptr);
    if (!prop) LogError(Path(), ": there is no \"", name, "\" to take in hand");
    return prop;
}

void PlayerStateManager::ShowAlertSign() {
    if (!goAlertSign) goAlertSign = Props::Take("player_alert_sign", GetObject());
}

void PlayerStateManager::HideAlertSign() {
    Props::GiveBack(goAlertSign);
}

void PlayerStateManager::GiveDrink() {
    goDrink = TakeInHand("vasotubo");
    hasDrink = bool(goDrink);
}

void PlayerStateManager::PutDrinkAway() {
    Props::GiveBack(goDrink);
    hasDrink = false;
}

void PlayerStateManager::GiveMicro() {
    goMicro = TakeInHand("micro");
}
