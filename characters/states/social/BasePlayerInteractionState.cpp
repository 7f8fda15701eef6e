#include "characters/states/social/BasePlayerInteractionState.h"

#include <algorithm>
#include <array>
#include <utility>

#include "characters/animation/CharacterAnimationEventsHandler.h"
#include "characters/camera/CameraMove.h"
#include "characters/content/fashion/GoToWorkbench.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/TurningFeet.h"
#include "characters/people/guests/AI_ProVidstar.h"
#include "characters/people/relations/NPCController.h"
#include "characters/states/social/FaceToFace.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Npc_response_action.h"
#include "data/tables/Vidstar.h"
#include "platform/animation/Animator.h"
#include "platform/core/Time.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Bubble.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/EventController.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/people/TPlayer.h"

using namespace platform;
using enum EPlayerActions;

namespace {

constexpr float patience = 20;   // seconds to wait for the partner
constexpr float bubbleTime = 4;  // seconds

VidstarController* Player() {
    const Ref<Engine> engine = Engine::Get();
    return engine ? engine->vidstar.get() : nullptr;
}

// Actions, besides talking, that give points at an event if the other person agrees.
bool CountsAtEvents(EFriendActions action) {
    using enum EFriendActions;
    constexpr std::array counted{AskDate, AskSeriousRelation, AskEngage, Flirt, Gift, Kiss, SuperKiss, Dance};
    return std::ranges::find(counted, action) != counted.end();
}

bool IsSeated(const PlayerStateManager& character) {
    return character.root_animator_player()->GetState().IsTagged("butaca_idle");
}

// True if the player's star can stop for somebody and go on with the order afterwards. The order for a dye or
// a haircut would be lost, because it isn't in the queue.
bool CanStop(const PlayerStateManager& star) {
    using enum EPlayerStates;
    const EPlayerStates state = star.currentStateEnum;
    const PlayerStateManager::Order& order = star.currentOrderQueue;
    return (state == PS_Idle || state == PS_Walk) && !(order && IsDyeing(order->wantedState));
}

}  // namespace

// True if the character acts for the player. Teammates without an order act for themselves.
bool BasePlayerInteractionState::IsPlayerSide(const PlayerStateManager& character) {
    const bool isOnOwnAccord = character.isCollaborator && character.currentOrder == EOrderActions::OA_None;
    return !character.isFriend && !character.isMom && !character.isXaxa && !isOnOwnAccord;
}

// ---------------------------------------------------------------- asking

void BasePlayerInteractionState::OnEnterState() {
    didEnter = success = hasSuccessFilled = hurtFriendship = hasBegun_ = hasShownBubble_ = isOver_ = false;
    waited_ = together_ = 0;
    before_ = manager.currentOrderQueue ? manager.currentOrderQueue->secondsTogether : 0;
    targetPlayer = manager.targetPlayer;
    if (!targetPlayer) return manager.CancelCurrentAction();
    // The one who leads gives the partner an order later, in ListenToMe.
    partnersOrder_ = manager.playerIsActive ? nullptr : targetPlayer->currentOrderQueue;
    manager.AnimatorResetTrigger("exitSubstate");
    if (Refuses()) return manager.CancelCurrentAction();
    if (!manager.isFriend) Ask();
    hasSuccessFilled = true;
    if (!success || !manager.playerIsActive || !IsPlayerSide(manager) || GoesOn()) return;
    if (CountsAtEvents(kind.associateFriendAction))
        Engine::Get()->eventController->AddRelationAction(kind.associateFriendAction);
    OnAccepted();
}

bool BasePlayerInteractionState::Refuses() {
    if (targetPlayer->currentAction == PA_ExitHouse) return true;
    if (manager.isFriend) return false;
    if (auto* star = dynamic_cast<AI_ProVidstar*>(targetPlayer->currentAI.Get());
        star && targetPlayer->isVIP && star->CallSecurity())
        return true;
    if (targetPlayer->currentStateEnum != EPlayerStates::PS_InterviewConvention) return false;
    Ui::Say({.title = LocaleManager::getLiteral("_title_occupied"),
             .text = LocaleManager::getLiteral("_des_occupied"),
             .face = targetPlayer->vidstar.Get()});
    return true;
}

void BasePlayerInteractionState::Ask() {
    if (!manager.playerIsActive) {  // somebody else has asked, and the answer is always yes
        success = true;
        return;
    }
    VidstarController* player = Player();
    if (!IsPlayerSide(manager) || !player) return;
    const Ref<Engine> engine = Engine::Get();
    DAO::Friend_data* friendship = FriendData::GetByVidstar(targetPlayer->vidstarID);
    const bool isTooEarly = friendship && FriendData::GetPercent(*friendship) <
                                              FriendData::PercentFor(kind.associateFriendAction);
    const float before = friendship ? friendship->Level : 0;
    player->currentNPCResponse = nullptr;  // the answer to a chat by phone may be left over
    if (GoesOn()) {
        success = true;
        player->currentNPCResponse = engine->npc->FindAnswer(kind.associateFriendAction);
    } else if (engine->npc && !targetPlayer->seller && !isTooEarly)
        success = engine->npc->WillAcceptAction(kind.associateFriendAction, targetPlayer->vidstarID);
    hurtFriendship = friendship && friendship->Level != before;
    const Ref<VidstarController>& other = targetPlayer->vidstar;
    const bool representsCompany = other && other->data->Is_professional ==
                                                std::int64_t(VidstarDAO::Profesionality::CompanyRepresentant);
    success = success || representsCompany || targetPlayer->seller;
    player->currentFriendInteraction = friendship;
    if (success && manager.vidstar) manager.vidstar->setAction(VidstarAction::Interaction);
}

