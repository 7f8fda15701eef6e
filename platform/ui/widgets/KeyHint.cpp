#include "platform/ui/widgets/KeyHint.h"

#include <algorithm>
#include <map>

#include "platform/input/Devices.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Focus.h"
#include "platform/ui/draw/Painter.h"

namespace platform {

COMPONENT_FROM(KeyHint, Widget, key, isPad, withMouse, isAlways)

// The keys that do the same as these buttons of a gamepad.
static const std::map<std::string_view, std::string_view> onKeyboard{
    {"A", "Enter"}, {"B", "Esc"}, {"Y", "Y"}, {"LB", "Q"}, {"RB", "E"}, {"Back", "⌫"}, {"Up", "M"}};

static std::map<std::string_view, std::string_view> onPad;
static KeyHint::Translation translation = nullptr;

void KeyHint::TranslateNames(Translation translate) {
    translation = translate;
}

void KeyHint::NamePadButtons(std::map<std::string_view, std::string_view> printed) {
    onPad = std::move(printed);
}
std::string_view KeyHint::OnPad(std::string_view button) {
    const auto name = onPad.find(button);
    return name != onPad.end() ? name->second : button;
}

KeyHint::KeyHint() = default;

bool KeyHint::IsForPad() const {
    return isAlways || Focus::IsPadInUse();
}

std::string_view KeyHint::GetName() const {
    if (IsForPad()) return OnPad(key.Get());
    const auto name = onKeyboard.find(key.Get());
    return name != onKeyboard.end() && (withMouse || Focus::IsRingShown()) ? name->second
                                                                           : std::string_view();
}

void KeyHint::Update() {
    const std::string_view name = GetName();
    if (shown_ == name) return;
    shown_ = name;
    Changed();
}

vec2 KeyHint::MeasureContent(vec2 room) {
    const std::string name(GetName());
    if (name.empty()) return vec2(0);
    const bool isOfKeyboard = isAlways ? !isPad : !IsForPad();
    const std::string printed = isOfKeyboard ? Devices::PrintedOn(name) : name;
    block_.Set(translation ? translation(printed) : printed, {.size = 15, .bold = true, .wraps = false});
    const bool isOneSign = name.size() == 1 || (IsForPad() && key->size() == 1);
    return {isOneSign ? 26 : std::max(26.f, std::ceil(block_.GetSize().x) + 14), 26};
}

void KeyHint::Paint(Painter& painter, const Rect& box) {
    if (GetName().empty()) return;
    static const std::map<std::string_view, Tone> colours = {
        {"A", Tone(0x217A45)}, {"B", Tone(0xB33030)}, {"X", Tone(0x1F63B0)}, {"Y", Tone(0x8A5F00)}};
    const bool isRound = isPad && IsForPad();
    const auto colour = isRound ? colours.find(GetName()) : colours.end();
    painter.Box(box, isRound ? Corners(round) : Corners(8),
                colour == colours.end() ? Style::ink : colour->second);
    painter.TextInCentre(block_, box, Style::white);
}

}  // namespace platform
