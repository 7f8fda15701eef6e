#include "minigames/arcade/puzzle/MiniGamePuzzleBoard.h"

#include "minigames/arcade/puzzle/MiniGamePuzzleCell.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(MiniGamePuzzleBoard, originalCell)

void MiniGamePuzzleBoard::PreInit() {
    UNBUILT;
}
void MiniGamePuzzleBoard::InitBoard(int, int, std::string_view) {
    UNBUILT;
}
MiniGamePuzzleBoard::Cell MiniGamePuzzleBoard::GetNewCell() {
    return UNBUILT;
}
platform::vec3 MiniGamePuzzleBoard::GetWorldPosCell(int, int, int) const {
    return UNBUILT;
}
MiniGamePuzzleBoard::Cell MiniGamePuzzleBoard::GetCellForMouse() const {
    return UNBUILT;
}
bool MiniGamePuzzleBoard::CheckComplete() const {
    return UNBUILT;
}
bool MiniGamePuzzleBoard::IsColorConnected(int) const {
    return UNBUILT;
}
void MiniGamePuzzleBoard::ClearCellsWithColor(int) {
    UNBUILT;
}
void MiniGamePuzzleBoard::SetTimeOneCellRandom() {
    UNBUILT;
}
