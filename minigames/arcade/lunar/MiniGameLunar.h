// Land softly, on a pad that counts much, before the fuel is gone.
#pragma once
#include <string>
#include <vector>

#include "minigames/arcade/MiniGameAbstract.h"
#include "platform/core/Event.h"
#include "world/SceneRefs.h"

class MiniGameLunarMap;
class MiniGameLunarModule;
class PlayerSoundManager;

class MiniGameLunar : public MiniGameAbstract {
public:
    void OnEnable() override;
    void OnDisable() override;
    void Init(int level, GameEndedDelegate OnGameEnded) override;
    void StartNextRound() override;
    void CountDownEnd() override;
    void Update() override;
    void GameUpdate() override;
    void EndRound() override;
    void OnRoundEnd() override;
    void OnRoundEndDoNext();
    void OnGameEnd() override;
    void NewMap();
    void LunarLanded(bool good, float mult);
    void AddPoints(float pts) override { partialScore += pts; }
    std::string GetPoints() const override { return "1"; }
    int GetFails() const override { return 1; }
    float GetPercentagePoints() const override { return 1; }
    int getPartialScore(float mult, bool good) const;

    bool isTest = false;
    platform::Ref<MiniGameLunarModule> module;
    std::vector<platform::Ref<MiniGameLunarMap>> maps;
    int secondsToAddGoodLanding = 10;
    float partialScore = 0;
    int lifes = 3;
    float fuel = 100;
    Node textFuel, textTime, textScore, textPressSpaceToStart, textPlusTime;
    std::vector<Node> goLifes;
    Node goFuelIsLow, textLanding, textDestruction;
    platform::Ref<platform::Animator> animTextLandingOrDestruction;
    Node goInstrucitons;
    platform::Ref<PlayerSoundManager> sound;
    std::string previous_music;
    platform::Ref<MiniGameLunarMap> currentMap;
    bool end = false;

private:
    platform::Subscription anyButton_;
};
