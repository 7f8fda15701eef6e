// Join the two ends of each colour.
#pragma once
#include <vector>

#include "minigames/arcade/MiniGameAbstract.h"
#include "platform/core/Event.h"
#include "platform/core/Math.h"
#include "world/SceneRefs.h"

class MiniGamePuzzleBoard;
class MiniGamePuzzleCell;
namespace platform {
class SpriteRenderer;
}

class MiniGamePuzzle : public MiniGameAbstract {
public:
    void OnEnable() override;
    void Start() override;
    void OnDisable() override;
    void Update() override;
    void Init(int level, GameEndedDelegate OnGameEnded) override;
    void StartMiniGame(int level);
    void NewPuzzle(int size, int numColors);
    void CompletedLevel();
    void OnCompleteLevelDoNext();
    void CheckNearestGoodCell(MiniGamePuzzleCell& cell);
    void AdvanceCell(MiniGamePuzzleCell& cell);
    void AddTimeClock();
    void EndMiniGame() { EndGame(); }
    void GameUpdate() override {}

    int timeAdd = 3, powerup_every_round = 4;
    bool isTest = false;
    int levelTest = 3;
    platform::Ref<MiniGamePuzzleBoard> board;
    std::vector<platform::Colour> colors;
    Node trBGBlack;
    platform::Ref<platform::SpriteRenderer> rendererBG;
    Node labelTimeLeft, labelScore, labelTimeAdd, goPressToStart, goLevelComplete, goInstructions;
    platform::Colour colorBGWaiting{1, 1, 1, 1}, colorBGInGame{1, 1, 1, 1};
    platform::Ref<MiniGamePuzzleCell> currentPointerCell, lastNearestCell;
    bool clickedStartingPoint = false;
    int currentColorPainting = -1;
    int score = 0;
    float timeOfRound = 0;
    int currenSize = 0, currentNumColors = 0, level = 0;
    Node cam;

private:
    platform::Subscription anyButton_;
};
