/*
 * Runs an arcade game from opening to result. Init resets time, round and points, takes over HUD
 * and music and shows the help; the first button press then begins a round. Update handles figures
 * and input, then either the countdown or GameUpdate and the clock. gameStarted holds from the
 * countdown on, and countDownState tells the two phases apart. EndGame clears both, restores the
 * surroundings through LeaveRoom and reports the points. What follows a finished round is up to
 * OnRoundEnd, which does nothing here.
 */
#include "minigames/arcade/MiniGameAbstract.h"

#include <cmath>

#include "characters/camera/CameraAspectFixer.h"
#include "characters/machine/PlayerStateManager.h"
#include "minigames/PauseWhileAway.h"
#include "minigames/arcade/ArcadePanel.h"
#include "minigames/arcade/MiniGameController.h"
#include "platform/core/Time.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/scene/World.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/sound/PlayerSoundManager.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/video/FilmingSpeed.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT(MiniGameAbstract, panel, sound, touchButtons, title, instructions, music, countdownTime, TOTAL_TIME,
          isTimeForAllRounds, rounds, leastWidth)

bool MiniGameAbstract::IsPaused() {
    // Without an engine around it, the arcade game counts as running.
    const auto engine = Engine::Get();
    return engine && (engine->game_paused || engine->isTimePaused);
}

SceneObject& MiniGameAbstract::Spawn(std::string_view path, vec3 place) {
    SceneObject& made = World::Get().Instantiate(path, &GetObject());
    made.SetLocalPosition(place);
    return made;
}

void MiniGameAbstract::PlaySound(std::string_view name) const {
    if (sound) sound->playSoundDelay(name, 0, true);
}

Camera& MiniGameAbstract::Eye() {
    if (!eye_) eye_ = World::Get().Find("CameraMiniGames")->NeedComponent<Camera>();
    return *eye_;
}
std::optional<vec2> MiniGameAbstract::GetPointer() {
    if (!hands.pointer) return {};
    // The start of the ray through the pointer is brought into the coordinates of the playing
    // field, the same ones in which Spawn places things.
    return vec2(GetObject().ToLocal(Eye().ScreenToRay(*hands.pointer).from));
}
vec2 MiniGameAbstract::GetPictureSize() {
    const vec2 pixels(Eye().GetPictureSize());
    // The camera's height is in units of the world: at 6 high, a picture of 1200 by 600 pixels is
    // 12 by 6.
    return pixels * (Eye().height / pixels.y);
}

// ---- Opening and leaving the game

void MiniGameAbstract::Awake() {
    timeLeft = TOTAL_TIME;  // already shown before the player begins
    Listen(InputEventManager::OnAnyButton, [this] {
        // The pause is asked first, so a button pressed during it doesn't use up the wait. The
        // exchange lets only one press begin the game.
        if (!IsPaused() && std::exchange(waitsForButton_, false)) Begin();
    });
    Listen(panel->left, [this] { EndGame(); });
}

void MiniGameAbstract::Init(int level, GameEndedDelegate OnGameEnded) {
    gameEndedEvent = std::move(OnGameEnded);
    Level = level;
    timeLeft = TOTAL_TIME;
    actualRound = 0;
    totalPoints = 0;
    isPlayed_ = waitsForButton_ = true;
    // A game that is already current keeps its place; OnDisable clears the entry only for the game
    // it belongs to.
    if (!MiniGameController::currentMiniGame) MiniGameController::currentMiniGame = this;
    Eye().GetObject().NeedComponent<CameraAspectFixer>().ShowWidth(leastWidth);
    Ui::ShowHud(false);
    if (Engine::Get()) FilmingSpeed::Begin();  // the player can't slow time down until the game is over
    GamepadGUIController::Open(*this, [this] { EndGame(); });
    // The old music is remembered only when it really changes, since LeaveRoom plays it again.
    if (!music.empty() && SoundManager::currentMusic != music) {
        previousMusic_ = SoundManager::currentMusic;
        SoundManager::setCurrentMusic(music);
    }
    panel->ShowHelp(title, instructions);
}

