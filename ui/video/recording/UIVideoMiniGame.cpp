#include "ui/video/recording/UIVideoMiniGame.h"

#include <cmath>

#include "minigames/arcade/MiniGameAbstract.h"
#include "minigames/arcade/MiniGameController.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/interface/Tutorial.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/Hud.h"

using namespace platform;

COMPONENT_FROM(UIVideoMiniGame, UIWindowScreen, miniGames, miniGameParent, startGameTelon, endGameTelon,
               startButton, quitButton, roundText, timeleft, resultText, fillBar, lifes)

Ref<MiniGameAbstract> UIVideoMiniGame::actualMiniGame;

static Engine::Video WorkingVideo() {
    const auto engine = Engine::Get();
    return engine ? engine->GetMyVidstarWorkingVideo() : nullptr;
}

void UIVideoMiniGame::Awake() {
    Listen(startButton->clicked, [this] { ButtonStartGame(); });
    Listen(quitButton->clicked, [this] { ButtonQuitMinigame(); });
}

void UIVideoMiniGame::In(delegate_InFinished callback) {
    UIWindowScreen::In({});
    Hud::Enable(false);
    MiniGameController::LetTheHouseBeClicked(false);
    Show(startGameTelon, true);
    if (!Game::instance) FillData();  // UIWindowScreen does it only in a game, not in a developer's scene
    BeginAt(*startButton);
    ListenWhileEnabled(Message<EventVideoStateChanged>(),
                       [this, video = WorkingVideo().get()](const EventVideoStateChanged& e) {
                           if (e.vm == video) Out({});  // the video went on, was cancelled, or was paused
                       });
    if (callback) callback();
}

void UIVideoMiniGame::Out(delegate_OutFinished callback) {
    if (IsShown()) {
        Hud::Enable(true);
        MiniGameController::LetTheHouseBeClicked(true);
    }
    UIWindowScreen::Out(std::move(callback));
}

void UIVideoMiniGame::ShowLifes(int fails) {
    for (int i = 0; i < int(lifes.size()); ++i) Show(lifes[std::size_t(i)], i < 4 - fails);
}

void UIVideoMiniGame::FillData() {
    if (Game::instance && Game::instance->loading) return;
    fillBar->value = 0;
    timeleft->text = "30'";
    roundText->text = "0/3";
    ShowLifes(0);
    Clear(*miniGameParent);
    actualMiniGame =
        World::Get()
            .Instantiate(miniGames.at(Random::Shared().Index(miniGames.size())), miniGameParent.Get())
            .GetComponent<MiniGameAbstract>();
    Show(endGameTelon, false);
}

void UIVideoMiniGame::ButtonStartGame() {
    Show(startGameTelon, false);
    const auto engine = Engine::Get();
    actualMiniGame->Init(engine ? engine->vidstar->getChannelLevel(ChannelType::Gaming) : 1,
                         [this](float points) { OnGameEnded(points); });
    actualMiniGame->StartGame();
    if (const Engine::Video video = WorkingVideo()) video->ResetClips();
}

void UIVideoMiniGame::Update() {
    constexpr double every = .5;
    if (!actualMiniGame || !actualMiniGame->HasStarted() || Time::SinceSceneLoaded() < timeCount + every)
        return;
    timeCount = Time::SinceSceneLoaded();
    fillBar->value = std::min(actualMiniGame->GetPercentagePoints(), 1.f);
    roundText->text = Join(actualMiniGame->GetRound(), "/3");
    timeleft->text = Join(std::floor(actualMiniGame->GetTimeLeft()), "''");
    ShowLifes(actualMiniGame->GetFails());
}

void UIVideoMiniGame::OnGameEnded(float points) {
    fillBar->value = 0;
    ShowLifes(actualMiniGame ? actualMiniGame->GetFails() : 0);
    resultText->text =
        LocaleManager::getLiteral("arcade_result", "value", LocaleManager::formatNumber(points, 0));
    Show(endGameTelon, true);
    BeginAt(*quitButton);
}

// Whether the game hasn't begun, or is over.
bool UIVideoMiniGame::WaitsForPlayer() const {
    return actualMiniGame && !actualMiniGame->IsPlayed();
}

void UIVideoMiniGame::ButtonQuitMinigame() {
    Out({});
    if (const Engine::Video video = WorkingVideo()) {
        video->NextStep();
        Engine::Get()->OnVideoStateChanged(Engine::Get()->vidstar->GetID());
    }
    Tutorial::CompleteObjective(EObjective::MiniJuego);
}
