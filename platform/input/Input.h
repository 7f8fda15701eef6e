// What the player's hands do: keys, mouse, fingers, gamepads. Ask once a frame:
//     if (Input::WasPressed(Key::Escape)) Close();
//     camera.Turn(Input::PointerMovement().x);
// Named buttons and axes that several devices share are in VirtualInput.h; presses on widgets and
// things reach them as pointer events (Pointer.h).
#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Event.h"
#include "platform/core/Math.h"
#include "platform/input/Key.h"
#include "platform/scene/PointerEvent.h"

namespace platform::Input {

using MouseButton = PointerEvent::Button;

// ---- Keys. "Pressed" and "released" are true for one frame, even if both happened in it.
bool IsHeld(Key key);
bool WasPressed(Key key);
bool WasReleased(Key key);
bool WasAnythingPressed();  // a key, except Alt and Super, or a mouse button
bool IsShiftHeld();
bool IsControlHeld();  // or the command key

// ---- Mouse. A finger moves it too while it is the only one.
vec2 PointerPosition();  // pixels from the upper left corner of the window
vec2 PointerMovement();  // this frame
vec2 Scroll();           // notches of the wheel this frame; y > 0 is away from the player
bool IsHeld(MouseButton button);
bool WasPressed(MouseButton button);
bool WasReleased(MouseButton button);

// ---- Fingers on a touch screen.
struct Touch {
    enum class Phase { Began, Moved, Resting, Ended };
    int finger = 0;
    vec2 position{0}, movement{0};
    Phase phase = Phase::Began;
};
const std::vector<Touch>& Touches();

// ---- Gamepads, plugged in and out at any time.
std::vector<std::string> JoystickNames();
bool IsHeld(PadButton button);  // on any of them
bool WasPressed(PadButton button);
bool WasReleased(PadButton button);
float Value(PadAxis axis);  // -1 to 1, triggers 0 to 1; up and right are positive; 0 near the middle
extern Event<const std::string&> joystickFound;
extern Event<const std::string&> joystickLost;

// ---- Writing. A text field that gets the focus calls StartTyping; then Typed() holds, in their
// order, the texts and keys of this frame (with the repeats of a held key).
struct Keystroke {
    Key key = Key::None;  // None for a text
    std::string text;
    bool shift = false, control = false, alt = false;
};
void StartTyping(Rect field);  // the on-screen keyboard and the input method stay beside it
void StopTyping();
bool IsTyping();
const std::vector<Keystroke>& Typed();
const std::string& Composition();  // what an input method is still putting together

// ---- The system's pointer.
void SetCursor(std::string_view picture,
               vec2 hotSpot = {0, 0});  // the path of a picture; empty is the system's own
void ShowCursor(bool shown);
bool IsCursorShown();

// ---- The one entrance: real devices and the scripted player both come in here.
void FeedKey(Key key, bool down, bool repeated = false);
void FeedText(std::string_view text);
void FeedComposition(std::string_view text);
void FeedPointer(vec2 position);
void FeedMouseButton(MouseButton button, bool down);
void FeedScroll(vec2 notches);
void FeedTouch(int finger, vec2 position, Touch::Phase phase);
void FeedPadButton(PadButton button, bool down);
void FeedPadAxis(PadAxis axis, float value);
void ReleaseAll();  // the window lost the keyboard: nothing stays held

// Called by the main loop: what was fed since the last call becomes the state of this frame.
void BeginFrame();

}  // namespace platform::Input
