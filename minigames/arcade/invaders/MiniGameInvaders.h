// Waves of flying cups; each wave won brings time, and harder ones if it was won well.
#pragma once
#include <array>
#include <string>
#include <vector>

#include "minigames/arcade/MiniGameAbstract.h"
#include "platform/core/Math.h"

class MiniGameInvadersEnemy;
class MiniGameInvadersPlayer;

class MiniGameInvaders : public MiniGameAbstract {
public:
    static constexpr int MAX_LIFES = 3;
    static constexpr float DISTANCE_ENEMIES = 0.6f, MIN_POS = -3.5f, MAX_POS = 3.5f, MIN_POS_Y = -2;
    static constexpr float PLUS_TIME = 3;  // seconds for a wave
    static constexpr float VEL_POWER = 1;

    using Squad = std::vector<std::vector<int>>;  // rows from the top; kinds of enemies
    static const std::array<Squad, 15> squads;

    void Init(int level, GameEndedDelegate OnGameEnded) override;
    void AddPoints(float pts) override;
    void AddPartialPoints(float pts) { partial_score += pts; }
    int GetLifes() const { return lifes; }
    void CountDownEnd() override;
    void GameUpdate() override;
    void OnRoundEnd() override { ShowResult(); }

    void KillEnemy(MiniGameInvadersEnemy& enemy);
    void RestartWave();  // a life is lost
    void GenerateSquads();
    void UpdateEnemies();
    void ThrowPowerUp();
    void NewSpecial();
    int GetPartialScore() const;  // how well the wave went, in percent
    void UpdateDificulty();
    std::array<int, 2> GetDifficultyRange() const;  // from the first squad to the one after the last

    // ---- Set by its template.
    platform::Ref<MiniGameInvadersPlayer> player;
    std::string prefabEnemy1, prefabEnemy2, prefabEnemy3, prefabEnemy4, prefabPower1, prefabPower2;
    std::string prefabExplosion;
    Node pu1, pu2;  // which helpers the player has

    // ---- How it stands.
    std::vector<platform::Ref<MiniGameInvadersEnemy>> enemies;
    int lifes = 0;
    bool end = false;
    int wave = 0;
    double nextPowerUp = 0, nextSpecial = 0;
    float max_score = 0, partial_score = 0;
    int curDifficult = 0;  // to 4
    float lastRating = 0;  // percent
    std::vector<int> useds;
    bool restarting = false;

protected:
    void OnTimeOut() override { GameOver(); }
    void ShowFigures() override;

private:
    void GameOver();
    void TurnAtTheEdge(int squad);
    int DrawSquad();
    MiniGameInvadersEnemy& AddEnemy(const std::string& prefab, bool right, platform::vec2 place, int squad);
};
