// What the pointer looks like: it tells what a click would do.
//     GameCursor::instance().SetCursor(GameCursor::CursorType::LOAD, false);
#pragma once
#include "platform/core/Enum.h"

class GameCursor {
public:
    ENUM_IN_CLASS(CursorType, int, NORMAL, LOAD, CLICK, PAN, ZOOM, ROTATE, GRAB, BIN, DRAG, GRAB_CENTERED)

    static GameCursor& instance();
    void SetCursor(CursorType newCursor, bool force = false);  // CLICK doesn't replace PAN
    CursorType getCurrentCursor() const { return currentCursor; }
    void ShowCursor();
    void HideCursor();

private:
    CursorType currentCursor = CursorType::GRAB;
};
