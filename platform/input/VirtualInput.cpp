#include "platform/input/VirtualInput.h"

#include "platform/core/Log.h"
#include "platform/input/Input.h"
#include "platform/input/InputMap.h"

namespace platform {
namespace {

template <class Test>
bool AnySource(int index, Test test) {
    return index >= 0 && std::ranges::any_of(InputMap::Get().buttons[index].sources, test);
}

int Find(const auto& all, std::string_view name, std::string_view kind) {
    for (std::size_t i = 0; i < all.size(); ++i)
        if (all[i].name == name) return int(i);
    LogError(InputMap::file, " has no ", kind, " called ", name);
    return -1;
}

float Value(const InputMap::AxisSource& source) {
    using Kind = InputMap::AxisSource::Kind;
    switch (source.kind) {
        case Kind::Buttons:
            return float(source.plus.IsHeld()) - float(source.minus.IsHeld());
        case Kind::Pad:
            return source.factor * Input::Value(source.axis);
        case Kind::MouseX:
            return Input::PointerMovement().x / InputMap::mousePixels;
        case Kind::MouseY:
            return -Input::PointerMovement().y / InputMap::mousePixels;
    }
    return 0;
}

}  // namespace

VirtualButton::VirtualButton(std::string_view name) : index_(Find(InputMap::Get().buttons, name, "button")) {}
bool VirtualButton::IsHeld() const {
    return AnySource(index_, &InputMap::Source::IsHeld);
}
bool VirtualButton::WasPressed() const {
    return AnySource(index_, &InputMap::Source::WasPressed);
}
bool VirtualButton::WasReleased() const {
    return AnySource(index_, &InputMap::Source::WasReleased);
}

VirtualAxis::VirtualAxis(std::string_view name) : index_(Find(InputMap::Get().axes, name, "axis")) {}
float VirtualAxis::Value() const {
    float strongest = 0;  // the strongest source counts, so that a resting stick doesn't weaken a key
    if (index_ >= 0)
        for (const InputMap::AxisSource& source : InputMap::Get().axes[index_].sources)
            if (const float value = platform::Value(source); std::abs(value) > std::abs(strongest))
                strongest = value;
    return strongest;
}

}  // namespace platform