void MiniGameAbstract::EndGame() {
    // The flag is cleared at the very end, so a call from OnGameEnd or from the delegate is
    // ignored as well.
    if (std::exchange(isEnding_, true)) return;  // leaving the machine, below, calls this function again
    if (Game::instance) {
        const Game::Character me = PlayersBody();
        if (me && me->currentStateEnum == EPlayerStates::PS_Recreativa) me->CancelCurrentAction();
        Tutorial::CompleteObjective(EObjective::MiniJuego);
    }
    gameStarted = countDownState = waitsForButton_ = false;
    timeLeft = 0;
    CancelCalls();      // else the next round would begin behind the result
    panel->HideHelp();  // the player may leave before the game has begun
    panel->CountDown(0);
    OnGameEnd();
    // The room is restored before the points are reported, so whatever the delegate opens finds
    // the HUD and music back in place.
    LeaveRoom();
    if (gameEndedEvent) gameEndedEvent(totalPoints);
    isEnding_ = false;
}

void MiniGameAbstract::ShowResult() {
    constexpr float seconds = 2;
    panel->Announce("arcade_result", GetPoints());
    // The delayed call is dropped if the player leaves earlier, because EndGame and OnDisable
    // cancel all calls.
    CallLater(seconds, [this] { EndGame(); });
}

// Brings back the HUD and the music from before, even if the game is closed before its end.
void MiniGameAbstract::OnDisable() {
    CancelCalls();
    if (MiniGameController::currentMiniGame == this) MiniGameController::currentMiniGame = nullptr;
    LeaveRoom();
}

void MiniGameAbstract::LeaveRoom() {
    // Both EndGame and OnDisable come here. The flag lets only the first of them act, and nothing
    // happens if Init was never called.
    if (!std::exchange(isPlayed_, false)) return;
    GamepadGUIController::Close(*this);
    // If something else has changed the music meanwhile, that choice is left alone.
    if (!previousMusic_.empty() && SoundManager::currentMusic == music)
        SoundManager::setCurrentMusic(previousMusic_);
    Ui::ShowHud(true);
}

// ---- Rounds

void MiniGameAbstract::StartNextRound() {
    if (countdownTime > .01f) SoundManager::playSound("minigame_countdown");
    countdownTimer = countdownTime;
    // gameStarted is set together with the countdown, so losing the focus pauses the game during
    // the countdown, too.
    countDownState = gameStarted = true;
    // With one clock for all rounds, the time left from the last round runs on.
    if (!isTimeForAllRounds) timeLeft = TOTAL_TIME;
    ++actualRound;
    panel->HideHelp();
}

void MiniGameAbstract::RealStartRound() {
    countDownState = false;
    CountDownEnd();
}

void MiniGameAbstract::CountDownUpdate() {
    panel->CountDown(countdownTimer);
}
void MiniGameAbstract::CountDownEnd() {
    panel->CountDown(0);
}

void MiniGameAbstract::Update() {
    // Figures and input are refreshed even in a pause; only what follows the check below stands
    // still.
    ShowFigures();
    hands.Update(bool(touchButtons));
    Show(touchButtons, hands.areFingers);
    if (IsPaused()) return;
    if (gameStarted) PauseWhileAway::Update();
    if (countDownState) {
        // The clock of the round doesn't run yet. The frame that ends the countdown does no
        // GameUpdate; play begins with the next one.
        countdownTimer -= Time::Delta();
        CountDownUpdate();
        if (countdownTimer <= 0) RealStartRound();
    } else if (gameStarted) {
        GameUpdate();
        timeLeft -= Time::Delta();
        // GameUpdate may have ended the round itself. Without asking gameStarted again, EndRound
        // could run twice for the same round.
        if (gameStarted && timeLeft <= 0) OnTimeOut();
    }
}

void MiniGameAbstract::EndRound() {
    // This is cleared before OnRoundEnd, which may start the next round and set it again.
    gameStarted = false;
    if (!isTimeForAllRounds) timeLeft = 0;
    OnRoundEnd();
}

// ---- Time and points

std::string MiniGameAbstract::GetPoints() const {
    // The fraction is cut off before formatting, so 12.9 points count as 12 and are not rounded
    // up.
    return LocaleManager::formatNumber(std::trunc(totalPoints), 0);
}

void MiniGameAbstract::ShowFigures() {
    panel->ShowTime(timeLeft, 0);
    panel->ShowScore(totalPoints);
}
