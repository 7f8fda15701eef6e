// A cell of the grid, and the cable through it.
#pragma once
#include <memory>
#include <vector>

#include "minigames/arcade/puzzle/MiniGamePuzzleAStar.h"
#include "platform/core/Enum.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class MiniGamePuzzle;
namespace platform {
class SpriteRenderer;
class Texture;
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
    // Whether a cable of that colour may go on here from its last cell. Draws or takes back what that means.
    bool OnPointerEnter(Cell lastCell, int colorClicked);
    using platform::Component::OnPointerEnter;
    void EraseFromOriginToFinal(MiniGamePuzzleCell& origin);
    void ReUpdate();  // its picture
    void MakeTimeItem();
    bool IsStartingCell() const { return startingValue != 0; }
    bool IsPluggedIn() const { return fromCell || toCell; }
    float GetSize() const;
    FromDirection GetDirectionFrom(const MiniGamePuzzleCell* adjacent) const;
    float GetDistanceToCell(const MiniGamePuzzleCell& cell) const;
    float F() const { return G + H; }
    void SetParentNode(Cell parent);  // of the search

    // ---- Set by its template.
    platform::Ref<platform::SpriteRenderer> myRenderer, rendererObject, rendererExtra, rendererMark;
    std::vector<std::shared_ptr<platform::Texture>> sprites;  // plug, straight, corner, end
    std::vector<std::shared_ptr<platform::Texture>> marks;  // a sign for each colour, for who can't tell them
    Node goTimeExtra;

    // ---- How it stands.
    int x = 0, y = 0;  // column from the left, row from the top
    int startingValue = 0, value = 0;
    bool filled = false;
    Cell fromCell, toCell;
    std::vector<Cell> adjacentCells;
    MiniGamePuzzleAStar::NodeState nodeState = MiniGamePuzzleAStar::NodeState::Untested;
    float G = 0, H = 0;
    Cell parentNode;

private:
    MiniGamePuzzle& Game() const;
    void ShowCable(std::size_t sprite, float degrees);
};
