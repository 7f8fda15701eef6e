// The grid. Its place is the middle of it.
#pragma once
#include <string_view>
#include <vector>

#include "minigames/arcade/puzzle/MiniGamePuzzleAStar.h"
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class MiniGamePuzzleBoard : public platform::Component {
public:
    using Cell = MiniGamePuzzleAStar::Cell;

    void InitBoard(int size, std::string_view initialData);  // the numbers column by column
    platform::vec3 GetPosCell(int x, int y, int boardSize) const;
    Cell GetCellAt(platform::vec2 point) const;    // as the game sees it; none beside the grid
    Cell GetCellNear(platform::vec2 point) const;  // the nearest one
    bool CheckComplete() const;
    bool IsColorConnected(int color) const;
    void ClearCellsWithColor(int color);
    void SetTimeOneCellRandom();

    std::string cellPrefab;
    MiniGamePuzzleAStar::Grid cells;  // by column and row

private:
    template <class Test>
    std::vector<Cell> Which(Test wanted) const;
};
