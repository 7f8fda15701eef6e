// Decides when popups must wait.
#include <algorithm>

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/visitors/AI_Mom.h"
#include "data/tables/Video.h"
#include "minigames/arcade/MiniGameAbstract.h"
#include "minigames/arcade/MiniGameController.h"
#include "minigames/catwalk/ModaMinigameController.h"
#include "minigames/restaurant/DesafioCocina.h"
#include "services/interface/Tutorial.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/IntroStartHouseController.h"
#include "simulation/video/makers/VideoMaker.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIGenericScreen.h"
#include "ui/hud/HudRules.h"
#include "ui/video/editor/UIVideoEditor.h"
#include "world/places/Concierto.h"

using namespace platform;

static bool IsConcertPlayed() {
    return Loader::Here().isConcertHall && Concierto::IsPlayedByPlayer();
}

bool UIController::IsMiniGameVisible() const {
    return IsConcertPlayed() || Loader::Here().isRestaurant || MiniGameController::currentMiniGame;
}
bool UIController::pedoMostrarPopUps() const {
    const bool isCooking =
        DesafioCocina::Instance && DesafioCocina::Instance->m_gameState != DesafioCocina::GameState::GAMEOVER;
    return !IsConcertPlayed() && !isCooking && !ModaMinigameController::IsShowOn();
}

// While a screen or an arcade game waits for the player, the calendar stands still. Popups stop the clock for
// a player who has left, but they can't open there, and months would pass.
bool UIController::WaitsForPlayer() const {
    const auto waits = [](const auto& screen) {
        return screen && screen->IsShown() && screen->WaitsForPlayer();
    };
    const Ref<MiniGameAbstract>& arcade = MiniGameController::currentMiniGame;
    return std::ranges::any_of(popups, waits) || (arcade && !arcade->IsPlayed());
}

bool UIController::MayShowPopups() const {
    using State = EPlayerStates;
    if (Tutorial::IsRunning() || IntroStartHouseController::IsAnyPlaying()) return false;
    if (IsScreenActive(EPopup::VideoCardsGame) || MiniGameController::currentMiniGame) return false;
    if (activePopup && dynamic_cast<UIVideoEditor*>(activePopup.Get()) && activePopup->IsShown())
        return false;
    const Game& game = *Game::instance;
    const bool hasPlayer = !game.player.empty() && game.player.front() && game.player.front()->IsActive();
    if (!hasPlayer) return Loader::Here().hasSpeeches;

    const State state = game.player.front()->currentStateEnum;
    const bool isOnStage =
        !Loader::IsInHouse() && (state == State::PS_PlayMusic || state == State::PS_PlayMusicDuo);
    if (state == State::PS_ComputerUse || (HudRules::AreHandsBusy(state) && !isOnStage)) return false;

    const AI_Mom* const mom = AI_Mom::Visiting();
    if (AI_Mom::IsHerScene(state) || (mom && mom->IsInScene())) return false;

    // A contest can't start before its first popup is read, so show that popup even if the player has an
    // unfinished video at home.
    if (enMinijuego) return true;
    // Popups wait for a video only while the star is working on it.
    if (game.player.front()->currentOrder != EOrderActions::OA_CreateVideo) return true;
    const Engine::Video video = game.GetEngine()->GetMyVidstarWorkingVideo();
    return !video || video->data->Automatic != 0 ||
           (video->status != VideoMaker::EState::Editing && video->status != VideoMaker::EState::Pending);
}
