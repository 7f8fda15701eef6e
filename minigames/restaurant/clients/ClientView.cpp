/*
 * Shows one guest in the scene: a body with a random look, its walk, its reactions, and the sign
 * with patience and order. SetDestination() and SetReaction() only start something and store a
 * callback. CustomUpdate() has to run regularly, because it notices the arrival or the end of the
 * reaction and then runs that callback once. The sign is optional, and the methods that use it do
 * nothing to it when it is absent.
 */
#include "minigames/restaurant/clients/ClientView.h"

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/BipedBones.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "characters/avatar/Stature.h"
#include "minigames/restaurant/UIMiniGameController.h"
#include "minigames/restaurant/clients/UIClientView.h"
#include "platform/animation/Animator.h"
#include "platform/animation/Skeleton.h"
#include "platform/core/Random.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/scene/World.h"
#include "platform/space/NavAgent.h"
#include "platform/ui/widgets/Follower.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/sound/PlayerSoundManager.h"
#include "simulation/scene/Game.h"

using namespace platform;

COMPONENT_FROM(ClientView, BaseView, OnOver)

void ClientView::Init(const std::string& model3D, Node position, Callback clicked, Callback onOver) {
    NavmeshAgent = GetObject().GetComponent<NavAgent>();
    m_sound = GetObject().GetComponent<PlayerSoundManager>();
    InteractableView::Init(model3D, position, std::move(clicked), std::move(onOver));
}

void ClientView::Init3D() {
    PlayerCustomizer& body = GetObject().NeedComponent<PlayerCustomizer>();
    const auto look = std::make_shared<AvatarData>(AvatarData::CreateRandom());
    Game::instance->DressUnlikeOthers(*look);
    body.Customize(look);
    m_animator = body.CurrentAnimatorRoot();
    Stature::Draw(Random::Looks(), .94f, 1.05f).Give(m_animator->GetObject().NeedComponent<Skeleton>());
    face = body.GetAnimatorExpression();
}

void ClientView::InitUI() {
    BaseView::InitUI();
    // Null if the UI is of another type, hence the tests of m_castedUIView further down.
    m_castedUIView = dynamic_cast<UIClientView*>(m_UIView.Get());
}

// ---- Movements and moods.

void ClientView::SetWalking() {
    // Takes back the number that SetReaction() set, since 0 and 1 stand for reactions there.
    m_animator->SetWhole("React", -1);
    m_animator->SetTrigger("Walk");
}
void ClientView::SetIdle() {
    m_animator->SetTrigger("Idle_Normal");
}
void ClientView::SetIdleAngry() {
    m_animator->SetTrigger("Idle_Angry");
}
void ClientView::ShowMood(int mood) {
    if (face) face->SetWhole("mood", mood);
}

void ClientView::ShowFeeling(std::string_view emoji) {
    constexpr float seconds = 4;
    const BipedBones* bones = GetObject().FindComponent<BipedBones>();
    SceneObject& bubble =
        World::Get().Instantiate("Prefabs/Bubble", &UIMiniGameController::Instance->GetObject());
    // Without bones or a head bone the bubble follows the guest's own object.
    bubble.NeedComponent<Follower>().target = bones && bones->headBone ? *bones->headBone : GetObject();
    bubble.FindComponent<Icon>()->icon = std::string(emoji);
    Widget& panel = bubble.Need("Panel").NeedComponent<Widget>();
    Show(panel.GetObject(), true);
    // Starts small so that ScaleTo() has something to grow from.
    panel.scale = .3f;
    panel.ScaleTo(1);
    bubble.Destroy(seconds);
}

// A guest who gets the right dish too late takes it without cheering, and the bubble shows a clock.
void ClientView::SetReaction(int reaction, bool isContent, Callback callback) {
    if (reaction == 0) m_sound->playSound("success");
    if (reaction == 1) m_sound->playSound("fail");
    m_animator->SetWhole("grudge", !isContent);
    m_animator->SetWhole("React", reaction);
    // Reaction 0 with isContent false is the late but right dish: success sound, grudge set, mood
    // 2 and the clock. Any other reaction number gives mood 3.
    ShowMood(reaction != 0 ? 3 : isContent ? -1 : 2);
    ShowFeeling(isContent ? "happy" : reaction == 0 ? "clock" : "angry");
    // Replaces a callback that is still pending, which then never runs.
    m_finishReactionCallback = std::move(callback);
}

void ClientView::CheckReaction() {
    const Animator::State state = m_animator->GetState();
    // Other states do not count, so the callback waits until the animator has entered one of these
    // two and nearly finished it.
    const bool isOver = (state.name == "React Happy" || state.name == "React Angry") && state.time >= .99f;
    if (!isOver || !m_finishReactionCallback) return;
    // Emptied before the call, so the callback can start another reaction with its own callback,
    // and the old one does not run again while the animation still stands at its end.
    const Callback finished = std::exchange(m_finishReactionCallback, {});
    finished();
}

// ---- Walking.

void ClientView::SetDestination(Node destination, Callback finishedCallback) {
    // Position and direction are read once, so a node that moves afterwards is not followed.
    NavmeshAgent->SetDestination(destination->GetPosition());
    ReachedDestination = std::move(finishedCallback);
    FaceTo = destination->GetForward();
}

void ClientView::Walk() {
    if (NavmeshAgent->HasArrived()) {
        // Ends the calls from CustomUpdate(). It comes before the callback, so a callback that
        // enables the agent for the next walk is not undone.
        NavmeshAgent->SetEnabled(false);
        GetObject().SetTurn(TurnTowards(FaceTo));
        if (const Callback reached = std::exchange(ReachedDestination, {})) reached();
        return;
    }
    // Turns the guest over the last unit of the way: at a distance of 1 or more nearness is 0 and
    // the heading is left alone, at .25 it is .75.
    const float nearness = 1 - std::min(1.f, NavmeshAgent->GetRemainingDistance());
    if (nearness > 0) GetObject().SetTurn(glm::slerp(GetObject().GetTurn(), TurnTowards(FaceTo), nearness));
}

void ClientView::CustomUpdate(float patience) {
    if (m_castedUIView) {
        m_castedUIView->Patience->value = patience;
        m_castedUIView->Patience->fill = BaseUIView::ToneOfTimeLeft(patience);
    }
    CheckReaction();
    if (NavmeshAgent->IsEnabled()) Walk();
}

void ClientView::Hold(bool held) {
    m_animator->speed = held ? 0 : 1;
    // Stop() is used and not SetEnabled(false), because Walk() takes a disabled agent as the sign
    // of a finished walk and would not be called again.
    held ? NavmeshAgent->Stop() : NavmeshAgent->Resume();
}

// ---- The sign with the order.

void ClientView::EnableUI(int indexForUi) {
    if (!m_castedUIView) return;
    SceneObject& panel = m_castedUIView->GetObject();
    // The index must name an existing anchor, otherwise at() throws; a negative one becomes a huge
    // number and throws too.
    panel.SetParent(*UIMiniGameController::Instance->ClientsUIAnchors.at(std::size_t(indexForUi)), false);
    m_castedUIView->SetBackGround(indexForUi);
    Show(panel, true);
    Widget& widget = panel.NeedComponent<Widget>();
    widget.scale = .3f;
    widget.ScaleTo(1);
}
void ClientView::DisableUI() {
    if (m_castedUIView) Show(m_castedUIView->GetObject(), false);
}
void ClientView::SetOrderData(const OrderData& orderData) {
    if (m_castedUIView) m_castedUIView->SetRoderData(orderData);
}
