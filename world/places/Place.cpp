#include "world/places/Place.h"

#include <utility>

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Event.h"
#include "minigames/arcade/MiniGameController.h"
#include "platform/scene/ComponentType.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/Events.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

COMPONENT(Place)

bool Place::IsRecordingHere() {
    const Ref<Engine> engine = Engine::Get();
    const Engine::Video video = engine ? engine->GetMyVidstarWorkingVideo() : nullptr;
    // A video that was begun at an earlier event has no order here, and would never end.
    const Game::Character star = PlayersBody();
    return video && video->status == VideoMaker::EState::Recording && IsAboutStar(video->videoType) && star &&
           star->IsOrderEnqueued(EOrderActions::OA_CreateVideo);
}

Routine Place::cSetup() {
    co_return;
}

Routine Place::WaitRecordVideoToEnd() {
    while (IsRecordingHere()) {
        co_await NextFrame();
        co_await RealSeconds(1.5);
    }
}

Routine Place::cEnd() {
    if (std::exchange(isLeaving_, true)) co_return;
    MiniGameController::CloseCurrentMinigame();
    co_await WaitRecordVideoToEnd();
    Game::instance->sQuickDissmiss();
    if (NextScene().empty()) co_return GoHome();
    HandOverGame();
    Loader::LoadScene(NextScene());
}

void Place::GoHome() {
    Engine::Get()->eventController->End();
    HandOverGame();
    Loader::LoadRoom();
}

void Place::MarkAttended(DAO::Event& event) {
    event.Assisted = 1;
    event.Save();
    Engine::Get()->events->PlayerAssistedToEvent(event.Id);
}

void Place::HandOverGame() {
    Game::instance->loading = true;
    Game::currentEngine = Game::instance->engine;
}
