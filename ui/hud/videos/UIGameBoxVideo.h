// One video on its way: rendering, uploading, what people say, online, over. A click opens what one can do
// with it.
#pragma once
#include <cstdint>
#include <memory>
#include <vector>

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Alert;
class Control;
class Counter;
class Icon;
class Image;
class Label;
class Portrait;
class ProgressBar;
class SceneObject;
class Widget;
}  // namespace platform
class UIGameBoxVideosControl;
class VideoMaker;

class UIGameBoxVideo : public platform::Component {
public:
    void SetData(std::shared_ptr<VideoMaker> video, UIGameBoxVideosControl& parent);
    void Disable();  // the video needs it no more
    std::int64_t GetVideoId() const;
    const std::shared_ptr<VideoMaker>& GetVideoInUse() const { return video_; }

    // ---- In the stack
    int GetUrgency() const;  // the highest stays open
    void Fold(bool folded);  // into a line, below which another one says more

    void OnClickButton();
    void checkShowStrikePanel();
    void hideCommentsPanel();  // on to the days online
    void hidePublishPanel();   // on to the reward
    void OnButtonViewResult();
    void OnButtonResolveStrike();
    void OnPromote();

    // ---- Set by its template.
    platform::Ref<platform::Control> button;
    platform::Ref<platform::Image> cover;
    platform::Ref<platform::Image> videoTypeIcon;  // until the cover is painted
    platform::Ref<platform::Icon> currentVideoStepIcon;
    platform::Ref<platform::Portrait> owner;  // whose video it is, in a house with a team
    platform::Ref<platform::Alert> strike;
    platform::Ref<platform::Label> state;
    platform::Ref<platform::ProgressBar> progress;
    platform::Ref<platform::Counter> textNViews;
    platform::Ref<platform::Widget> comments;  // a thumb for each
    platform::Ref<platform::Widget> finished;  // what the video brought; rewards fly from here
    platform::Ref<platform::Counter> finishedViews, finishedSubs, finishedMoney, finishedLikes,
        finishedDisikes;
    std::vector<platform::Ref<platform::Widget>> whole;  // what a folded one hides
    platform::Ref<platform::Widget> brief;               // and shows instead
    platform::Ref<platform::Image> briefCover;
    platform::Ref<platform::Icon> briefStep;
    platform::Ref<platform::Label> briefState;
    platform::Ref<platform::Counter> briefViews, briefSubs;

    void Awake() override;
    void Update() override;

private:
    void ShowLook();
    void ShowState();
    void ShowComments();
    void ShowFigures();
    void UpdateProgress();
    void Choose(int option);

    std::shared_ptr<VideoMaker> video_;
    platform::Ref<UIGameBoxVideosControl> parent_;
    int lastState_ = -2;  // of the video, as it was shown
    std::int64_t lastViews_ = -1, lastLikes_ = 0, lastDislikes_ = 0;
    float refreshIn_ = 0;
};
