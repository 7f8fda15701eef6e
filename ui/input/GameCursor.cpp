#include "ui/input/GameCursor.h"

#include "platform/core/Text.h"
#include "platform/input/Input.h"
#include "platform/render/Picture.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/input/UIBoxCursorPad.h"

using namespace platform;

// The mouse's pointer and the gamepad's cursor have pictures of the same names, in different folders.
static std::string PictureOf(GameCursor::CursorType cursor, std::string_view folder) {
    constexpr std::string_view names[] = {"normal", "loading", "interact", "pan",  "zoom",
                                          "rotate", "grab",    "bin",      "drag", "grab"};
    const std::size_t which = std::size_t(cursor);
    return Join(folder, which < std::size(names) ? names[which] : names[0]);
}

GameCursor& GameCursor::instance() {
    static GameCursor cursor;
    return cursor;
}

void GameCursor::SetCursor(CursorType newCursor, bool force) {
    if (newCursor == CursorType::CLICK && currentCursor == CursorType::PAN) return;
    if (newCursor == currentCursor && !force) return;
    currentCursor = newCursor;
    if (!InputEventManager::IsGamePadControlled)
        Input::SetCursor(PictureOf(newCursor, "GUI/Cursor/"));
    else if (UIBoxCursorPad::instance)
        UIBoxCursorPad::instance->SetCursor(Picture::Load(PictureOf(newCursor, "GUI/CursorSprite/")));
}

void GameCursor::ShowCursor() {
    if (!Input::IsCursorShown()) Input::ShowCursor(true);
}
void GameCursor::HideCursor() {
    if (Input::IsCursorShown()) Input::ShowCursor(false);
}
