#include "ui/input/GameCursor.h"

#include "platform/core/Unbuilt.h"

GameCursor& GameCursor::instance() {
    UNBUILT;
    static GameCursor none;
    return none;
}
void GameCursor::SetCursor(CursorType newCursor, bool force) {
    UNBUILT;
}
void GameCursor::ShowCursor() {
    UNBUILT;
}
void GameCursor::HideCursor() {
    UNBUILT;
}
void GameCursor::SetCursorGUI(CursorType newCursor) {
    UNBUILT;
}
