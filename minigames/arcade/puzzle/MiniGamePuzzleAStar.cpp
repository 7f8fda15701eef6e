/*
 * Looks for a way through the grid for one cable. The marks and parent links of the search are
 * kept in the cells themselves, so FindPath resets the whole grid first and two searches can't run
 * at once. Search then goes from cell to cell by recursion, and the way is read backwards from the
 * parent links.
 */
#include "minigames/arcade/puzzle/MiniGamePuzzleAStar.h"

#include <algorithm>

#include "minigames/arcade/puzzle/MiniGamePuzzleCell.h"

using Cell = MiniGamePuzzleAStar::Cell;
using State = MiniGamePuzzleAStar::NodeState;

namespace {

// A plug can be entered just by a cable of its own colour and while not filled; this keeps cables
// from running through other plugs.
bool IsFree(const MiniGamePuzzleCell& cell, int colour) {
    if (cell.IsStartingCell()) return cell.startingValue == colour && !cell.filled;
    return cell.value == 0;
}

std::vector<Cell> GetWalkable(MiniGamePuzzleCell& from, int colour) {
    std::vector<Cell> walkable;
    for (const Cell& next : from.adjacentCells) {
        if (!IsFree(*next, colour) || next->nodeState == State::Closed) continue;
        // A cell already reached gets a new parent only if the way through `from` is shorter.
        if (next->nodeState == State::Open &&
            next->G <= from.G + MiniGamePuzzleAStar::GetTraversalCost(from, *next))
            continue;
        next->SetParentNode(&from);
        next->nodeState = State::Open;
        walkable.push_back(next);
    }
    return walkable;
}

// Depth-first search, which tries the neighbour nearest to the goal first.
bool Search(MiniGamePuzzleCell& current, const MiniGamePuzzleCell& goal, int colour) {
    // Closed before its neighbours are tried, so the recursion can't come back here and must end.
    current.nodeState = State::Closed;
    std::vector<Cell> next = GetWalkable(current, colour);
    std::ranges::stable_sort(next, {}, [](const Cell& cell) { return cell->F(); });
    return std::ranges::any_of(
        next, [&](const Cell& cell) { return cell == &goal || Search(*cell, goal, colour); });
}

}  // namespace

std::vector<Cell> MiniGamePuzzleAStar::FindPath(Cell startNode, Cell endNode, const Grid& grid, int colour) {
    for (const auto& column : grid)
        for (const Cell& cell : column) {
            cell->nodeState = State::Untested;
            cell->parentNode = nullptr;
            cell->G = 0;
            cell->H = GetTraversalCost(*cell, *endNode);
        }
    std::vector<Cell> path;
    if (!Search(*startNode, *endNode, colour)) return path;
    // The start has no parent, which ends the walk and leaves the start out of the way.
    for (Cell cell = endNode; cell->parentNode; cell = cell->parentNode) path.push_back(cell);
    std::ranges::reverse(path);
    return path;
}

float MiniGamePuzzleAStar::GetTraversalCost(const MiniGamePuzzleCell& a, const MiniGamePuzzleCell& b) {
    return a.GetDistanceToCell(b);
}
