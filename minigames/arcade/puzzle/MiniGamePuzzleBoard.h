// The grid.
#pragma once
#include <string_view>
#include <vector>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class MiniGamePuzzleCell;

class MiniGamePuzzleBoard : public platform::Component {
public:
    using Cell = platform::Ref<MiniGamePuzzleCell>;

    void PreInit();
    void InitBoard(int size, int numColors, std::string_view initialData);  // the numbers column by column
    Cell GetNewCell();
    platform::vec3 GetWorldPosCell(int x, int y, int boardSize) const;
    Cell GetCellForMouse() const;
    bool CheckComplete() const;
    bool IsColorConnected(int color) const;
    void ClearCellsWithColor(int color);
    void SetTimeOneCellRandom();

    Cell originalCell;
    std::vector<std::vector<Cell>> cells;  // by column and row
};
