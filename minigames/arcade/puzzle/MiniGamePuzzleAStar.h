// Finds a way of free cells.
#pragma once
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Ref.h"

class MiniGamePuzzleCell;

class MiniGamePuzzleAStar {
public:
    ENUM_IN_CLASS(NodeState, int, Untested, Open, Closed)
    using Cell = platform::Ref<MiniGamePuzzleCell>;

    // From the first step after the start to the end; empty if there is none.
    static std::vector<Cell> FindPath(Cell startNode, Cell endNode,
                                      const std::vector<std::vector<Cell>>& grid);
    static float GetTraversalCost(const MiniGamePuzzleCell& a, const MiniGamePuzzleCell& b);
};
