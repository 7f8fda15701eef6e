#include "platform/input/Input.h"

#include "platform/core/EnumTable.h"
#include "platform/input/PointerAction.h"
#include "platform/input/Stroke.h"

namespace platform::Input {
namespace {

// A key or button. A press is noticed even if it begins and ends within one frame.
struct Switch {
    bool held = false, pressed = false, released = false;   // in this frame
    bool isDown = false, wentDown = false, wentUp = false;  // since this frame began

    bool Feed(bool down) {  // true if the state has changed
        if (down == isDown) return false;
        isDown = down;
        return (down ? wentDown : wentUp) = true;
    }
    void BeginFrame() {
        held = isDown || wentDown;
        pressed = std::exchange(wentDown, false);
        released = std::exchange(wentUp, false);
    }
};

struct State {
    std::array<Switch, EnumCount<Key>()> keys;
    std::array<Switch, 3> mouse;
    std::array<Switch, EnumCount<PadButton>()> pad;
    std::array<float, EnumCount<PadAxis>()> axes{};
    vec2 pointer{-1, -1}, fedPointer{-1, -1}, movement{0}, scroll{0}, fedScroll{0};
    std::vector<Touch> touches, fedTouches;
    std::vector<Keystroke> typed, fedKeystrokes;
    std::string composition;
    std::vector<PointerAction> actions, fedActions;
    std::vector<Stroke> strokes, fedStrokes;
    float fedAgo = 0;
    int pointingFinger = -1;

