#include "ui/hud/videos/UIGameBoxVideo.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Video.h"
#include "data/tables/Video_comment.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Control.h"
#include "platform/ui/widgets/Alert.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Portrait.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "services/texts/ShortNumber.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/channel/Strikes.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/video/makers/VideoComments.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/WhenOnline.h"
#include "simulation/vidstar/ProgressController.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "ui/channel/UIStrikeResolvePopup.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/UIGame.h"
#include "ui/hud/effects/Thumbs.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/hud/videos/UIGameBoxVideosControl.h"
#include "ui/video/VideoScreens.h"
#include "ui/widgets/Faces.h"
#include "world/objects/TObject.h"

using namespace platform;
using EState = VideoMaker::EState;

COMPONENT(UIGameBoxVideo, button, cover, videoTypeIcon, currentVideoStepIcon, owner, strike, state, progress,
          textNViews, comments, finished, finishedViews, finishedSubs, finishedMoney, finishedLikes,
          finishedDisikes, whole, brief, briefCover, briefStep, briefState, briefViews, briefSubs)

namespace {

constexpr float resultStays = 10, figuresChange = .5f;  // seconds
enum Option { SeeComments = 10, ReadComments = 15, Promote = 20, SeeResult = 30, ResolveStrike = 40 };

// If the video ends while the menu is open, these options show its result instead.
bool IsForViewers(int option) {
    return option == SeeComments || option == Promote;
}

bool HasOpenStrike(const DAO::Video& video) {
    return Strikes::IsOpen(video) && video.Strike_fixed != int(VideoMaker::StrikeResolutionStatus::Ignored);
}
bool IsOnline(EState state) {
    return state == EState::Uploading || state == EState::Published || state == EState::Ended ||
           state == EState::Comments;
}

void Collect(VideoMaker& video) {
    video.NextStep();
    VideoMaker::CheckEngineStuff_EndVideo();
}

bool IsUnlocked(ProgressController::ProgressElement element) {
    const auto engine = Engine::Get();
    return engine && engine->progress && engine->progress->CheckProgressElement(element);
}

std::string StateText(EState state) {
    return LocaleManager::getLiteral(Join("_video_state_", Lower(NameOf(state))));
}

std::string_view IconOf(EState state) {
    switch (state) {
        case EState::Rendering:
            return "render";
        case EState::Uploading:
            return "upload";
        case EState::Comments:
            return "comment";
        case EState::Published:
            return "trend";
        case EState::Ended:
            return "award";
        default:
            return "video";
    }
}

}  // namespace

void UIGameBoxVideo::Awake() {
    Listen(button->clicked, [this] { OnClickButton(); });
}

std::int64_t UIGameBoxVideo::GetVideoId() const {
    return video_ && video_->data ? std::int64_t(video_->data->Id) : 0;
}

void UIGameBoxVideo::SetData(std::shared_ptr<VideoMaker> video, UIGameBoxVideosControl& parent) {
    video_ = std::move(video);
    parent_ = parent;
    const DAO::Video& row = *video_->data;
    lastLikes_ = row.Likes;
    const auto engine = Engine::Get();
    lastDislikes_ = row.Dislikes;
    const Ref<VidstarController> maker =
        row.Id_vidstar ? VidstarDAO::GetVidstarController(row.Id_vidstar) : engine->vidstar.get();
    const bool hasTeam = engine->current_house > 1;  // there is no team before the third house
    owner->GetObject().SetActive(hasTeam);
    if (hasTeam) {
        ShowFace(*owner, maker.Get());
        // Leave room for the face in a folded box, because it would hide the small cover.
        constexpr float room = 21;
        brief->margin = Sides(0, brief->margin.Get().right, 0, room);
    }
    videoTypeIcon->picture = VideoMaker::GetVideoTypeIcon(video_->videoType);
    for (const Ref<Image>& one : {cover, briefCover}) ShowCover(*one, row);
    ShowLook();
    ShowFigures();
    checkShowStrikePanel();
    GetObject().NeedComponent<Widget>().Appear();
}

// ---- The box in the stack of videos

