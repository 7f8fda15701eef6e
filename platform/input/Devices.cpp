#include "platform/input/Devices.h"

#include <SDL.h>

#include "platform/core/Letters.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/input/Stroke.h"
#include "platform/render/Picture.h"
#include "platform/render/Screen.h"
#include "platform/scene/World.h"
#include "platform/system/EndsFromOutside.h"
#include "platform/system/System.h"

namespace platform {
namespace {

struct Pad {
    SDL_GameController* controller = nullptr;
    SDL_JoystickID id = -1;
    std::string name;
};
std::vector<Pad> pads;
bool isTyping = false, isCursorShown = true, hasFocus = true;
std::int64_t lostFocusIn = -2;               // the frame
std::string unfinished;                      // the word that was being composed when the typing ended
std::map<std::string, SDL_Cursor*> cursors;  // by the path of their picture

Key KeyOfSign(SDL_Keycode code) {
    if (code >= SDLK_a && code <= SDLK_z) return Key(int(Key::A) + code - SDLK_a);
    if (code >= SDLK_0 && code <= SDLK_9) return Key(int(Key::Digit0) + code - SDLK_0);
    if (code >= SDLK_F1 && code <= SDLK_F12) return Key(int(Key::F1) + code - SDLK_F1);
    if (code >= SDLK_KP_1 && code <= SDLK_KP_9) return Key(int(Key::Keypad1) + code - SDLK_KP_1);
    static constexpr std::pair<SDL_Keycode, Key> others[] = {{SDLK_ESCAPE, Key::Escape},
                                                             {SDLK_RETURN, Key::Return},
                                                             {SDLK_SPACE, Key::Space},
                                                             {SDLK_TAB, Key::Tab},
                                                             {SDLK_BACKSPACE, Key::Backspace},
                                                             {SDLK_DELETE, Key::Delete},
                                                             {SDLK_INSERT, Key::Insert},
                                                             {SDLK_HOME, Key::Home},
                                                             {SDLK_END, Key::End},
                                                             {SDLK_PAGEUP, Key::PageUp},
                                                             {SDLK_PAGEDOWN, Key::PageDown},
                                                             {SDLK_LEFT, Key::Left},
                                                             {SDLK_RIGHT, Key::Right},
                                                             {SDLK_UP, Key::Up},
                                                             {SDLK_DOWN, Key::Down},
                                                             {SDLK_LSHIFT, Key::LeftShift},
                                                             {SDLK_RSHIFT, Key::RightShift},
                                                             {SDLK_LCTRL, Key::LeftControl},
                                                             {SDLK_RCTRL, Key::RightControl},
                                                             {SDLK_LALT, Key::LeftAlt},
                                                             {SDLK_RALT, Key::RightAlt},
                                                             {SDLK_LGUI, Key::LeftCommand},
                                                             {SDLK_RGUI, Key::RightCommand},
                                                             {SDLK_KP_0, Key::Keypad0},
                                                             {SDLK_KP_PLUS, Key::KeypadPlus},
                                                             {SDLK_KP_MINUS, Key::KeypadMinus},
                                                             {SDLK_KP_MULTIPLY, Key::KeypadTimes},
                                                             {SDLK_KP_DIVIDE, Key::KeypadDivide},
                                                             {SDLK_KP_PERIOD, Key::KeypadPoint},
                                                             {SDLK_KP_ENTER, Key::KeypadEnter},
                                                             {SDLK_COMMA, Key::Comma},
                                                             {SDLK_PERIOD, Key::Point},
                                                             {SDLK_SEMICOLON, Key::Semicolon},
                                                             {SDLK_QUOTE, Key::Quote},
                                                             {SDLK_SLASH, Key::Slash},
                                                             {SDLK_BACKSLASH, Key::Backslash},
                                                             {SDLK_MINUS, Key::Minus},
                                                             {SDLK_EQUALS, Key::Equals},
                                                             {SDLK_LEFTBRACKET, Key::LeftBracket},
                                                             {SDLK_RIGHTBRACKET, Key::RightBracket},
                                                             {SDLK_BACKQUOTE, Key::Backquote},
                                                             {SDLK_PRINTSCREEN, Key::PrintScreen},
                                                             {SDLK_PAUSE, Key::Pause},
                                                             {SDLK_CAPSLOCK, Key::CapsLock},
                                                             {SDLK_APPLICATION, Key::Menu}};
    for (const auto& [from, key] : others)
        if (from == code) return key;
    return Key::Other;
}

// Gives the letter, digit or sign that an English keyboard has at this place, whatever
// the player's layout is.
SDL_Keycode EnglishSign(SDL_Scancode place) {
    constexpr std::string_view signs = "abcdefghijklmnopqrstuvwxyz1234567890";
    constexpr std::string_view others = "-=[]\\\\;'`,./";  // the two keys with "\\" have a place each
    if (place >= SDL_SCANCODE_A && place <= SDL_SCANCODE_0) return signs[std::size_t(place - SDL_SCANCODE_A)];
    if (place >= SDL_SCANCODE_MINUS && place <= SDL_SCANCODE_SLASH)
        return others[std::size_t(place - SDL_SCANCODE_MINUS)];
    return SDLK_UNKNOWN;
}

// Letters that lie together under the left hand.
constexpr std::string_view foundByPlace = "QWEASDZX";
bool IsFoundByPlace(Key key) {
    return key >= Key::A && key <= Key::Z &&
           foundByPlace.find(char('A' + int(key) - int(Key::A))) != foundByPlace.npos;
}

PadButton FindPadButton(int button) {
    static constexpr std::pair<int, PadButton> all[] = {
        {SDL_CONTROLLER_BUTTON_A, PadButton::A},
        {SDL_CONTROLLER_BUTTON_B, PadButton::B},
        {SDL_CONTROLLER_BUTTON_X, PadButton::X},
        {SDL_CONTROLLER_BUTTON_Y, PadButton::Y},
        {SDL_CONTROLLER_BUTTON_BACK, PadButton::Back},
        {SDL_CONTROLLER_BUTTON_GUIDE, PadButton::Guide},
        {SDL_CONTROLLER_BUTTON_START, PadButton::Start},
        {SDL_CONTROLLER_BUTTON_LEFTSTICK, PadButton::LeftStick},
        {SDL_CONTROLLER_BUTTON_RIGHTSTICK, PadButton::RightStick},
        {SDL_CONTROLLER_BUTTON_LEFTSHOULDER, PadButton::LeftShoulder},
        {SDL_CONTROLLER_BUTTON_RIGHTSHOULDER, PadButton::RightShoulder},
        {SDL_CONTROLLER_BUTTON_DPAD_UP, PadButton::Up},
        {SDL_CONTROLLER_BUTTON_DPAD_DOWN, PadButton::Down},
        {SDL_CONTROLLER_BUTTON_DPAD_LEFT, PadButton::Left},
        {SDL_CONTROLLER_BUTTON_DPAD_RIGHT, PadButton::Right}};
    for (const auto& [from, to] : all)
        if (from == button) return to;
    return PadButton::None;
}

std::optional<Input::MouseButton> FindMouseButton(int button) {
    switch (button) {
        case SDL_BUTTON_LEFT:
            return Input::MouseButton::Left;
        case SDL_BUTTON_RIGHT:
            return Input::MouseButton::Right;
        case SDL_BUTTON_MIDDLE:
            return Input::MouseButton::Middle;
        default:
            return {};
    }
}

// Turns a position in SDL's units into pixels. On some displays, one unit is several pixels.
vec2 ToPixels(float x, float y) {
    int width = 0, height = 0;
    if (SDL_Window* window = Screen::Window()) SDL_GetWindowSize(window, &width, &height);
    return width && height ? vec2(x, y) * vec2(Screen::Size()) / vec2(width, height) : vec2(x, y);
}

void AddPad(int device) {
    Pad pad;
    pad.controller = SDL_GameControllerOpen(device);
    if (!pad.controller) return LogWarning("A gamepad can't be used: ", SDL_GetError());
    pad.id = SDL_JoystickInstanceID(SDL_GameControllerGetJoystick(pad.controller));
    if (std::ranges::find(pads, pad.id, &Pad::id) != pads.end())
        return SDL_GameControllerClose(pad.controller);
    const char* name = SDL_GameControllerName(pad.controller);
    pad.name = name ? name : "Gamepad";
    pads.push_back(pad);
    Input::joystickFound.Raise(pad.name);
}

void RemovePad(SDL_JoystickID id) {
    const auto at = std::ranges::find(pads, id, &Pad::id);
    if (at == pads.end()) return;
    const Pad pad = std::move(*at);
    pads.erase(at);
    SDL_GameControllerClose(pad.controller);
    for (const EnumMember& button : AllOf<PadButton>()) Input::FeedPadButton(PadButton(button.value), false);
    for (const EnumMember& axis : AllOf<PadAxis>()) Input::FeedPadAxis(PadAxis(axis.value), 0);
    Input::joystickLost.Raise(pad.name);
}

void HandleWindow(const SDL_WindowEvent& event) {
    switch (event.event) {
        case SDL_WINDOWEVENT_FOCUS_GAINED:
            Devices::ChangeFocus(true);
            break;
        case SDL_WINDOWEVENT_FOCUS_LOST:
            Devices::ChangeFocus(false);
            break;
        case SDL_WINDOWEVENT_MINIMIZED:
            World::Get().TellPause(true);
            break;
        case SDL_WINDOWEVENT_RESTORED:
            World::Get().TellPause(false);
            break;
    }
}

void LeaveGame() {
    System::Close();
    if (System::IsQuitting() || !Screen::Window()) return;
    // The game stays open and may ask the player something, so bring the window to the front.
    // Restore the window only if it is minimised, because SDL would shrink a maximised one.
    if (SDL_GetWindowFlags(Screen::Window()) & SDL_WINDOW_MINIMIZED) SDL_RestoreWindow(Screen::Window());
    SDL_RaiseWindow(Screen::Window());
}

// A key is released as what it was when it went down, though Control has changed in between.
void FeedKey(const SDL_KeyboardEvent& event) {
    static std::map<SDL_Scancode, Key> held;
    const auto [place, sign, modifiers, unused] = event.keysym;
    if (event.type == SDL_KEYDOWN && !event.repeat)
        held[place] = Devices::FindKey(sign, place, modifiers & (KMOD_CTRL | KMOD_GUI));
    if (event.type == SDL_KEYDOWN) unfinished.clear();
    Input::FeedKey(held[place], event.type == SDL_KEYDOWN, event.repeat != 0);
}

void FeedComposition(const char* text) {
    if (*text) unfinished.clear();
    Input::FeedComposition(text);
}

// When the typing ends, an input method still sends its unfinished word. The field has kept that word, so
// don't write it into the next field.
void FeedText(std::string_view text) {
    Input::FeedComposition({});
    if (unfinished.starts_with(text)) return void(unfinished.erase(0, text.size()));
    unfinished.clear();
    Input::FeedText(text);
}

void Handle(const SDL_Event& event) {
    switch (event.type) {
        case SDL_QUIT:
            LeaveGame();
            break;
        case SDL_WINDOWEVENT:
            HandleWindow(event.window);
            break;
        case SDL_KEYDOWN:
        case SDL_KEYUP:
            FeedKey(event.key);
            break;
        case SDL_TEXTINPUT:
            FeedText(event.text.text);
            break;
        case SDL_TEXTEDITING:
            FeedComposition(event.edit.text);
            break;
        case SDL_TEXTEDITING_EXT:  // a text that is too long for SDL_TEXTEDITING
            FeedComposition(event.editExt.text);
            SDL_free(event.editExt.text);
            break;
        case SDL_MOUSEMOTION:
            Input::FeedPointer(ToPixels(event.motion.x, event.motion.y));
            break;
        case SDL_MOUSEBUTTONDOWN:
        case SDL_MOUSEBUTTONUP:
            Input::FeedPointer(ToPixels(event.button.x, event.button.y));
            if (const auto button = FindMouseButton(event.button.button))
                Input::FeedMouseButton(*button, event.type == SDL_MOUSEBUTTONDOWN);
            break;
        case SDL_MOUSEWHEEL: {
            const float turned = event.wheel.direction == SDL_MOUSEWHEEL_FLIPPED ? -1 : 1;
            Input::FeedScroll(vec2(event.wheel.preciseX, event.wheel.preciseY) * turned);
            break;
        }
        case SDL_FINGERDOWN:
        case SDL_FINGERMOTION:
        case SDL_FINGERUP: {
            const auto phase = event.type == SDL_FINGERDOWN ? Input::Touch::Phase::Began
                               : event.type == SDL_FINGERUP ? Input::Touch::Phase::Ended
                                                            : Input::Touch::Phase::Moved;
            Input::FeedTouch(int(event.tfinger.fingerId),
                             vec2(event.tfinger.x, event.tfinger.y) * vec2(Screen::Size()), phase);
            break;
        }
        case SDL_CONTROLLERDEVICEADDED:
            AddPad(event.cdevice.which);
            break;
        case SDL_CONTROLLERDEVICEREMOVED:
            RemovePad(event.cdevice.which);
            break;
        case SDL_CONTROLLERBUTTONDOWN:
        case SDL_CONTROLLERBUTTONUP:
            Input::FeedPadButton(FindPadButton(event.cbutton.button), event.type == SDL_CONTROLLERBUTTONDOWN);
            break;
        case SDL_CONTROLLERAXISMOTION: {
            const bool isUpright = event.caxis.axis == SDL_CONTROLLER_AXIS_LEFTY ||
                                   event.caxis.axis == SDL_CONTROLLER_AXIS_RIGHTY;
            if (event.caxis.axis < SDL_CONTROLLER_AXIS_MAX)  // SDL's axes have the same order as PadAxis
                Input::FeedPadAxis(PadAxis(event.caxis.axis),
                                   event.caxis.value / 32767.f * (isUpright ? -1 : 1));
            break;
        }
    }
}

}  // namespace

Key Devices::FindKey(int sign, int place, bool withControl) {
    const Key printed = KeyOfSign(sign), english = KeyOfSign(EnglishSign(SDL_Scancode(place)));
    const bool isByPlace = !withControl && (IsFoundByPlace(printed) || IsFoundByPlace(english));
    return printed == Key::Other || (isByPlace && english != Key::Other) ? english : printed;
}

std::string Devices::PrintedOn(std::string_view key) {
    const auto signAt = [](int place) { return SDL_GetKeyFromScancode(SDL_Scancode(place)); };
    // Keyboards of other alphabets, as the Russian one, have the English letters printed, too.
    const bool isLatin = KeyOfSign(signAt(SDL_SCANCODE_A)) != Key::Other;
    for (int place = SDL_SCANCODE_A; isLatin && place <= SDL_SCANCODE_Z; ++place)
        if (NameOf(FindKey(signAt(place), place)) == key)
            return Letters::Upper(SDL_GetKeyName(signAt(place)));
    return std::string(key);
}

bool Devices::HasFocus() {
    return hasFocus && Time::Frame() > lostFocusIn + 1;
}

void Devices::ChangeFocus(bool gained) {
    hasFocus = gained;
    if (!gained) {
        lostFocusIn = Time::Frame();
        Input::ReleaseAll();
    }
    World::Get().TellFocus(gained);
}

void Devices::Open() {
    SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");  // Input turns the first finger into a mouse by itself
    SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0");
    SDL_SetHint(SDL_HINT_IME_SHOW_UI, "1");
    SDL_SetHint(SDL_HINT_IME_SUPPORT_EXTENDED_TEXT, "1");
    if (SDL_InitSubSystem(SDL_INIT_GAMECONTROLLER | SDL_INIT_EVENTS) != 0)
        LogWarning("Gamepads can't be used: ", SDL_GetError());
    SDL_StopTextInput();
}

void Devices::Close() {
    for (const Pad& pad : pads) SDL_GameControllerClose(pad.controller);
    pads.clear();
    for (const auto& [path, cursor] : cursors) SDL_FreeCursor(cursor);
    cursors.clear();
    SDL_QuitSubSystem(SDL_INIT_GAMECONTROLLER | SDL_INIT_EVENTS);
}

void Devices::Poll(bool isRealTime) {
    // Pass on the time since the last look, from which `Input` estimates how long ago each press happened.
    static Uint64 lastLook = SDL_GetPerformanceCounter();
    const Uint64 now = SDL_GetPerformanceCounter();
    const float seconds = float(now - std::exchange(lastLook, now)) / float(SDL_GetPerformanceFrequency());
    Input::FeedInterval(isRealTime ? seconds : 0, [] {
        SDL_Event event;
        SDL_PumpEvents();
        // A key that ends a composed word, such as Return, comes before that word. So take the texts first.
        const bool isComposing = !Input::Composition().empty();
        while (isComposing &&
               SDL_PeepEvents(&event, 1, SDL_GETEVENT, SDL_TEXTEDITING, SDL_TEXTEDITING_EXT) > 0)
            Handle(event);
        while (SDL_PollEvent(&event)) Handle(event);
        if (EndsFromOutside::TakeHangUp()) LeaveGame();
    });
}

// ---------------------------------------------------------------- Functions of Input that need SDL

std::vector<std::string> Input::JoystickNames() {
    std::vector<std::string> names;
    for (const Pad& pad : pads) names.push_back(pad.name);
    return names;
}

void Input::StartTyping(Rect field) {
    isTyping = true;
    if (!Screen::Window()) return;
    const SDL_Rect rect{int(field.x), int(field.y), int(field.width), int(field.height)};
    SDL_SetTextInputRect(&rect);
    SDL_StartTextInput();  // also opens the on-screen keyboard if the system has one
}

void Input::StopTyping() {
    isTyping = false;
    unfinished = Composition();
    Input::FeedComposition({});
    if (Screen::Window()) SDL_StopTextInput();
}

bool Input::IsTyping() {
    return isTyping;
}

void Input::SetCursor(std::string_view path, vec2 hotSpot) {
    if (!Screen::Window()) return;
    const auto [at, isNew] = cursors.try_emplace(std::string(path), nullptr);
    if (isNew && !path.empty()) {
        const std::shared_ptr<Picture> picture = Picture::Load(path);
        const ivec2 size = picture->GetSize();
        if (SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormatFrom(
                picture->Pixels().data(), size.x, size.y, 32, size.x * 4, SDL_PIXELFORMAT_RGBA32)) {
            at->second = SDL_CreateColorCursor(surface, int(hotSpot.x), int(hotSpot.y));
            SDL_FreeSurface(surface);
        }
        if (!at->second) LogWarning("The picture ", path, " can't be the pointer: ", SDL_GetError());
    }
    SDL_SetCursor(at->second ? at->second : SDL_GetDefaultCursor());
}

void Input::ShowCursor(bool shown) {
    isCursorShown = shown;
    if (Screen::Window()) SDL_ShowCursor(shown ? SDL_ENABLE : SDL_DISABLE);
}

bool Input::IsCursorShown() {
    return isCursorShown;
}

}  // namespace platform