    Switch& At(Key key) { return keys[std::size_t(key)]; }
};

State state;

void AddAction(PointerAction action) {
    action.position = state.fedPointer;
    state.fedActions.push_back(action);
}

void AddStroke(Stroke::Source source, bool down) {
    state.fedStrokes.push_back({source, down, state.fedAgo});
}

// Alt and Super are no answer to "press any key", because the player holds them to turn to another window.
bool IsForDesktop(Key key) {
    return key == Key::LeftAlt || key == Key::RightAlt || key == Key::LeftCommand || key == Key::RightCommand;
}

}  // namespace

Event<const std::string&> joystickFound, joystickLost;

bool IsHeld(Key key) {
    return state.At(key).held;
}
bool WasPressed(Key key) {
    return state.At(key).pressed;
}
bool WasReleased(Key key) {
    return state.At(key).released;
}
bool IsShiftHeld() {
    return IsHeld(Key::LeftShift) || IsHeld(Key::RightShift);
}
bool IsControlHeld() {
    return IsHeld(Key::LeftControl) || IsHeld(Key::RightControl) || IsHeld(Key::LeftCommand) ||
           IsHeld(Key::RightCommand);
}

bool WasAnythingPressed() {
    const auto isAnswer = [](const EnumMember& key) {
        return WasPressed(Key(key.value)) && !IsForDesktop(Key(key.value));
    };
    return std::ranges::any_of(AllOf<Key>(), isAnswer) || std::ranges::any_of(state.mouse, &Switch::pressed);
}

vec2 PointerPosition() {
    return state.pointer;
}
vec2 PointerMovement() {
    return state.movement;
}
vec2 Scroll() {
    return state.scroll;
}
bool IsHeld(MouseButton button) {
    return state.mouse[std::size_t(button)].held;
}
bool WasPressed(MouseButton button) {
    return state.mouse[std::size_t(button)].pressed;
}
bool WasReleased(MouseButton button) {
    return state.mouse[std::size_t(button)].released;
}

const std::vector<Touch>& Touches() {
    return state.touches;
}

bool IsHeld(PadButton button) {
    return state.pad[std::size_t(button)].held;
}
bool WasPressed(PadButton button) {
    return state.pad[std::size_t(button)].pressed;
}
bool WasReleased(PadButton button) {
    return state.pad[std::size_t(button)].released;
}
float Value(PadAxis axis) {
    return state.axes[std::size_t(axis)];
}

const std::vector<Keystroke>& Typed() {
    return state.typed;
}
const std::string& Composition() {
    return state.composition;
}

// ---------------------------------------------------------------- Input from devices and scripts

void FeedKey(Key key, bool down, bool repeated) {
    if (key == Key::None) return;
    if (!repeated && state.At(key).Feed(down) && !IsForDesktop(key)) AddStroke(key, down);
    if (!down) return;
    const auto isDown = [](Key one) { return state.At(one).isDown; };
    state.fedKeystrokes.push_back({key,
                                   {},
                                   isDown(Key::LeftShift) || isDown(Key::RightShift),
                                   isDown(Key::LeftControl) || isDown(Key::RightControl) ||
                                       isDown(Key::LeftCommand) || isDown(Key::RightCommand),
                                   isDown(Key::LeftAlt) || isDown(Key::RightAlt)});
}

void FeedText(std::string_view text) {
    if (!text.empty() && IsValidUtf8(text)) state.fedKeystrokes.push_back({Key::None, std::string(text)});
}

void FeedComposition(std::string_view text) {
    state.composition = text;
}

void FeedPointer(vec2 position) {
    state.fedPointer = position;
    AddAction({PointerAction::Kind::Move});
}

void FeedMouseButton(MouseButton button, bool down) {
    if (down == state.mouse[std::size_t(button)].isDown) return;
    state.mouse[std::size_t(button)].Feed(down);
    AddStroke(button, down);
    AddAction({down ? PointerAction::Kind::Down : PointerAction::Kind::Up, button, state.pointingFinger});
}

void FeedScroll(vec2 notches) {
    state.fedScroll += notches;
    if (notches.y != 0) AddStroke(notches.y > 0 ? Stroke::Wheel::Up : Stroke::Wheel::Down, true);
    AddAction({PointerAction::Kind::Scroll, MouseButton::Left, -1, notches});
}

void FeedTouch(int finger, vec2 position, Touch::Phase phase) {
    // A lifted finger stays in the list until the next frame, and another one may come down before that.
    const auto isDown = [](const Touch& touch) { return touch.phase != Touch::Phase::Ended; };
    auto at = std::ranges::find_if(
        state.fedTouches, [&](const Touch& touch) { return touch.finger == finger && isDown(touch); });
    if (at == state.fedTouches.end()) {
        if (phase != Touch::Phase::Began) return;
        state.fedTouches.push_back({finger, position, {0, 0}, phase});
        if (std::ranges::count_if(state.fedTouches, isDown) == 1) {
            state.pointingFinger = finger;
            FeedPointer(position);
            FeedMouseButton(MouseButton::Left, true);
        } else if (state.pointingFinger >= 0) {
            // Cancel the first finger's press, because two fingers turn the camera and zoom.
            AddAction({PointerAction::Kind::Cancel, MouseButton::Left, state.pointingFinger});
            FeedMouseButton(MouseButton::Left, false);
            state.pointingFinger = -1;
        }
        return;
    }
    at->movement += position - at->position;
    at->position = position;
    if (at->phase != Touch::Phase::Began || phase == Touch::Phase::Ended) at->phase = phase;
    if (finger != state.pointingFinger) return;
    FeedPointer(position);
    if (phase == Touch::Phase::Ended) {
        FeedMouseButton(MouseButton::Left, false);
        state.pointingFinger = -1;
    }
}

void FeedPadButton(PadButton button, bool down) {
    if (state.pad[std::size_t(button)].Feed(down)) AddStroke(button, down);
}

void FeedPadAxis(PadAxis axis, float value) {
    // Smaller values count as 0, because sticks don't return exactly to the middle.
    constexpr float rest = .18f;
    const float size = std::min(std::abs(value), 1.f);
    state.axes[std::size_t(axis)] = size <= rest ? 0 : std::copysign((size - rest) / (1 - rest), value);
}

void ReleaseAll() {
    for (Switch& key : state.keys) key.Feed(false);
    for (Switch& button : state.pad) button.Feed(false);
    for (int button = 0; button < 3; ++button) {
        if (!state.mouse[button].isDown) continue;
        AddAction({PointerAction::Kind::Cancel, MouseButton(button), state.pointingFinger});
        FeedMouseButton(MouseButton(button), false);
    }
    for (Touch& touch : state.fedTouches) touch.phase = Touch::Phase::Ended;
    state.pointingFinger = -1;
    state.axes = {};
    state.composition.clear();
}

void BeginFrame() {
    for (Switch& key : state.keys) key.BeginFrame();
    for (Switch& button : state.mouse) button.BeginFrame();
    for (Switch& button : state.pad) button.BeginFrame();

    state.movement = state.pointer == vec2(-1) ? vec2(0) : state.fedPointer - state.pointer;
    state.pointer = state.fedPointer;
    state.scroll = std::exchange(state.fedScroll, vec2(0));

    state.touches = state.fedTouches;
    std::erase_if(state.fedTouches, [](const Touch& touch) { return touch.phase == Touch::Phase::Ended; });
    for (Touch& touch : state.fedTouches) {
        touch.phase = Touch::Phase::Resting;
        touch.movement = vec2(0);
    }
    state.typed = std::exchange(state.fedKeystrokes, {});
    state.actions = std::exchange(state.fedActions, {});
    state.strokes = std::exchange(state.fedStrokes, {});
}

const std::vector<Stroke>& Strokes() {
    return state.strokes;
}

void FeedInterval(float seconds, void (*feed)()) {
    for (Stroke& stroke : state.fedStrokes) stroke.secondsAgo += seconds;
    state.fedAgo = seconds / 2;
    feed();
    state.fedAgo = 0;
}

const std::vector<PointerAction>& PointerActions() {
    return state.actions;
}

}  // namespace platform::Input
