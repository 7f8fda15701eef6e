// Join the two plugs of each colour with a cable; then the next puzzle comes, until the time is up.
#pragma once
#include <array>
#include <string>
#include <vector>

#include "minigames/arcade/MiniGameAbstract.h"
#include "platform/core/Math.h"
#include "world/SceneRefs.h"

class MiniGamePuzzleBoard;
class MiniGamePuzzleCell;
namespace platform {
class SpriteRenderer;
}

class MiniGamePuzzle : public MiniGameAbstract {
public:
    void Init(int level, GameEndedDelegate OnGameEnded) override;
    void StartMiniGame(int level);  // 1 to 3; above that they are as hard as can be
    void NewPuzzle(int size, int numColors);
    void GameUpdate() override;
    void OnRoundEnd() override { ShowResult(); }
    void CompletedLevel();
    void OnCompleteLevelDoNext();
    void CheckNearestGoodCell(MiniGamePuzzleCell& cell);
    void AdvanceCell(MiniGamePuzzleCell& cell);
    void AddTimeClock();
    void EndMiniGame() { EndGame(); }
    bool UsesPointer() const override { return true; }

    // ---- Set by its template.
    int timeAdd = 3;              // seconds for a clock on a cell
    int powerup_every_round = 4;  // one lies in every fourth puzzle; 0: in none
    platform::Ref<MiniGamePuzzleBoard> board;
    std::vector<platform::Colour> colors;
    Node trBGBlack, frame;  // behind the grid; around the cell that keys and gamepad are on
    platform::Ref<platform::SpriteRenderer> rendererBG;
    platform::Colour colorBGWaiting{1, 1, 1, 1}, colorBGInGame{1, 1, 1, 1};

    // ---- How it stands.
    // The head of the cable is the first.
    platform::Ref<MiniGamePuzzleCell> currentPointerCell, lastNearestCell;
    int currentColorPainting = -1;
    int score = 0;
    float timeOfRound = 0;
    int currenSize = 0, currentNumColors = 0;

protected:
    void Begin() override { StartMiniGame(Level); }
    void ShowFigures() override;

private:
    void NextPuzzle();
    void MoveFrame();
    platform::Ref<MiniGamePuzzleCell> GetPointedCell();
    void Draw(platform::Ref<MiniGamePuzzleCell> cell);

    std::array<int, 2> framed_{};  // column and row
    platform::vec2 lastStick_{0};
    bool usesFrame_ = false;
};
