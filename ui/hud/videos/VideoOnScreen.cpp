#include "simulation/video/makers/VideoOnScreen.h"

#include "data/tables/Video.h"
#include "platform/ui/widgets/Counter.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/video/makers/VideoMaker.h"
#include "ui/framework/UIController.h"
#include "ui/hud/UIGame.h"
#include "ui/hud/UIRec.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/hud/videos/UIGameBoxVideo.h"
#include "ui/hud/videos/UIGameBoxVideosControl.h"
#include "ui/tutorial/UITutorial.h"

static UIGame* Hud() {
    return UIController::instance ? UIController::instance->uiGame.Get() : nullptr;
}
static UIGameBoxVideo* BoxOf(std::int64_t videoId) {
    return Hud() && Hud()->uiBoxVideos ? Hud()->uiBoxVideos->FindBoxVideo(videoId) : nullptr;
}

void VideoOnScreen::BeginRecording() {
    if (Tutorial::IsRunning() && UIController::instance && UIController::instance->tutorial)
        UIController::instance->tutorial->HideSkiptutorial();
}

bool VideoOnScreen::HasBox(std::int64_t videoId) {
    const bool getsOne = Hud() && Hud()->uiBoxVideos && !Hud()->uiBoxVideos->IsFilled();
    return getsOne || BoxOf(videoId);
}

void VideoOnScreen::ShowReward(const DAO::Video& video, std::function<void()> arrived) {
    const UIGame* const hud = Hud();
    if (!hud) return arrived();
    const UIGameBoxVideo* const box = BoxOf(video.Id);
    UISpawner::TextUpFX(std::move(arrived), FXType::xp, hud->uiLevelBox, video.Views, true);
    if (!box) return;
    const auto fly = [](FXType type, platform::Counter& from, UISpawner::Thing to, std::int64_t points) {
        UISpawner::StartGUIExpFX(from.GetObject(), to, type, {});
        UISpawner::TextUpFX({}, type, to, points, false);
    };
    if (const auto earned = std::int64_t(VideoMaker::Earned(video)); earned > 0)
        fly(FXType::money, *box->finishedMoney, hud->uiMoneyBox, earned);
    fly(FXType::views, *box->finishedViews, hud->uiRec->views->GetObject(), video.Views);
    if (video.Views >= 1)
        fly(FXType::subs, *box->finishedSubs, hud->uiRec->subscribers->GetObject(), video.Subscribers);
}
