#include "platform/ui/widgets/KeyHint.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/Focus.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

COMPONENT_FROM(KeyHint, Widget, key, isPad, isAlways)

KeyHint::KeyHint() = default;

bool KeyHint::IsShown() const {
    return isAlways || Focus::IsPadInUse();
}

void KeyHint::Update() {
    if (std::exchange(wasShown_, IsShown()) != IsShown()) Changed();
}

vec2 KeyHint::MeasureContent(vec2 room) {
    if (!IsShown()) return vec2(0);
    block_.Set(key, {.size = 15, .bold = true, .wraps = false});
    return {isPad && key->size() == 1 ? 26 : std::max(26.f, std::ceil(block_.GetSize().x) + 14), 26};
}

void KeyHint::Paint(Painter& painter, const Rect& box) {
    if (!IsShown()) return;
    static const std::map<std::string_view, Tone> colours = {
        {"A", Tone(0x217A45)}, {"B", Tone(0xB33030)}, {"X", Tone(0x1F63B0)}, {"Y", Tone(0x8A5F00)}};
    const auto colour = isPad ? colours.find(key.Get()) : colours.end();
    painter.Box(box, isPad ? Corners(round) : Corners(8),
                colour == colours.end() ? Style::ink : colour->second);
    painter.TextInCentre(block_, box, Style::white);
}

}  // namespace platform