int UIGameBoxVideo::GetUrgency() const {
    if (!video_ || !video_->data) return 0;
    return strike->IsActive()                   ? 3
           : video_->status == EState::Ended    ? 2
           : video_->status == EState::Comments ? 1
                                                : 0;
}

void UIGameBoxVideo::Fold(bool folded) {
    if (brief->IsActive() == folded) return;
    Widget& box = GetObject().NeedComponent<Widget>();
    box.width = folded ? content : fill;
    box.padding = Sides(folded ? 3 : 6);
    brief->GetObject().SetActive(folded);
    for (const auto& part : whole) part->GetObject().SetActive(!folded);
}

// ---- Showing the state and the numbers of the video

void UIGameBoxVideo::Update() {
    const Engine* const engine = HudRules::RunningGame();
    if (!engine || engine->game_paused || !video_ || !video_->data) return;
    if (int(video_->status) != lastState_) ShowState();
    if (video_->status == EState::Rendering || video_->status == EState::Uploading) UpdateProgress();
    refreshIn_ -= Time::Delta();
    if (refreshIn_ > 0) return;
    refreshIn_ = figuresChange;
    checkShowStrikePanel();
    if (video_->status == EState::Published || video_->status == EState::Ended) ShowFigures();
}

void UIGameBoxVideo::ShowLook() {
    const EState now = video_->status;
    state->text = now == EState::Ended ? LocaleManager::getLiteral("_video_counts_soon") : StateText(now);
    state->tone = now == EState::Published || now == EState::Ended ? Style::good : Style::ink;
    currentVideoStepIcon->icon = std::string(IconOf(now));
    progress->GetObject().SetActive(now == EState::Rendering || now == EState::Uploading);
    textNViews->GetObject().SetActive(now == EState::Published);
    comments->GetObject().SetActive(now == EState::Comments);
    finished->GetObject().SetActive(now == EState::Ended);
    const bool hasViewers = now == EState::Published || now == EState::Ended;
    briefStep->icon = std::string(IconOf(now));
    briefState->text = StateText(now);
    briefStep->GetObject().SetActive(!hasViewers);
    briefState->GetObject().SetActive(!hasViewers);
    briefViews->GetObject().SetActive(hasViewers);
    briefSubs->GetObject().SetActive(hasViewers);
}

// After a while, the next step follows without a click. A video that has ended also waits for open pages,
// questions and menus, because there the player may be settling the strike that keeps its ad money.
static Routine GoOnLater(std::shared_ptr<VideoMaker> video, std::function<void()> go) {
    const EState shown = video->status;
    co_await Seconds(resultStays);
    co_await Until([&] { return shown != EState::Ended || (Ui::canResumeTime() && !Ui::IsMenuOpen()); });
    // Do nothing if the video has reached another state meanwhile, or no longer exists.
    if (video->status == shown && std::ranges::count(Engine::Get()->videoMaker, video) > 0) go();
}

void UIGameBoxVideo::ShowState() {
    const EState now = video_->status;
    if (now == EState::Reward && lastState_ != -2) return;
    lastState_ = int(now);
    refreshIn_ = 0;
    ShowLook();
    currentVideoStepIcon->scale = 1.6f;
    currentVideoStepIcon->ScaleTo(1, .5f);
    progress->value = 0;

    const auto later = [this](std::function<void()> go) {
        Game::instance->StartRoutine(GoOnLater(video_, std::move(go)));
    };
    const Ref<UIGameBoxVideo> self = this;
    if (now == EState::Comments) {
        ShowComments();
        later([self] {
            if (self) self->hideCommentsPanel();
        });
    }
    if (now == EState::Published) SoundManager::playSound("render_subida");
    if (now == EState::Ended) {
        ShowFigures();
        later([self, video = video_] {
            if (self) return self->hidePublishPanel();
            Collect(*video);  // its box was removed to make room for a newer video
        });
    }
}

void UIGameBoxVideo::UpdateProgress() {
    const float day = Engine::Get()->current_day;
    const bool renders = video_->status == EState::Rendering;
    const float part = renders ? video_->getRenderProgress(day) : video_->getUploadingProgress(day);
    progress->value = std::round(std::clamp(part, 0.f, 1.f) * 200) / 200;  // finer steps couldn't be seen
}

