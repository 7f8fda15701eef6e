// Land the tram softly, at a stop that counts much, before the fuel is gone. Three rounds.
#pragma once
#include <string>
#include <vector>

#include "minigames/arcade/MiniGameAbstract.h"
#include "world/SceneRefs.h"

class MiniGameLunarMap;
class MiniGameLunarModule;
namespace platform {
class Label;
class ProgressBar;
}  // namespace platform

class MiniGameLunar : public MiniGameAbstract {
public:
    void Init(int level, GameEndedDelegate OnGameEnded) override;
    void StartNextRound() override;
    void CountDownEnd() override;
    void EndRound() override;
    void OnRoundEnd() override;
    void OnRoundEndDoNext();
    void NewMap();
    void LunarLanded(bool good, float mult);
    void AddPoints(float pts) override { partialScore += pts; }
    std::string GetPoints() const override;
    int GetFails() const override { return 1; }
    float GetPercentagePoints() const override { return 1; }

    // ---- Set by its template.
    platform::Ref<MiniGameLunarModule> module;
    std::vector<platform::Ref<MiniGameLunarMap>> maps;
    int secondsToAddGoodLanding = 10;
    platform::Ref<platform::ProgressBar> barFuel;
    platform::Ref<platform::Label> textFuel;
    Node goFuelIsLow;

    // ---- How it stands.
    float partialScore = 0;  // of this round
    int lifes = 3;
    float fuel = 100;
    platform::Ref<MiniGameLunarMap> currentMap;
    bool end = false;

protected:
    void OnTimeOut() override;
    void ShowFigures() override;
};