void BasePlayerInteractionState::ListenToMe() {
    if (targetPlayer->currentOrder == EOrderActions::OA_CreateVideo) return;
    targetPlayer->JoinIn(manager, manager.GetObject().FindComponent<TPlayer>(), kind.associatedState,
                         kind.associatedAction);
    partnersOrder_ = targetPlayer->currentOrderQueue;
}

// ---------------------------------------------------------------- together

void BasePlayerInteractionState::OnUpdate() {
    // This person couldn't even ask, for example because the other one is leaving.
    if (!hasSuccessFilled) return manager.ChangeState(EPlayerStates::PS_Idle);
    if (DropForMainPlayer()) return;
    if (manager.playerIsActive && targetPlayer && targetPlayer->currentAction != PA_ExitHouse &&
        targetPlayer->currentAction != kind.associatedAction && !didEnter &&
        (!targetPlayer->IsMainPlayer() || CanStop(*targetPlayer)))
        ListenToMe();
    waited_ = didEnter ? 0 : waited_ + UnhurriedSeconds(manager);
    if (!targetPlayer || targetPlayer->currentAction == PA_ExitHouse || waited_ > patience) return Leave();

    const bool isSeated = IsSeated(manager);
    if (!isSeated) Face();
    if (manager.playerIsActive && !hasBegun_) BeginTogether();
    didEnter = didEnter || (hasBegun_ && isSeated) || IsBodyAtRest(kind.animationTag);
    if (didEnter) {
        ShowBubble();
        VidstarController* player = Player();
        if (player && !targetPlayer->seller && IsPlayerSide(manager) && manager.playerIsActive && success &&
            player->currentFriendInteraction && player->currentNPCResponse) {
            together_ += BodySeconds(manager);
            if (together_ > before_) IncreaseRelation();
        }
        // End the action only when both people have finished their movements.
        const bool isPartnerAtIt =
            targetPlayer->root_animator_player()->GetState().IsTagged(kind.animationTag);
        if (!isSeated && !isPartnerAtIt && (IsBodyAtRest("idle") || IsBodyAtRest("drinkIdle")))
            manager.EndAction(kind.associatedAction);
    }
    if (manager.currentAction != kind.associatedAction) manager.ChangeState(EPlayerStates::PS_Idle);
}

// If the player's Vidstar comes to this person, the person stops what they are doing with somebody else.
bool BasePlayerInteractionState::DropForMainPlayer() {
    if (manager.IsMainPlayer() || Game::instance->player.empty()) return false;
    const Game::Character main = Game::instance->player.front();
    const bool isWanted = main && IsInteraction(main->currentAction) && main->targetPlayer == &manager;
    if (!isWanted || manager.targetPlayer == main) return false;
    manager.EndAction(kind.associatedAction);
    const Ref<PlayerStateManager> partner = targetPlayer;
    manager.ChangeState(EPlayerStates::PS_Idle);
    if (partner) partner->ChangeState(EPlayerStates::PS_Idle);
    return true;
}

void BasePlayerInteractionState::Face() {
    FaceToFace::Turn(manager, *targetPlayer);
    const bool isOverACounter = manager.seller || targetPlayer->seller;
    if (!isOverACounter && !IsSeated(*targetPlayer) && targetPlayer->currentStateEnum == kind.associatedState)
        FaceToFace::KeepDistance(manager, *targetPlayer);
}

// Once both people are ready, starts their animations in the same frame, and tells the other person's state
// the answer. Seated people keep their animation.
void BasePlayerInteractionState::BeginTogether() {
    const auto isReady = [](const PlayerStateManager& one, const PlayerStateManager& other) {
        return IsSeated(one) || one.currentState->ReadyToStartAnimation(&other);
    };
    const bool listens = targetPlayer->currentStateEnum == kind.associatedState || IsSeated(*targetPlayer);
    if (!listens || !isReady(manager, *targetPlayer) || !isReady(*targetPlayer, manager) || !MayBegin())
        return;
    hasBegun_ = true;
    success = success || !IsPlayerSide(manager);  // only those whom the player asks can refuse
    if (auto* other = dynamic_cast<BasePlayerInteractionState*>(targetPlayer->currentState)) {
        other->success = success;
        other->hasBegun_ = true;
    }
    for (PlayerStateManager* one : {&manager, targetPlayer.Get()}) {
        if (IsSeated(*one)) continue;
        one->AnimatorResetTrigger("sit");
        StartAnimation(*one);
    }
    if (IsShownNear()) ShowNear();
    OnBegun();
}

