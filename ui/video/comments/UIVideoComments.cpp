#include "ui/video/comments/UIVideoComments.h"

#include <set>

#include "data/OfThisGame.h"
#include "data/tables/Video.h"
#include "data/tables/Video_comment.h"
#include "platform/core/Time.h"
#include "platform/input/Pointer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "services/interface/OpenWords.h"
#include "services/interface/Tutorial.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/makers/VideoComments.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/input/InputEventManager.h"
#include "ui/video/VideoScreens.h"
#include "ui/video/comments/UICommentBox.h"

using namespace platform;

COMPONENT_FROM(UIVideoComments, UIWindowScreen, title, commentRows, skipLeyenda)

// When a video's comments are read for the first time after the game was loaded, tells the star whether they
// are good or bad. This has no effect, because the star's motivation is always 100.
static void TakeToHeart(const DAO::Video& video, int good, int all) {
    static DAO::OfThisGame<std::set<std::int64_t>> alreadyRead;
    if (!alreadyRead->insert(video.Id).second) return;
    using Motivation = VidstarController::VidstarMotivationLevels;
    if (10 * good > 7 * all) Engine::Get()->vidstar->motivationAction(Motivation::Good);
    if (10 * good < 3 * all) Engine::Get()->vidstar->motivationAction(Motivation::Bad);
}

void UIVideoComments::FillData() {
    const auto* const wanted = FindGiven<CommentsToRead>();
    if (!wanted || !wanted->video) return Out({});
    const DAO::Video& video = *wanted->video;
    title->text = video.Title;
    const auto comments = VideoComments::GetVideoComments(video.Id);
    int good = 0, all = 0;
    for (std::size_t i = 0; i < commentRows.size(); ++i) {
        Show(commentRows[i], i < comments.size());
        if (i >= comments.size()) continue;
        commentRows[i]->Init(*comments[i], video);
        commentRows[i]->background->alpha = 0;
        good += commentRows[i]->isGood, ++all;
    }
    TakeToHeart(video, good, all);

    Show(closeButton, false);
    Show(skipLeyenda, !Tutorial::IsRunning());
    if (!Tutorial::IsRunning()) {
        ListenWhileEnabled(skipLeyenda->clicked, [this] { skip = true; });
        ListenToKey(InputEventManager::OnSkip, [this] { skip = true; });
        Focus::Set(skipLeyenda.Get());
    }
    StartRoutine(Reveal());
}

// Once the screen closes, its comments count as read, and the game doesn't show them again by itself.
void UIVideoComments::Out(delegate_OutFinished callback) {
    const auto* const wanted = IsShown() ? FindGiven<CommentsToRead>() : nullptr;
    if (wanted && wanted->video) OpenWords::WereRead(OpenWords::CommentsOn(*wanted->video));
    UIWindowScreen::Out(std::move(callback));
}

Routine UIVideoComments::Reveal() {
    for (const Ref<UICommentBox>& row : commentRows) {
        if (!row->IsActive()) break;
        row->StartTextAnimation();
        for (float left = row->CommentGrowTime + .5f; left > 0 && !std::exchange(skip, false);
             left -= Time::Delta())
            co_await NextFrame();
        row->showInfoInstant();
    }
    Pointer::EndClicks();  // so that a double click on "Next" doesn't also close the comments
    Show(skipLeyenda, false);
    Show(closeButton, true);
    Focus::Set(closeButton.Get());
}
