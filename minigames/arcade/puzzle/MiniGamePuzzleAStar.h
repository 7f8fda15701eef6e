// Finds a way of free cells for a cable, by a depth-first search rather than A*: it may not be the shortest.
#pragma once
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Ref.h"

class MiniGamePuzzleCell;

class MiniGamePuzzleAStar {
public:
    ENUM_IN_CLASS(NodeState, int, Untested, Open, Closed)
    using Cell = platform::Ref<MiniGamePuzzleCell>;
    using Grid = std::vector<std::vector<Cell>>;

    // From the first step after the start to the end; empty if there is none. `colour` is that of the cable.
    static std::vector<Cell> FindPath(Cell startNode, Cell endNode, const Grid& grid, int colour);
    static float GetTraversalCost(const MiniGamePuzzleCell& a, const MiniGamePuzzleCell& b);
};