void BasePlayerInteractionState::ShowNear() const {
    const SceneObject &star = (manager.IsMainPlayer() ? manager : *targetPlayer).GetObject(),
                      &other = (manager.IsMainPlayer() ? *targetPlayer : manager).GetObject();
    PairShot& shot = CameraMove::instance->pairShot;
    kind.associatedState == EPlayerStates::PS_Talk ? shot.BeginTalk(star, other) : shot.Begin(star, other);
}

bool BasePlayerInteractionState::IsShownNear() const {
    // In a cinema the heads of the row behind would be in front.
    if (Loader::Here().showsFilm) return false;
    return (manager.IsMainPlayer() || targetPlayer->IsMainPlayer()) && CameraMove::instance &&
           CameraMove::instance->IsActive();
}

void BasePlayerInteractionState::StartAnimation(PlayerStateManager& character) {
    const bool yes = success || (kind.trigger_no_active.empty() && kind.trigger_no_passive.empty());
    const bool active = character.playerIsActive;
    character.AnimatorSetTrigger(yes ? (active ? kind.trigger_yes_active : kind.trigger_yes_passive)
                                     : (active ? kind.trigger_no_active : kind.trigger_no_passive));
}

void BasePlayerInteractionState::ShowBubble() {
    const Animator::State shown = manager.root_animator_player()->GetState();
    if (hasShownBubble_ || !shown.IsTagged(kind.animationTag) || shown.time < kind.bubbles.at) return;
    hasShownBubble_ = true;
    const Bubbles& all = kind.bubbles;
    const bool isPlayer = manager.IsMainPlayer();
    if (manager.uiBubble)
        manager.uiBubble->SetOnce(
            success ? (isPlayer ? all.yes : all.yesOther) : (isPlayer ? all.no : all.noOther),
            success ? bubbleTime : all.noLasts);
    if (success && all.hearts && manager.fxcorazoncitos) manager.fxcorazoncitos->SetActive(true);
    if (isPlayer && !success) ExplainNo();
}

// If somebody refuses a date, a serious relation or an engagement, they tell the player what would help.
void BasePlayerInteractionState::ExplainNo() const {
    const bool askedForMore = FriendData::PercentFor(kind.associateFriendAction) > 0;
    if (askedForMore && targetPlayer && targetPlayer->vidstar)
        Ui::Say({.title = targetPlayer->vidstar->name(),
                 .text = LocaleManager::getLiteral("_ask_refused"),
                 .face = targetPlayer->vidstar.Get()});
}

float BasePlayerInteractionState::SecondsTogether() const {
    constexpr float justAgreed = .001f;
    return success ? std::max({together_, before_, justAgreed}) : 0;
}

void BasePlayerInteractionState::IncreaseRelation() {
    VidstarController& player = *Player();
    player.IncreaseFriendLevelRelation(*player.currentFriendInteraction,
                                       Time::Delta() * float(player.currentNPCResponse->Inc_relation), false);
}

DAO::Friend_data* BasePlayerInteractionState::GetRelationAt(float part) const {
    VidstarController* player = Player();
    if (!player || !manager.IsMainPlayer() || !didEnter) return nullptr;
    const Animator::State shown = manager.root_animator_player()->GetState();
    return shown.IsTagged(kind.animationTag) && shown.time >= part ? player->currentFriendInteraction
                                                                   : nullptr;
}

bool BasePlayerInteractionState::RiseFrom(EFriendRelation relation) {
    DAO::Friend_data* friendship = success ? GetRelationAt(.8f) : nullptr;
    if (!friendship || friendship->Relation != std::int64_t(relation)) return false;
    FriendData::IncreaseRelation(*friendship, true);
    return true;
}

// ---------------------------------------------------------------- the end

void BasePlayerInteractionState::Leave() {
    manager.CancelCurrentAction();
    manager.ChangeState(EPlayerStates::PS_Idle);
}

void BasePlayerInteractionState::OnExitState() {
    hasSuccessFilled = false;
    if (manager.IsMainPlayer() && CameraMove::instance) CameraMove::instance->pairShot.End();
    VidstarController* player = Player();
    if (player && IsPlayerSide(manager) && player->currentFriendInteraction) {
        if (manager.vidstar) manager.vidstar->setAction(VidstarAction::Idle);
        player->currentFriendInteraction->Save();
        player->currentFriendInteraction = nullptr;
        player->currentNPCResponse = nullptr;
    }
    // By now, the partner may be at another order of the same kind, which goes on.
    const auto order = std::exchange(partnersOrder_, nullptr);
    if (order && targetPlayer && targetPlayer->currentOrderQueue == order && !manager.isMom &&
        !manager.isXaxa)
        targetPlayer->EndAction(kind.associatedAction);
    if (manager.root_animator_player()->GetState().IsTagged(kind.animationTag))
        manager.AnimatorSetTrigger("exitSubstate");
    if (auto* hands = manager.GetObject().FindComponent<CharacterAnimationEventsHandler>())
        hands->OnHideGift();
}
