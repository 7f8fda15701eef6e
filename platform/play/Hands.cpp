#include "platform/play/Hands.h"

#include <algorithm>

#include "platform/core/Text.h"
#include "platform/input/Input.h"
#include "platform/input/Pointer.h"

namespace platform::Hands {
namespace {

int presses = 0;
bool isFinger = false, isDown = false;
vec2 place{0};

void PressOrLift(bool down) {
    isDown = down;
    if (isFinger)
        Input::FeedTouch(0, place, down ? Input::Touch::Phase::Began : Input::Touch::Phase::Ended);
    else
        Input::FeedMouseButton(Input::MouseButton::Left, down);
}

void FeedKeys(std::string_view keys, bool down) {
    std::vector<std::string_view> parts = Split(keys, '+');
    if (!down) std::ranges::reverse(parts);
    for (const std::string_view part : parts)
        if (part.starts_with("Pad."))
            Input::FeedPadButton(*FromName<PadButton>(part.substr(4)), down);
        else
            Input::FeedKey(*FromName<Key>(part), down);
}

}  // namespace

int CountPresses() {
    return presses;
}

void Hold(std::string_view keys) {
    ++presses;
    FeedKeys(keys, true);
}

void LetGo(std::string_view keys) {
    FeedKeys(keys, false);
}

Routine Press(std::string keys, float seconds) {
    Hold(keys);
    co_await RealSeconds(seconds);
    LetGo(keys);
    co_await NextFrame();
}

void UseFinger(bool finger) {
    isFinger = finger;
}

void MoveTo(vec2 spot) {
    place = spot;
    if (!isFinger)
        Input::FeedPointer(spot);
    else if (isDown)  // a lifted finger isn't on the screen
        Input::FeedTouch(0, spot, Input::Touch::Phase::Moved);
}

Routine PointAt(vec2 spot) {
    MoveTo(spot);
    co_await NextFrame();
}

void Grab() {
    ++presses;
    PressOrLift(true);
}
void Release() {
    PressOrLift(false);
}

Routine Click() {
    // Wait while the game would ignore the press as the second one of a double click.
    while (Pointer::IgnoresPress()) co_await NextFrame();
    Grab();
    co_await NextFrame();
    Release();
    co_await NextFrame();
}

Routine ClickAt(vec2 spot) {
    co_await PointAt(spot);
    co_await Click();
}

Routine DropAt(vec2 spot) {
    const vec2 from = Input::PointerPosition();
    for (int step = 1; step <= 8; ++step)  // in several steps, so that things on the way notice the pointer
        co_await PointAt(glm::mix(from, spot, step / 8.f));
    Release();
    co_await NextFrame();
}

Routine Scroll(float notches) {
    Input::FeedScroll({0, notches});
    co_await NextFrame();
}

}  // namespace platform::Hands
