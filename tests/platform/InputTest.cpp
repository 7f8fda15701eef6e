#include <SDL.h>
#include <doctest/doctest.h>

#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/input/Devices.h"
#include "platform/input/Input.h"
#include "platform/input/InputMap.h"
#include "platform/input/Pointer.h"
#include "platform/input/Stroke.h"
#include "platform/input/VirtualInput.h"
#include "platform/scene/World.h"

using namespace platform;

TEST_SUITE_BEGIN("input");

namespace {

void Frame() {
    Time::Advance(.02f);
    Input::BeginFrame();
    Pointer::Update();
}

// Notes each event as a character in `heard`, and marks an event as used if its character is in `uses`.
class Listener : public Component {
public:
    std::string heard, uses;

    void OnPointerEnter(PointerEvent&) override { heard += "+"; }
    void OnPointerExit(PointerEvent&) override { heard += "-"; }
    void OnPointerDown(PointerEvent& event) override { Hear('d', event); }
    void OnPointerUp(PointerEvent& event) override { Hear('u', event); }
    void OnPointerClick(PointerEvent& event) override { Hear('c', event); }
    void OnBeginDrag(PointerEvent& event) override { Hear('B', event); }
    void OnDrag(PointerEvent& event) override { Hear('D', event); }
    void OnEndDrag(PointerEvent& event) override { Hear('E', event); }
    void OnDrop(PointerEvent& event) override { Hear('P', event); }

private:
    void Hear(char what, PointerEvent& event) {
        heard += what;
        event.used = uses.find(what) != std::string::npos;
    }
};

// A tray from x = 0 to 200 with a cup on its left half, and a shelf to the right of the tray.
struct Kitchen {
    Listener& tray = World::Get().GetScene().AddChild("tray").AddComponent<Listener>();
    Listener& cup = tray.GetObject().AddChild("cup").AddComponent<Listener>();
    Listener& shelf = World::Get().GetScene().AddChild("shelf").AddComponent<Listener>();

    Kitchen() {
        current = this;
        static const bool added =
            (Pointer::AddFinder(0,
                                [](vec2 at, std::vector<Pointer::Hit>& hits) {
                                    if (!current || at.x < 0) return;
                                    hits.push_back({at.x < 100   ? current->cup.GetObject()
                                                    : at.x < 200 ? current->tray.GetObject()
                                                                 : current->shelf.GetObject()});
                                }),
             true);
        (void)added;
        Pointer::Reset();
    }
    ~Kitchen() {
        current = nullptr;
        Pointer::Reset();
        World::Get().Clear();
    }
    static inline Kitchen* current = nullptr;
};

void Press(bool down) {
    Input::FeedMouseButton(Input::MouseButton::Left, down);
}

}  // namespace

TEST_CASE("a key pressed and released between two frames is still seen") {
    Input::FeedKey(Key::M, true);
    Input::FeedKey(Key::M, false);
    Frame();
    CHECK(Input::WasPressed(Key::M));
    CHECK(Input::WasReleased(Key::M));
    CHECK(Input::IsHeld(Key::M));  // counts as held for one frame, because some code asks only this
    Frame();
    CHECK_FALSE(Input::WasPressed(Key::M));
    CHECK_FALSE(Input::IsHeld(Key::M));
}

TEST_CASE("nothing stays held when the window loses the keyboard") {
    Input::FeedKey(Key::W, true);
    Input::FeedPadAxis(PadAxis::LeftX, 1);
    Frame();
    CHECK(VirtualAxis("Vertical").Value() == 1);
    CHECK(VirtualAxis("Horizontal").Value() == 1);
    Input::ReleaseAll();
    Frame();
    CHECK(Input::WasReleased(Key::W));
    CHECK(VirtualAxis("Vertical").Value() == 0);
    CHECK(VirtualAxis("Horizontal").Value() == 0);
}

TEST_CASE("Alt and Super, which lead to another window, don't answer \"press any key\"") {
    for (const auto& [key, isAnswer] : {std::pair(Key::LeftAlt, false), std::pair(Key::RightAlt, false),
                                        std::pair(Key::LeftCommand, false), std::pair(Key::Tab, true)}) {
        Input::FeedKey(key, true);
        Frame();
        CHECK(Input::WasPressed(key));
        CHECK(Input::WasAnythingPressed() == isAnswer);
        CHECK(Input::Strokes().empty() != isAnswer);
        Input::FeedKey(key, false);
        Frame();
    }
}

TEST_CASE("typed texts and keys keep their order, repeats included") {
    Input::FeedText("wa");
    Input::FeedKey(Key::Backspace, true);
    Input::FeedKey(Key::Backspace, true, true);
    Input::FeedText("\xff");  // not UTF-8: ignored
    Input::FeedText("ö");
    Input::FeedKey(Key::Backspace, false);
    Frame();
    std::string typed;
    for (const Input::Keystroke& stroke : Input::Typed()) typed += stroke.text.empty() ? "<" : stroke.text;
    CHECK(typed == "wa<<ö");
}

