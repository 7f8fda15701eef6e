// Labels and buttons that one simply asks for in every frame: for developers' tools, not for players.
//     void Update() override {
//         Immediate::Label({16, 16, 300, 24}, Join(count, " people"));
//         if (Immediate::Button({16, 48, 120, 32}, "Next")) Next();
//         Immediate::BeginColumn({16, 100, 200, 400});      // or let them find their places
//         if (Immediate::Button("Save")) Save();
//         Immediate::EndColumn();
//     }
// All lengths are design pixels of the screen; Interface::GetSize() tells how many there are.
#pragma once
#include <string_view>

#include "platform/core/Math.h"
#include "platform/ui/Style.h"

namespace platform::Immediate {

// "label", "button", "box", and whatever names one adds. Changes hold from the next call on.
struct Skin {
    float fontSize = 15;
    bool bold = false;
    Tone text = Style::ink, fill;
    int align = 0;  // 0 left, 1 middle, 2 right
    bool wraps = true;
    friend bool operator==(const Skin&, const Skin&) = default;
};
Skin& SkinOf(std::string_view name);

void Label(const Rect& box, std::string_view text, std::string_view skin = "label");
bool Button(const Rect& box, std::string_view text,
            std::string_view skin = "button");  // true if it was clicked
void Box(const Rect& box, std::string_view text = {}, std::string_view skin = "box");

void BeginColumn(const Rect& box);
void EndColumn();
void Label(std::string_view text, std::string_view skin = "label");
bool Button(std::string_view text, std::string_view skin = "button");

void Show();  // by Interface, when everybody has asked

}  // namespace platform::Immediate
