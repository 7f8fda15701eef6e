#include "platform/input/InputMap.h"

#include "platform/core/Log.h"
#include "platform/resources/Resources.h"

namespace platform {
namespace {

InputMap::Source ReadSource(std::string_view word) {
    InputMap::Source source;
    if (word.starts_with("Pad.")) {
        if (const auto pad = FromName<PadButton>(word.substr(4))) return source.pad = *pad, source;
    } else if (word.starts_with("Mouse.")) {
        constexpr std::string_view names[] = {"Left", "Right", "Middle"};
        const auto at = std::ranges::find(names, word.substr(6));
        if (at != std::end(names)) return source.mouse = int(at - names), source;
    } else if (const auto key = FromName<Key>(word)) {
        return source.key = *key, source;
    }
    throw std::runtime_error(Join("there is no key or button called \"", word, "\""));
}

InputMap::AxisSource ReadAxisSource(std::string_view word) {
    using Kind = InputMap::AxisSource::Kind;
    InputMap::AxisSource source;
    if (word == "Mouse.X") return source.kind = Kind::MouseX, source;
    if (word == "Mouse.Y") return source.kind = Kind::MouseY, source;
    if (const std::size_t slash = word.find('/'); slash != word.npos) {
        source.minus = ReadSource(word.substr(0, slash));
        source.plus = ReadSource(word.substr(slash + 1));
        return source;
    }
    const std::string_view part = word.substr(word.starts_with('-'));
    if (part.starts_with("Pad."))
        if (const auto axis = FromName<PadAxis>(part.substr(4))) {
            source.kind = Kind::Pad;
            source.axis = *axis;
            source.factor = part == word ? 1 : -1;
            return source;
        }
    throw std::runtime_error(Join("\"", word, "\" is no axis; two buttons are written like Left/Right"));
}

}  // namespace

bool InputMap::Source::IsHeld() const {
    return mouse >= 0 ? Input::IsHeld(Input::MouseButton(mouse)) : Input::IsHeld(key) || Input::IsHeld(pad);
}
bool InputMap::Source::WasPressed() const {
    return mouse >= 0 ? Input::WasPressed(Input::MouseButton(mouse))
                      : Input::WasPressed(key) || Input::WasPressed(pad);
}
bool InputMap::Source::WasReleased() const {
    return mouse >= 0 ? Input::WasReleased(Input::MouseButton(mouse))
                      : Input::WasReleased(key) || Input::WasReleased(pad);
}

const InputMap& InputMap::Get() {
    static const InputMap map = Read(Resources::Text(file));
    return map;
}

InputMap InputMap::Read(std::string_view text) {
    InputMap map;
    int number = 0;
    for (std::string_view line : Split(text, '\n')) {
        ++number;
        line = Trim(line.substr(0, line.find('#')));
        if (line.empty()) continue;
        Guarded(
            [&] {
                const std::size_t colon = line.find(':');
                if (colon == line.npos) throw std::runtime_error("a name and a colon stand first");
                const std::string_view head = Trim(line.substr(0, colon));
                const bool isAxis = head.starts_with("axis ");
                if (!isAxis && !head.starts_with("button "))
                    throw std::runtime_error("a line begins with \"button\" or \"axis\"");
                const std::string name(Trim(head.substr(head.find(' '))));
                Axis axis{name, {}};
                Button button{name, {}};
                for (const std::string_view word : Words(line.substr(colon + 1)))
                    if (isAxis)
                        axis.sources.push_back(ReadAxisSource(word));
                    else
                        button.sources.push_back(ReadSource(word));
                if (isAxis)
                    map.axes.push_back(std::move(axis));
                else
                    map.buttons.push_back(std::move(button));
            },
            [&] { return Join(file, ":", number); });
    }
    return map;
}

}  // namespace platform