TEST_CASE("a key is what is printed on it, or what stands there on an English keyboard") {
    constexpr int cyrillicTse = 0x446, ampersand = '&';
    CHECK(Devices::FindKey(cyrillicTse, SDL_SCANCODE_W) == Key::W);
    // On a French keyboard, this key types "&", and a digit only with Shift.
    CHECK(Devices::FindKey(ampersand, SDL_SCANCODE_1) == Key::Digit1);
    CHECK(Devices::FindKey(';', SDL_SCANCODE_M) == Key::Semicolon);
    CHECK(Devices::FindKey('m', SDL_SCANCODE_SEMICOLON) == Key::M);
    CHECK(Devices::FindKey(0x5D1, SDL_SCANCODE_SLASH) == Key::Slash);
    CHECK(Devices::FindKey(SDLK_UP, SDL_SCANCODE_UP) == Key::Up);
    CHECK(Devices::FindKey('<', SDL_SCANCODE_NONUSBACKSLASH) == Key::Other);
}

TEST_CASE("W A S D lie together on a French keyboard, and Control A chooses all where A is printed") {
    CHECK(Devices::FindKey('z', SDL_SCANCODE_W) == Key::W);
    CHECK(Devices::FindKey('q', SDL_SCANCODE_A) == Key::A);
    CHECK(Devices::FindKey('a', SDL_SCANCODE_Q) == Key::Q);
    CHECK(Devices::FindKey('a', SDL_SCANCODE_Q, true) == Key::A);
    // German keyboards swap Y and Z. On a Colemak one, J lies where the English Y is.
    CHECK(Devices::FindKey('z', SDL_SCANCODE_Y) == Key::Y);
    CHECK(Devices::FindKey('j', SDL_SCANCODE_Y) == Key::J);
}

TEST_CASE("a click goes to what was pressed and released, then up until it is used") {
    Kitchen kitchen;
    Input::FeedPointer({50, 10});
    Press(true);
    Press(false);
    Frame();
    CHECK(kitchen.cup.heard == "+duc");
    CHECK(kitchen.tray.heard == "+duc");

    kitchen.cup.uses = "c";
    Press(true);
    Frame();
    Press(false);
    Frame();
    CHECK(kitchen.cup.heard == "+ducduc");
    CHECK(kitchen.tray.heard == "+ducdu");

    Press(true);  // pressed on the cup and released on the tray below it: this clicks the tray
    Input::FeedPointer({150, 10});
    Press(false);
    Frame();
    CHECK(kitchen.tray.heard.ends_with("uc"));
    CHECK(kitchen.cup.heard.ends_with("u"));
}

TEST_CASE("the second click of a double click doesn't hit what lies below a screen that has closed") {
    Kitchen kitchen;
    const auto click = [](vec2 at) {
        Input::FeedPointer(at);
        Press(true);
        Frame();
        Press(false);
        Frame();
    };
    click({50, 10});
    Pointer::EndClicks();
    CHECK(Pointer::IgnoresPress());
    click({52, 10});
    CHECK(kitchen.cup.heard == "+duc");
    for (int clicks = 0; clicks < 2; ++clicks) click({150, 10});  // clicks at another place count
    CHECK(kitchen.tray.heard == "+ducducduc");
    for (int i = 0; i < 30; ++i) Frame();
    click({50, 10});
    CHECK(kitchen.cup.heard == "+duc-+duc");
}

TEST_CASE("who uses the beginning of a drag gets the rest of it, and no click") {
    Kitchen kitchen;
    kitchen.cup.uses = "B";
    Input::FeedPointer({50, 10});
    Press(true);
    Frame();
    Input::FeedPointer({250, 10});
    Frame();
    CHECK(Pointer::Dragged() == &kitchen.cup.GetObject());
    Press(false);
    Frame();
    CHECK(kitchen.cup.heard == "+d-BDuE");
    CHECK(kitchen.shelf.heard == "+P");
    CHECK(Pointer::Dragged() == nullptr);
}

TEST_CASE("a drag goes on beyond the left edge of the window") {
    for (const float x : {10.f, -20.f, -50.f}) {
        Input::FeedPointer({x, 30});
        Frame();
    }
    CHECK(Input::PointerMovement().x == -30);
}

TEST_CASE("what a press destroys or hides hears nothing more, and nothing breaks") {
    Kitchen kitchen;
    Input::FeedPointer({50, 10});
    Press(true);
    Frame();
    kitchen.cup.GetObject().Destroy();
    World::Get().LateUpdate();
    Kitchen::current = nullptr;
    Press(false);
    Frame();
    CHECK(kitchen.tray.heard.find('c') == std::string::npos);
}

