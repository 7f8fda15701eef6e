#include "ui/hud/videos/UIGameBoxVideosControl.h"

#include "data/WhenAnotherGameBegins.h"
#include "data/tables/Video.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/Control.h"
#include "platform/ui/Focus.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/video/makers/VideoMaker.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HoverFold.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/UIGame.h"
#include "ui/hud/videos/UIGameBoxVideo.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;
using EState = VideoMaker::EState;

COMPONENT(UIGameBoxVideosControl, trContent, fold)

// When another game begins, removes the boxes of the old videos.
static const DAO::WhenAnotherGameBegins forget([] {
    const Ref<UIController> screens = UIController::instance;
    if (screens && screens->uiGame && screens->uiGame->uiBoxVideos) screens->uiGame->uiBoxVideos->Init();
});

void UIGameBoxVideosControl::Awake() {
    Listen(Game::eventUIShouldInit, [this] { Init(); });
}

void UIGameBoxVideosControl::Init() {
    for (const auto& box : instances_)
        if (box) box->GetObject().Destroy();
    instances_.clear();
    has_loaded_ = false;
}

void UIGameBoxVideosControl::Update() {
    Engine* const engine = HudRules::RunningGame();
    if (!engine) return;
    if (!has_loaded_) {
        has_loaded_ = true;
        std::sort(engine->videoMaker.begin(), engine->videoMaker.end(),
                  [](const auto& a, const auto& b) { return a->data->Id < b->data->Id; });
        for (const auto& video : engine->videoMaker) {
            const EState state = video->status;
            if (state >= EState::Rendering && state != EState::Pending && state != EState::Reward &&
                state != EState::Finish && state != EState::WaitingNeeds)
                AddVideo(video);
        }
    }
    // Finished videos begin to render, but an automatic one waits until the player publishes it.
    for (std::size_t i = 0; i < engine->videoMaker.size(); ++i) {
        const std::shared_ptr<VideoMaker> video = engine->videoMaker[i];
        if (video->status != EState::Pending) continue;
        if (video->data->Automatic && video->data->Publish_asap != 1) continue;
        video->finishPublish(engine->current_day);
        AddVideo(video);
    }
    Stack();
    const auto& navigator = GamepadGUIController::instance;
    const bool isListInUse = navigator && navigator->IsPanelActive(trContent.Get());
    // If the list is in use but nothing has the focus, focus the first video.
    if (isListInUse && !Focus::Get() && !instances_.empty()) Focus::Set(instances_.front()->button.Get());
}

// Shows the most urgent video whole at the bottom, and the others as lines above it. While the list is open,
// all videos are shown whole.
void UIGameBoxVideosControl::Stack() {
    std::erase_if(instances_, [](const auto& box) { return !box; });
    if (instances_.empty()) return;
    const bool isOpen = fold->IsOpen();
    UIGameBoxVideo* top = instances_.back().Get();  // the newest, if none is more urgent
    for (const auto& box : instances_)
        if (box->GetUrgency() > top->GetUrgency()) top = box.Get();
    const auto& children = trContent->GetChildren();
    const int lowest = int(children.size()) - 1;
    if (!isOpen && children.back().get() != &top->GetObject()) top->GetObject().SetIndex(lowest);
    for (const auto& box : instances_) box->Fold(!isOpen && children.back().get() != &box->GetObject());
}

void UIGameBoxVideosControl::AddVideo(const std::shared_ptr<VideoMaker>& video) {
    if (int(instances_.size()) >= most) {
        instances_.front()->GetObject().Destroy();  // its video goes on without a box
        instances_.erase(instances_.begin());
    }
    SceneObject& made = World::Get().Instantiate("Prefabs/VideoBox", trContent.Get());
    UIGameBoxVideo& box = *made.FindComponent<UIGameBoxVideo>();
    instances_.emplace_back(box);
    box.SetData(video, *this);
}

void UIGameBoxVideosControl::RemoveVideoBox(UIGameBoxVideo& box) {
    std::erase_if(instances_, [&box](const auto& one) { return !one || one == &box; });
    const auto& navigator = GamepadGUIController::instance;
    if (navigator && trContent && instances_.empty()) navigator->EndPanel(trContent.Get());
}

void UIGameBoxVideosControl::Open() {
    const auto& navigator = GamepadGUIController::instance;
    if (!navigator || instances_.empty()) return;
    navigator->StartPanel(trContent.Get(), [] { UIController::instance->uiGame->OnCancelHUD(); });
    Focus::ShowRing(true);
}

void UIGameBoxVideosControl::CleanDirtyVideos() {
    const auto engine = Engine::Get();
    if (!engine) return;
    for (const auto& box : std::vector(instances_)) {
        if (!box || engine->GetVideoInProgressByID(box->GetVideoId())) continue;
        std::erase(instances_, box);
        box->GetObject().Destroy();
    }
}

UIGameBoxVideo* UIGameBoxVideosControl::FindBoxVideo(std::int64_t videoId) const {
    for (const auto& box : instances_)
        if (box && box->GetVideoId() == videoId) return box.Get();
    return nullptr;
}
