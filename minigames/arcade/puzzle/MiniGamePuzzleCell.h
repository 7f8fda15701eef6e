// A cell of the grid, and the path through it.
#pragma once
#include <memory>
#include <vector>

#include "minigames/arcade/puzzle/MiniGamePuzzleAStar.h"
#include "platform/core/Enum.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

namespace platform {
class Picture;
class SpriteRenderer;
}  // namespace platform

class MiniGamePuzzleCell : public platform::Component {
public:
    ENUM_IN_CLASS(FromDirection, int, Unknown, Up, Right, Down, Left)
    using Cell = platform::Ref<MiniGamePuzzleCell>;

    void Init(int startValue, int column, int row);
    void SetAdjacent(Cell top, Cell right, Cell bottom, Cell left);
    void Clear();
    void ConnectTo(MiniGamePuzzleCell& toNode);
    bool CreatePathFrom(Cell originCell);
    bool OnPointerEnter(Cell lastCell, int colorClicked);
    using platform::Component::OnPointerEnter;
    void EraseFromOriginToFinal(Cell origin);
    void ReUpdate();
    void MakeTimeItem();
    bool IsStartingCell() const { return startingValue != 0; }
    float GetSize() const;
    FromDirection GetDirectionFrom(const MiniGamePuzzleCell* adjacent) const;
    float GetDistanceToCell(const MiniGamePuzzleCell& cell) const;
    bool IsAdjacent(const MiniGamePuzzleCell& cell) const;
    float F() const { return G + H; }
    void SetParentNode(Cell parent);  // of the search

    platform::Ref<platform::SpriteRenderer> myRenderer, rendererObject, rendererExtra;
    std::vector<std::shared_ptr<platform::Picture>> sprites;  // dot, straight, corner, end
    Node goTimeExtra;
    int x = 0, y = 0;  // column from the left, row from the top
    int startingValue = 0, value = 0;
    bool filled = false;
    MiniGamePuzzleAStar::NodeState nodeState = MiniGamePuzzleAStar::NodeState::Untested;
    std::vector<Cell> adjacentCells;
    float G = 0, H = 0;
    Cell fromCell, toCell, parentNode;
};
