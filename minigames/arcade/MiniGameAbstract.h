// An arcade game: a countdown, rounds against the clock, and points for whoever opened it.
#pragma once
#include <functional>
#include <string>

#include "platform/scene/Component.h"

class MiniGameAbstract : public platform::Component {
public:
    using GameEndedDelegate = std::function<void(float points)>;

    virtual void Init(int level, GameEndedDelegate OnGameEnded);
    void StartGame() {}
    virtual void StartNextRound();
    void RealStartRound();  // ends the countdown
    bool HasStarted() const { return gameStarted; }
    virtual float GetTimeLeft() const { return timeLeft; }
    virtual float GetRound() const { return (float)actualRound; }
    virtual void AddPoints(float pts) { totalPoints += pts; }
    virtual std::string GetPoints() const;
    virtual int GetFails() const { return (int)totalFails; }
    virtual float GetPercentagePoints() const { return totalPoints; }
    virtual void CountDownEnd() {}
    virtual void CountDownUpdate() {}
    virtual void GameUpdate() {}
    virtual void OnRoundEnd() {}
    virtual void OnGameEnd() {}
    void Update() override;
    virtual void EndRound();
    void EndGame();

    GameEndedDelegate gameEndedEvent;
    float countdownTime = 3, TOTAL_TIME = 30;  // seconds
    int rounds = 3;                            // below 0: no end
    bool countDownState = false, gameStarted = false;
    float countdownTimer = 3;
    int Level = 0;
    float timeLeft = 0;
    int actualRound = 0;
    float totalPoints = 0, totalFails = 0;
};
