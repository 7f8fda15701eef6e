// Labels that one simply asks for in every frame: for developers' tools, not for players.
//     void Update() override { Immediate::Label({16, 16, 300, 24}, Join(count, " people")); }
// All lengths are design pixels of the screen; Interface::GetSize() tells how many there are.
#pragma once
#include <string_view>

#include "platform/core/Math.h"
#include "platform/ui/Style.h"

namespace platform::Immediate {

struct Skin {
    float fontSize = 15;
    Tone text = Style::ink;
    bool wraps = true;
    friend bool operator==(const Skin&, const Skin&) = default;
};
void Label(const Rect& box, std::string_view text, const Skin& skin = {});

void Show();  // by Interface, when everybody has asked

}  // namespace platform::Immediate
