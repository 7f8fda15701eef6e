// Buttons and axes by name, whatever device moves them. assets/input.txt says which does.
//     static const VirtualButton submit("Submit");
//     if (submit.WasPressed()) ...
#pragma once
#include <string_view>

namespace platform {

class VirtualButton {
public:
    explicit VirtualButton(std::string_view name);  // an unknown name is logged and never pressed
    bool IsHeld() const;
    bool WasPressed() const;
    bool WasReleased() const;

private:
    int index_;
};

class VirtualAxis {
public:
    explicit VirtualAxis(std::string_view name);
    float Value()
        const;  // -1 to 1; right, up and pulled are positive. "Mouse X" and "Mouse Y" count pixels / 20

private:
    int index_;
};

}  // namespace platform
