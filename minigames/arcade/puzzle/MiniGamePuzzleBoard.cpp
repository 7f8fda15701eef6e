/*
 * Builds the grid of a puzzle, finds the cell at a point and tells how the cables stand. Cells are
 * kept by column and then row, with row 0 at the top. InitBoard must come first, because the
 * methods for places measure by cells[0][0]. The questions about cables all go through Which,
 * which gathers the cells that pass a test.
 */
#include "minigames/arcade/puzzle/MiniGamePuzzleBoard.h"

#include <algorithm>
#include <cmath>

#include "minigames/arcade/puzzle/MiniGamePuzzleCell.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"

using namespace platform;

COMPONENT(MiniGamePuzzleBoard, cellPrefab)

static constexpr float overlap = .01f;  // how far neighbouring cells overlap

template <class Test>
std::vector<MiniGamePuzzleBoard::Cell> MiniGamePuzzleBoard::Which(Test wanted) const {
    std::vector<Cell> found;
    for (const auto& column : cells)
        for (const Cell& cell : column)
            if (wanted(*cell)) found.push_back(cell);
    return found;
}

void MiniGamePuzzleBoard::InitBoard(int size, std::string_view initialData) {
    // Emptying the grid would drop the references but not take the old objects out of the scene.
    for (const auto& column : cells)
        for (const Cell& cell : column) cell->GetObject().Destroy();
    cells.assign(std::size_t(size), std::vector<Cell>(std::size_t(size)));
    const std::vector<std::string_view> numbers = Split(initialData, ',');
    for (int x = 0; x < size; ++x)
        for (int y = 0; y < size; ++y) {
            Cell& cell = cells[std::size_t(x)][std::size_t(y)];
            cell = World::Get().Instantiate(cellPrefab, &GetObject()).NeedComponent<MiniGamePuzzleCell>();
            // The text runs column by column: with size 5, x 1 and y 2 read number 7. It must hold
            // size * size whole numbers, or `at` throws.
            cell->Init(int(*ToWhole(numbers.at(std::size_t(x * size + y)))), x, y);
            cell->GetObject().SetLocalPosition(GetPosCell(x, y, size));
        }
    const auto at = [&](int x, int y) {
        return x >= 0 && y >= 0 && x < size && y < size ? cells[std::size_t(x)][std::size_t(y)] : nullptr;
    };
    // A second pass, since the neighbours to the right and below don't exist yet during the first.
    // Beyond the edge `at` gives null.
    for (int x = 0; x < size; ++x)
        for (int y = 0; y < size; ++y)
            at(x, y)->SetAdjacent(at(x, y - 1), at(x + 1, y), at(x, y + 1), at(x - 1, y));
}

// ---- Places of the cells

vec3 MiniGamePuzzleBoard::GetPosCell(int x, int y, int boardSize) const {
    // Cells of size 1 on a board of 5 have a step of 0.99 and a corner of -1.975, so x runs from
    // -1.975 to 1.985. cells[0][0] is made first, so its size is known for every cell.
    const float size = cells[0][0]->GetSize(), step = size - overlap,
                corner = (size - step * float(boardSize)) / 2;
    return {corner + step * float(x), -corner - step * float(y), 0};
}

MiniGamePuzzleBoard::Cell MiniGamePuzzleBoard::GetCellNear(vec2 point) const {
    const float size = cells[0][0]->GetSize(), step = size - overlap;
    // The outer corner of the first cell, not its centre. In that board it is at x -2.475, so a
    // point at 0 gives 2.5 steps and column 2; points outside are clamped to the border cells.
    const vec2 first = vec2(cells[0][0]->GetObject().GetLocalPosition()) + vec2(-size, size) / 2.f;
    const auto clamped = [&](float steps) {
        return std::clamp(int(std::floor(steps)), 0, int(cells.size()) - 1);
    };
    return cells[std::size_t(clamped((point.x - first.x) / step))]
                [std::size_t(clamped((first.y - point.y) / step))];
}
MiniGamePuzzleBoard::Cell MiniGamePuzzleBoard::GetCellAt(vec2 point) const {
    const Cell near = GetCellNear(point);
    const vec2 away = glm::abs(point - vec2(near->GetObject().GetLocalPosition()));
    // GetCellNear also answers for points off the grid, so the point must lie within half a cell
    // on both axes.
    return std::max(away.x, away.y) <= near->GetSize() / 2 ? near : nullptr;
}

// ---- Cables

bool MiniGamePuzzleBoard::CheckComplete() const {
    // Looks at plugs alone, so cells may stay empty in a finished puzzle.
    return Which([](const auto& cell) { return cell.IsStartingCell() && !cell.IsPluggedIn(); }).empty();
}
bool MiniGamePuzzleBoard::IsColorConnected(int color) const {
    return Which([color](const auto& cell) { return cell.startingValue == color && !cell.IsPluggedIn(); })
        .empty();
}
void MiniGamePuzzleBoard::ClearCellsWithColor(int color) {
    // Which returns a finished list, so clearing cells can't disturb the search for them.
    for (const Cell& cell : Which([color](const auto& cell) { return cell.value == color; })) cell->Clear();
}
void MiniGamePuzzleBoard::SetTimeOneCellRandom() {
    const std::vector<Cell> free = Which([](const auto& cell) { return cell.value == 0; });
    // With no free cell, the puzzle simply gets no clock.
    if (!free.empty()) free[Random::Shared().Index(free.size())]->MakeTimeItem();
}