TEST_CASE("a word that an input method composes comes before the key that ends it, and not twice") {
    SDL_InitSubSystem(SDL_INIT_EVENTS);
    const auto send = [](SDL_EventType type, std::string_view text) {
        SDL_Event event{};
        event.type = type;
        if (type == SDL_KEYDOWN) event.key.keysym = {SDL_SCANCODE_RETURN, SDLK_RETURN, 0, 0};
        if (type != SDL_KEYDOWN) text.copy(event.text.text, sizeof event.text.text - 1);
        SDL_PushEvent(&event);
    };
    const auto typed = [] {
        Devices::Poll();
        Frame();
        std::string all;
        for (const Input::Keystroke& one : Input::Typed()) all += one.key == Key::None ? one.text : "/";
        return all;
    };
    Input::StartTyping({});
    send(SDL_TEXTEDITING, "Anh");
    CHECK(typed().empty());
    send(SDL_KEYDOWN, {});
    send(SDL_TEXTEDITING, "");
    send(SDL_TEXTINPUT, "Anh");
    CHECK(typed() == "Anh/");

    send(SDL_TEXTEDITING, "Lan");
    CHECK(typed().empty());
    Input::StopTyping();  // by a click into another field, which begins to type at once
    Input::StartTyping({});
    send(SDL_TEXTINPUT, "Lan");
    CHECK(typed().empty());
    send(SDL_TEXTINPUT, "Lan");
    CHECK(typed() == "Lan");
    Input::StopTyping();
    Input::FeedKey(Key::Return, false);
    SDL_QuitSubSystem(SDL_INIT_EVENTS);
}

TEST_CASE("a gamepad can be plugged in and pulled out while the game runs") {
    SDL_SetHint(SDL_HINT_JOYSTICK_ALLOW_BACKGROUND_EVENTS, "1");  // a test has no window with the focus
    Devices::Open();
    std::string heard;
    const Subscription found = Input::joystickFound.Subscribe([&](const std::string&) { heard += "+"; });
    const Subscription lost = Input::joystickLost.Subscribe([&](const std::string&) { heard += "-"; });
    const auto frame = [] {
        Devices::Poll();
        Frame();
    };
    frame();
    const int device = SDL_JoystickAttachVirtual(SDL_JOYSTICK_TYPE_GAMECONTROLLER, SDL_CONTROLLER_AXIS_MAX,
                                                 SDL_CONTROLLER_BUTTON_MAX, 0);
    REQUIRE(device >= 0);
    frame();
    CHECK(Input::JoystickNames().size() == 1);

    SDL_Joystick* pad = SDL_JoystickOpen(device);
    SDL_JoystickSetVirtualButton(pad, SDL_CONTROLLER_BUTTON_A, 1);
    SDL_JoystickSetVirtualAxis(pad, SDL_CONTROLLER_AXIS_LEFTY, -32767);  // the stick is pushed forwards
    frame();
    frame();
    CHECK(VirtualButton("Submit").IsHeld());
    CHECK(VirtualAxis("Vertical").Value() == doctest::Approx(1));

    SDL_JoystickClose(pad);
    SDL_JoystickDetachVirtual(device);
    frame();
    frame();
    CHECK(Input::JoystickNames().empty());
    CHECK_FALSE(VirtualButton("Submit").IsHeld());
    CHECK(VirtualAxis("Vertical").Value() == 0);
    CHECK(heard == "+-");
    Devices::Close();
}

TEST_CASE("a second finger takes back what the first one pressed") {
    Kitchen kitchen;
    Input::FeedTouch(1, {50, 10}, Input::Touch::Phase::Began);
    Frame();
    CHECK(Input::IsHeld(Input::MouseButton::Left));
    Input::FeedTouch(2, {150, 10}, Input::Touch::Phase::Began);
    Frame();
    CHECK(Input::Touches().size() == 2);
    CHECK_FALSE(Input::IsHeld(Input::MouseButton::Left));
    Input::FeedTouch(1, {50, 10}, Input::Touch::Phase::Ended);
    Input::FeedTouch(2, {150, 10}, Input::Touch::Phase::Ended);
    Frame();
    Frame();
    CHECK(Input::Touches().empty());
    CHECK(kitchen.cup.heard.find('c') == std::string::npos);
}

TEST_CASE("a finger presses also in the frame in which the last one was lifted") {
    for (const int next : {1, 2}) {  // the system may give a new finger the old one's number
        CAPTURE(next);
        Kitchen kitchen;
        Input::FeedTouch(1, {50, 10}, Input::Touch::Phase::Began);
        Frame();
        Input::FeedTouch(1, {50, 10}, Input::Touch::Phase::Ended);
        Input::FeedTouch(next, {250, 10}, Input::Touch::Phase::Began);
        Frame();
        Input::FeedTouch(next, {250, 10}, Input::Touch::Phase::Ended);
        Frame();
        Frame();
        CHECK(Input::Touches().empty());
        CHECK(kitchen.cup.heard.find('c') != std::string::npos);
        CHECK(kitchen.shelf.heard.find('c') != std::string::npos);
    }
}

TEST_CASE("a mistake in the list of buttons is told with its line, the others work") {
    const InputMap map =
        InputMap::Read("button Jump: Space Pad.A\nbutton Duck: Spcae\naxis Move: A/D -Pad.LeftX Mouse.Y\n");
    CHECK(ErrorCount() == 1);
    ForgetErrors();
    REQUIRE(map.buttons.size() == 1);
    REQUIRE(map.axes.size() == 1);
    CHECK(map.axes[0].sources[1].factor == -1);
}

TEST_SUITE_END();