void UIGameBoxVideo::ShowComments() {
    const auto said = VideoComments::GetVideoComments(GetVideoId());
    const auto thumbs = comments->GetObject().FindComponents<Icon>();
    for (std::size_t i = 0; i < thumbs.size(); ++i) {
        thumbs[i]->GetObject().SetActive(i < said.size());
        if (i < said.size()) thumbs[i]->icon = said[i]->Karma > 0 ? "like" : "dislike";
    }
    // Show the comments without a click only if this is the first video and the star is still
    // at the first level.
    const bool isFirst = Engine::Get()->vidstar->mainLevel <= 1 &&
                         VideoMaker::GetVideosDone(video_->data->Id_channel, 2).size() <= 1;
    if (isFirst && !said.empty()) UIController::instance->ShowVideoComments(video_->data);
}

void UIGameBoxVideo::ShowFigures() {
    const DAO::Video& row = *video_->data;
    const auto number = [](std::int64_t of) { return ShortNumberReached(double(of)); };
    const bool earns = ChannelDAO::num_strikes == 0;
    const std::string money = "$" + number(std::int64_t(VideoMaker::ToBePaid(row)));
    if (row.Views != lastViews_) textNViews->text = briefViews->text = number(row.Views);
    // The number of subscribers that the channel gains or loses through this video.
    briefSubs->text = Join(row.Subscribers < 0 ? "" : "+", number(row.Subscribers));
    lastViews_ = row.Views;
    Widget& box = GetObject().NeedComponent<Widget>();
    Thumbs::Emit(box, "like", Thumbs::Lane::Near, row.Likes - std::exchange(lastLikes_, row.Likes));
    Thumbs::Emit(box, "dislike", Thumbs::Lane::Far,
                 row.Dislikes - std::exchange(lastDislikes_, row.Dislikes));
    finishedViews->text = number(row.Views);
    finishedSubs->text = number(row.Subscribers);
    finishedMoney->text = money;
    finishedLikes->text = number(row.Likes);
    finishedDisikes->text = number(row.Dislikes);
    if (!IsOnline(video_->status) || video_->status == EState::Uploading) {
        button->tooltip = Join(row.Title, "\n", TellWhenOnline(row));
        return;
    }
    button->tooltip = LocaleManager::getLiteral(earns ? "_video_figures" : "_video_figures_strike",
                                                {{"views", number(row.Views)},
                                                 {"subs", number(row.Subscribers)},
                                                 {"likes", number(row.Likes)},
                                                 {"dislikes", number(row.Dislikes)},
                                                 {"money", money}});
}

void UIGameBoxVideo::checkShowStrikePanel() {
    if (!video_ || !video_->data) return;
    strike->GetObject().SetActive(IsOnline(video_->status) && HasOpenStrike(*video_->data));
}

// ---- Going on to the next step

void UIGameBoxVideo::hideCommentsPanel() {
    if (!video_ || !video_->data) return;
    video_->data->Start_phase_time = Engine::Get()->current_day;
    video_->data->Save();
    video_->NextStep();
}

void UIGameBoxVideo::hidePublishPanel() {
    if (video_) Collect(*video_);
    Disable();
}

void UIGameBoxVideo::Disable() {
    video_ = nullptr;
    if (parent_) parent_->RemoveVideoBox(*this);
    GetObject().Destroy();
}

// ---- The menu of the box

