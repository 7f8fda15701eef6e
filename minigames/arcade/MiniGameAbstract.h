// An arcade game: a countdown, rounds against the clock, and points for whoever opened it. Its template holds
// the playing field, which is 6 high and lies in the plane of x and y, and an ArcadePanel.
//     game->Init(1, [](float points) { ... });      // any button begins the first round
#pragma once
#include <functional>
#include <optional>
#include <string>
#include <string_view>

#include "minigames/arcade/ArcadeHands.h"
#include "platform/core/Event.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

namespace platform {
class Camera;
}
class ArcadePanel;
class PlayerSoundManager;

class MiniGameAbstract : public platform::Component {
public:
    using GameEndedDelegate = std::function<void(float points)>;

    virtual void Init(int level, GameEndedDelegate OnGameEnded);
    void StartGame() {}
    virtual void StartNextRound();
    void RealStartRound();                                           // ends the countdown
    bool HasStarted() const { return gameStarted; }                  // a round
    bool IsPlayed() const { return isPlayed_ && !waitsForButton_; }  // also between two rounds
    virtual float GetTimeLeft() const { return timeLeft; }
    virtual float GetRound() const { return float(actualRound); }
    virtual void AddPoints(float pts) { totalPoints += pts; }
    virtual std::string GetPoints() const;
    virtual int GetFails() const { return int(totalFails); }
    virtual float GetPercentagePoints() const { return totalPoints; }
    virtual void CountDownEnd();
    virtual void CountDownUpdate();
    virtual void GameUpdate() {}
    virtual void OnRoundEnd() {}
    virtual void OnGameEnd() {}
    virtual void EndRound();
    void EndGame();     // reports the points
    void ShowResult();  // for a moment; then the game ends

    void Awake() override;
    void Update() override;
    void OnDisable() override;

    static bool IsPaused();  // with the game around it
    virtual bool UsesPointer() const { return false; }
    platform::SceneObject& Spawn(std::string_view path, platform::vec3 place);  // in the playing field
    void PlaySound(std::string_view name) const;
    std::optional<platform::vec2> GetPointer();  // where the mouse points, while it leads
    platform::vec2 GetPictureSize();             // how much of the playing field can be seen

    // ---- Set by its template.
    platform::Ref<ArcadePanel> panel;
    platform::Ref<PlayerSoundManager> sound;
    Node touchButtons;                         // shown as soon as a finger plays
    std::string title, instructions;           // keys of texts
    std::string music;                         // while it is played; empty: that of the place goes on
    float countdownTime = 3, TOTAL_TIME = 30;  // seconds
    bool isTimeForAllRounds = false;
    int rounds = 3;        // below 0: no end
    float leastWidth = 8;  // of the playing field, in every shape of window

    // ---- How it stands.
    GameEndedDelegate gameEndedEvent;
    ArcadeHands hands;
    bool countDownState = false, gameStarted = false;
    float countdownTimer = 3;
    int Level = 0;
    float timeLeft = 0;
    int actualRound = 0;
    float totalPoints = 0, totalFails = 0;

protected:
    virtual void Begin() { StartNextRound(); }  // the player has pressed any button
    virtual void OnTimeOut() { EndRound(); }
    virtual void ShowFigures();  // every frame

private:
    platform::Camera& Eye();
    void LeaveRoom();  // as it was
    bool isPlayed_ = false, waitsForButton_ = false, isEnding_ = false;
    std::string previousMusic_;
    platform::Ref<platform::Camera> eye_;
};
