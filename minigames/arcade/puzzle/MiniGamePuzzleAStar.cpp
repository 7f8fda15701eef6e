#include "minigames/arcade/puzzle/MiniGamePuzzleAStar.h"

#include "platform/core/Unbuilt.h"

std::vector<MiniGamePuzzleAStar::Cell> MiniGamePuzzleAStar::FindPath(Cell, Cell,
                                                                     const std::vector<std::vector<Cell>>&) {
    return UNBUILT;
}
float MiniGamePuzzleAStar::GetTraversalCost(const MiniGamePuzzleCell&, const MiniGamePuzzleCell&) {
    return UNBUILT;
}
