/*
 * Follows one person through a job, answering comments or writing a post, with a progress bar over
 * their head. Show or ShowTweet sets the box up, and from then on Update polls the person's state.
 * The box first waits for the queued order to begin, then follows the work and, for comments only,
 * stays until the last hints have been seen. Whenever the bar enters another fifth, the next
 * comment goes to CommentLessons a game second later, and what it teaches goes on to the hint box.
 */
#include "ui/video/comments/UIBoxComments.h"

#include "characters/camera/CameraControllers.h"
#include "characters/machine/OrderQueue.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Video.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Follower.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/scene/Game.h"
#include "simulation/video/makers/VideoComments.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/hud/HudRules.h"
#include "ui/video/comments/AnsweredComments.h"
#include "ui/video/comments/GameSeconds.h"
#include "ui/video/comments/UIBoxCommentsHintsLearned.h"

using namespace platform;

COMPONENT(UIBoxComments, container, work, sign, nameText, bar, hintsLearned)

void UIBoxComments::Awake() {
    container->SetActive(false);
    Listen(Message<EventHideBar>(), [this](const EventHideBar&) {
        if (boxtype == BoxType::Tweet) Hide();
    });
}

// The character may be null, since Show looks it up by id. Then vidstar is null too, and Update
// leaves the box alone.
void UIBoxComments::Begin(BoxType type, Ref<PlayerStateManager> character) {
    boxtype = type;
    player = character;
    vidstar = player ? player->vidstar : nullptr;
    sign->icon = type == BoxType::Comments ? "comment" : "wall";
    nameText->text = LocaleManager::getLiteral(type == BoxType::Comments ? "ui_ResponseComents" : "ui_tweet");
    bar->value = 0;
    hintsLearned->HideHint();
}

void UIBoxComments::Show(DAO::Video& answered, std::int64_t vidstarId) {
    Begin(BoxType::Comments, Game::instance->GetPlayerFromId(vidstarId, true));
    video = &answered;
    lessons_.emplace(answered);
}

void UIBoxComments::ShowTweet(std::string_view, PlayerStateManager& character) {
    Begin(BoxType::Tweet, character);
}

void UIBoxComments::Hide() {
    // Without a player, Update does nothing more and WaitsFor gives false.
    player = nullptr;
    GetObject().SetActive(false);
    if (spawned) GetObject().Destroy();
}

bool UIBoxComments::WaitsFor(const DAO::Video& answered) const {
    return player && !init && boxtype == BoxType::Comments && video == &answered;
}

void UIBoxComments::Update() {
    if (!HudRules::RunningGame() || !player || !vidstar) return;
    if (isOver_) {
        // The last hints stay only while the hint box and the person are active and no other box
        // has begun over the same head.
        const bool isSeen = hintsLearned->IsActive() && player->IsActive() && !HasNextBox();
        return isSeen ? Follow() : Hide();
    }
    const bool answers = boxtype == BoxType::Comments;
    const bool isAtIt = answers ? player->currentStateEnum == EPlayerStates::PS_ComputerUse &&
                                      vidstar->action() == VidstarAction::RespondingComments
                                : player->currentStateEnum == EPlayerStates::PS_Tweet &&
                                      vidstar->action() == VidstarAction::Tweeting;
    if (!isAtIt) {
        // Until the person begins, wait while the order is queued, because the person may be on the way.
        if (init || !player->IsOrderEnqueued(answers ? EOrderActions::OA_ResponseComents
                                                     : EOrderActions::OA_Tweeting))
            Hide();
        return;
    }
    Follow();
    if (!answers) return;
    // At .45 the step is 2. Because showingcomment starts at -1, step 0 already has a comment
    // read, while further frames in the same fifth start nothing.
    if (const int step = int(player->stateActionPercentage * 5); std::exchange(showingcomment, step) != step)
        StartRoutine(showComment());
    if (player->stateActionPercentage >= 1 || !Loader::IsInHouse()) endComments();
}

bool UIBoxComments::HasNextBox() const {
    return std::ranges::any_of(GetObject().GetParent()->FindComponents<UIBoxComments>(),
                               [this](const UIBoxComments* other) {
                                   // A box that still waits for its order has init false and
                                   // doesn't count, so a job that is merely queued doesn't cut the
                                   // last hints short.
                                   return other != this && other->init && other->player == player;
                               });
}

void UIBoxComments::Follow() {
    if (!std::exchange(init, true)) GetObject().NeedComponent<Follower>().target = HudRules::HeadOf(*player);
    const Game& game = *Game::instance;
    container->SetActive(game.currentActiveFloor == player->currentFloor &&
                         (!game.cameras || !game.cameras->ActiveCamera));
    bar->value = isOver_ ? 1 : player->stateActionPercentage;
}

Routine UIBoxComments::showComment() {
    co_await WaitForGameSeconds(1);
    ReadNext();
}

bool UIBoxComments::ReadNext() {
    const auto comments = VideoComments::GetVideoComments(video->Id);
    // videoindex is kept between calls, so showComment and endComments carry on from the same
    // place and no comment is read twice.
    if (videoindex >= comments.size()) return false;
    if (CommentLessons::Hint hint = lessons_->Anotar(*comments[videoindex++]))
        hintsLearned->ShowHint(std::move(*hint));
    return true;
}

void UIBoxComments::endComments() {
    // The exchange comes last, so a call stopped by an earlier condition, such as loading, leaves
    // isOver_ false and a later call can still finish. Once it is set, another call does nothing.
    if (Game::instance->loading || !player || !vidstar || !video || std::exchange(isOver_, true)) return;
    // Read the remaining comments at once, because the bar can fill up before all were read.
    while (ReadNext()) {
    }
    work->FadeTo(0);  // the person goes on to something else while the last hints are still shown
    for (const auto& order : player->actionQueue) {
        if (order->order != EOrderActions::OA_ResponseComents) continue;
        player->CancelCurrentAction(order->id);
        player->ChangeState(EPlayerStates::PS_Idle);
        vidstar->setAction(VidstarAction::Idle);
        // Stops at the first matching order, so the queue isn't walked any further after the
        // cancel.
        break;
    }
    FinishAnswering(*video);
}