void UIGameBoxVideo::OnClickButton() {
    if (!video_ || !video_->data) return LogWarning("UIGameBoxVideo: Video already ended");
    if (Tutorial::IsRunning()) return Tutorial::RemindOfTask();
    if (UIController::instance->IsTherePopupVisible()) return;
    using enum ProgressController::ProgressElement;
    const DAO::Video& row = *video_->data;
    const EState now = video_->status;
    const bool hasStrike = HasOpenStrike(row);
    const auto option = [](std::string_view key, Option id, std::string_view icon, const Refusal& refusal) {
        MenuData item(LocaleManager::getLiteral(key), id, true);
        item.icon = icon;
        return item.Unless(refusal);
    };
    const bool isSeen = IsOnline(now) && now != EState::Uploading;
    const Refusal notYet = RefuseIf(!isSeen, "refused_not_online");
    const Refusal noStrike = RefuseIf(!IsOnline(now) || !hasStrike, "refused_no_strike");
    std::vector<MenuData> items{option("video_read_comments", ReadComments, "views", notYet)};
    if (now == EState::Ended) {
        items.push_back(option("_ver_comentarios", SeeComments, "comment", {"refused_video_over"}));
        items.push_back(option("_resolver_button", ResolveStrike, "warning", noStrike));
        items.push_back(option("_ver_resultado", SeeResult, "award", {}));
    } else {
        const bool canPromote =
            IsUnlocked(ActividadAmistades) || IsUnlocked(Hashtag) || IsUnlocked(ActividadReferralMarketing);
        const Refusal whyNotAnswer = !IsUnlocked(ModerarComentarios) ? Refusal{"refused_talent"}
                                     : notYet                        ? notYet
                                              : RefuseIf(row.Reply_comments != 0, "refused_answered");
        const Refusal whyNotPromote = !canPromote ? Refusal{"refused_talent"}
                                      : now != EState::Published
                                          ? Refusal{"refused_not_online"}
                                          : RefuseIf(!video_->isPromobable, "refused_promoted");
        items.push_back(option("_ver_comentarios", SeeComments, "comment", whyNotAnswer));
        items.push_back(option("video_promote", Promote, "advert", whyNotPromote));
        items.push_back(option("_resolver_button", ResolveStrike, "warning", noStrike));
    }
    UISpawner::RemoveMenu(-1);
    UISpawner::CreateMenu(
        vec3(0), items,
        [self = Ref<UIGameBoxVideo>(this), video = video_](int id) {
            if (self && self->video_ == video) return self->Choose(id);
            // The video's box is gone, but its page has the comments and settles a strike, too.
            UIController::instance->ShowVideoDetail(video->data);
        },
        nullptr, IconOf(now), true);
}

void UIGameBoxVideo::Choose(int option) {
    if (!video_ || !video_->data) return LogWarning("UIGameBoxVideo: Video already ended");
    if (IsForViewers(option) && video_->status == EState::Ended) option = SeeResult;
    if (option == SeeComments && !video_->data->Reply_comments) {
        const std::int64_t id = GetVideoId();
        if (video_->status == EState::Comments) hideCommentsPanel();
        const auto character = Game::instance->GetSelectedPlayerStateManager();
        character->EnqueueAction({EOrderActions::OA_ResponseComents, character, id});
    }
    if (option == ReadComments) Ui::ShowScreen(CommentsToRead{.video = video_->data});
    if (option == Promote) OnPromote();
    if (option == SeeResult) OnButtonViewResult();
    if (option == ResolveStrike) OnButtonResolveStrike();
}

void UIGameBoxVideo::OnPromote() {
    if (Tutorial::IsRunning()) return;
    Ui::ShowScreen(VideoToPromote{video_});
}

// Shows the result of the video, and gives the player the reward at once.
void UIGameBoxVideo::OnButtonViewResult() {
    if (video_) {
        UIController::instance->ShowVideoDetail(video_->data);
        video_->NextStep();
    }
    hidePublishPanel();
}

void UIGameBoxVideo::OnButtonResolveStrike() {
    if (!video_ || !video_->data || !HasOpenStrike(*video_->data)) return;
    UIController::instance->popup_resolve->Fill(GetVideoId(), 0, [self = Ref<UIGameBoxVideo>(this)](bool) {
        if (!self || !self->video_ || !self->video_->data) return;
        try {
            self->checkShowStrikePanel();
            if (ChannelDAO::num_strikes == 0) self->video_->CalculateVideoMoney();
        } catch (const std::exception& failure) {
            LogWarning("UIGameBoxVideo: the strike is settled, but the box can't show it: ", failure.what());
            self->Disable();
        }
    });
}
