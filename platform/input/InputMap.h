// assets/input.txt, read: which keys, mouse buttons and gamepad parts move each named button and axis.
#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "platform/input/Input.h"

namespace platform {

struct InputMap {
    static constexpr std::string_view file = "input.txt";
    static constexpr float mousePixels = 20;  // that a pointer moves for an axis to read 1

    struct Source {  // one of the three
        Key key = Key::None;
        PadButton pad = PadButton::None;
        int mouse = -1;

        bool IsHeld() const;
        bool WasPressed() const;
        bool WasReleased() const;
    };
    struct Button {
        std::string name;
        std::vector<Source> sources;
    };
    struct AxisSource {
        enum class Kind { Buttons, Pad, MouseX, MouseY };
        Kind kind = Kind::Buttons;
        Source minus, plus;
        PadAxis axis = PadAxis::LeftX;
        float factor = 1;
    };
    struct Axis {
        std::string name;
        std::vector<AxisSource> sources;
    };
    std::vector<Button> buttons;
    std::vector<Axis> axes;

    static const InputMap& Get();
    static InputMap Read(std::string_view text);  // logs what it doesn't understand, with its line
};

}  // namespace platform
