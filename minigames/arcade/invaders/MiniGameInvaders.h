// Waves of invaders; each wave won brings time, and harder ones.
#pragma once
#include <array>
#include <string>
#include <vector>

#include "minigames/arcade/MiniGameAbstract.h"
#include "platform/core/Event.h"
#include "world/SceneRefs.h"

class MiniGameInvadersEnemy;
class MiniGameInvadersPlayer;
class PlayerSoundManager;

class MiniGameInvaders : public MiniGameAbstract {
public:
    static constexpr int MAX_LIFES = 3;
    static constexpr float DISTANCE_ENEMIES = 0.6f, MIN_POS = -3.5f, MAX_POS = 3.5f, MIN_POS_Y = -2;
    static constexpr float PLUS_TIME = 3;  // seconds for a wave
    static constexpr float VEL_POWER = 1;

    using Squad = std::vector<std::vector<int>>;  // rows from the top; kinds of enemies
    static const std::array<Squad, 15> squads;

    void OnEnable() override;
    void OnDisable() override;
    void Init(int level, GameEndedDelegate OnGameEnded) override;
    void StartNextRound() override;
    void AddPoints(float pts) override;
    void AddPartialPoints(float pts) { partial_score += pts; }
    int GetLifes() const { return lifes; }
    void CountDownEnd() override;
    void Update() override;
    void GameUpdate() override;
    void EndRound() override;
    void OnRoundEnd() override;
    void OnRoundEndDoNext();

    void KillEnemy(MiniGameInvadersEnemy& enemy);
    void RestartWave();  // a life is lost
    void GenerateSquads();
    void UpdateEnemies();
    void ThrowPowerUp();
    void NewSpecial();
    int GetPartialScore() const;
    void UpdateDificulty();
    std::array<int, 2> GetDifficultyRange() const;

    bool isTest = false;
    platform::Ref<MiniGameInvadersPlayer> player;
    std::string prefabEnemy1, prefabEnemy2, prefabEnemy3, prefabEnemy4, prefabPower1, prefabPower2;
    std::string prefabExplosion;
    platform::Ref<PlayerSoundManager> sound;
    std::vector<platform::Ref<MiniGameInvadersEnemy>> enemies;
    int lifes = 0;
    Node textTime, textScore, textPressSpaceToStart;
    std::vector<Node> goLifes;
    Node pu1, pu2, goInstrucitons;
    bool end = false;
    int wave = 0;
    float nextPowerUp = 0, nextSpecial = 0;
    float max_score = 0, partial_score = 0;
    int curDifficult = 0;  // to 4
    float lastRating = 0;  // percent
    std::vector<int> useds;
    std::string previous_music;
    bool restarting = false;

private:
    platform::Subscription anyButton_;
};
