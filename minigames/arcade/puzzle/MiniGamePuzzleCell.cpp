#include "minigames/arcade/puzzle/MiniGamePuzzleCell.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/render/SpriteRenderer.h"
#include "platform/scene/ComponentType.h"

COMPONENT(MiniGamePuzzleCell, myRenderer, rendererObject, rendererExtra, sprites, goTimeExtra)

void MiniGamePuzzleCell::Init(int, int, int) {
    UNBUILT;
}
void MiniGamePuzzleCell::SetAdjacent(Cell, Cell, Cell, Cell) {
    UNBUILT;
}
void MiniGamePuzzleCell::Clear() {
    UNBUILT;
}
void MiniGamePuzzleCell::ConnectTo(MiniGamePuzzleCell&) {
    UNBUILT;
}
bool MiniGamePuzzleCell::CreatePathFrom(Cell) {
    return UNBUILT;
}
bool MiniGamePuzzleCell::OnPointerEnter(Cell, int) {
    return UNBUILT;
}
void MiniGamePuzzleCell::EraseFromOriginToFinal(Cell) {
    UNBUILT;
}
void MiniGamePuzzleCell::ReUpdate() {
    UNBUILT;
}
void MiniGamePuzzleCell::MakeTimeItem() {
    UNBUILT;
}
float MiniGamePuzzleCell::GetSize() const {
    return UNBUILT;
}
MiniGamePuzzleCell::FromDirection MiniGamePuzzleCell::GetDirectionFrom(const MiniGamePuzzleCell*) const {
    return UNBUILT;
}
float MiniGamePuzzleCell::GetDistanceToCell(const MiniGamePuzzleCell&) const {
    return UNBUILT;
}
bool MiniGamePuzzleCell::IsAdjacent(const MiniGamePuzzleCell&) const {
    return UNBUILT;
}
void MiniGamePuzzleCell::SetParentNode(Cell) {
    UNBUILT;
}
