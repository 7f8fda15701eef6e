#include "minigames/arcade/puzzle/MiniGamePuzzleCell.h"

#include "minigames/arcade/puzzle/MiniGamePuzzle.h"
#include "minigames/arcade/puzzle/MiniGamePuzzleBoard.h"
#include "platform/render/SpriteRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"

using namespace platform;
using Cell = MiniGamePuzzleCell::Cell;
using enum MiniGamePuzzleCell::FromDirection;

COMPONENT(MiniGamePuzzleCell, myRenderer, rendererObject, rendererExtra, rendererMark, sprites, marks,
          goTimeExtra)

enum Sprite { Plug, Straight, Corner, End };

MiniGamePuzzle& MiniGamePuzzleCell::Game() const {
    return *GetObject().FindComponentAbove<MiniGamePuzzle>();
}

void MiniGamePuzzleCell::Init(int startValue, int column, int row) {
    adjacentCells.clear();
    x = column;
    y = row;
    startingValue = value = startValue;
    filled = false;
    fromCell = toCell = nullptr;
    Show(goTimeExtra, false);
    Show(rendererObject, IsStartingCell());
    if (!IsStartingCell()) return;
    rendererObject->texture = sprites.at(Plug);
    rendererObject->colour = Game().colors.at(std::size_t(value - 1));
    rendererMark->texture = marks.at(std::size_t(value - 1));
}

void MiniGamePuzzleCell::SetAdjacent(Cell top, Cell right, Cell bottom, Cell left) {
    adjacentCells.clear();
    for (const Cell& cell : {top, right, bottom, left})
        if (cell) adjacentCells.push_back(cell);
}

// ---- Cables

void MiniGamePuzzleCell::Clear() {
    if (!IsStartingCell()) value = 0;
    fromCell = toCell = nullptr;
    filled = false;
    Show(goTimeExtra, false);
    ReUpdate();
}

void MiniGamePuzzleCell::ConnectTo(MiniGamePuzzleCell& toNode) {
    toCell = &toNode;
    toNode.fromCell = this;
    filled = toNode.filled = true;
    toNode.value = value;
    if (toNode.goTimeExtra->IsActiveSelf()) {
        Show(toNode.goTimeExtra, false);
        Game().AddTimeClock();
    }
    toNode.ReUpdate();
    ReUpdate();
}

bool MiniGamePuzzleCell::CreatePathFrom(Cell originCell) {
    const std::vector<Cell> path =
        MiniGamePuzzleAStar::FindPath(originCell, this, Game().board->cells, Game().currentColorPainting);
    for (const Cell& cell : path) {
        originCell->ConnectTo(*cell);
        if (cell->IsStartingCell()) break;
        originCell = cell;
    }
    return !path.empty();
}

bool MiniGamePuzzleCell::OnPointerEnter(Cell lastCell, int colorClicked) {
    if (value != 0) {
        if (filled) {  // the pointer goes back along its own cable
            if (!lastCell || lastCell->value != value || !lastCell->filled || lastCell->IsStartingCell())
                return false;
            EraseFromOriginToFinal(*this);
            return true;
        }
        if (lastCell && lastCell->value != value) return false;
    }
    if (!lastCell || Game().board->IsColorConnected(colorClicked)) return false;
    return CreatePathFrom(lastCell);
}

void MiniGamePuzzleCell::EraseFromOriginToFinal(MiniGamePuzzleCell& origin) {
    std::vector<Cell> behind;
    for (Cell cell = origin.toCell; cell; cell = cell->toCell) behind.push_back(cell);
    for (const Cell& cell : behind) cell->Clear();
    origin.toCell = nullptr;
    origin.ReUpdate();
}

void MiniGamePuzzleCell::MakeTimeItem() {
    Show(goTimeExtra, true);
}

// ---- The cell's picture

// Shows a piece of cable. Its sprite is turned round to face the camera, so the angle gets the opposite sign.
void MiniGamePuzzleCell::ShowCable(std::size_t sprite, float degrees) {
    rendererExtra->texture = sprites.at(sprite);
    rendererExtra->colour = Game().colors.at(std::size_t(value - 1));
    rendererExtra->GetObject().SetLocalDegrees({0, 180, -degrees});
}

void MiniGamePuzzleCell::ReUpdate() {
    Show(rendererExtra, IsPluggedIn());
    if (!IsPluggedIn()) return;
    const FromDirection from = GetDirectionFrom(fromCell.Get()), to = GetDirectionFrom(toCell.Get());
    const auto goes = [&](FromDirection one, FromDirection other) {
        return (from == one && to == other) || (from == other && to == one);
    };
    constexpr std::array ends{0.f, 0.f, 270.f, 180.f, 90.f};  // degrees, indexed by FromDirection
    if (IsStartingCell() || !fromCell || !toCell)
        return ShowCable(End, ends.at(std::size_t(fromCell ? from : to)));
    if (goes(Up, Down)) return ShowCable(Straight, 0);
    if (goes(Left, Right)) return ShowCable(Straight, 90);
    ShowCable(Corner, goes(Up, Right) ? 90 : goes(Right, Down) ? 0 : goes(Down, Left) ? 270 : 180);
}

// ---- Size, directions and distances

float MiniGamePuzzleCell::GetSize() const {
    return myRenderer->GetSize().x;
}
MiniGamePuzzleCell::FromDirection MiniGamePuzzleCell::GetDirectionFrom(
    const MiniGamePuzzleCell* adjacent) const {
    if (!adjacent) return Unknown;
    if (adjacent->x != x) return adjacent->x < x ? Left : Right;
    if (adjacent->y != y) return adjacent->y < y ? Up : Down;
    return Unknown;
}
float MiniGamePuzzleCell::GetDistanceToCell(const MiniGamePuzzleCell& cell) const {
    return glm::distance(vec2(x, y), vec2(cell.x, cell.y));
}
void MiniGamePuzzleCell::SetParentNode(Cell parent) {
    parentNode = parent;
    if (parent) G = parent->G + MiniGamePuzzleAStar::GetTraversalCost(*this, *parent);
}
