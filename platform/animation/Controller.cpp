/*
 * Loads a controller as a resource, leaving its text to Read, and answers small questions about
 * its parts: whether a condition holds, whether a state has a tag, and which value a written track
 * has at a moment.
 */
#include "platform/animation/Controller.h"

#include "platform/core/Text.h"

namespace platform {

std::shared_ptr<Controller> Controller::Load(std::string_view path) {
    return Resources::Get<Controller>(
        path, {".controller"}, [](const Resources::File& file) { return Read(file.content, file.path); },
        [] { return std::make_shared<Controller>(); });
}

bool Controller::Condition::Holds(float now) const {
    switch (test) {
        case Test::Above:
            return now > value;
        case Test::Below:
            return now < value;
        case Test::Equal:
            return now == value;
        case Test::Different:
            return now != value;
    }
    return false;
}

bool Controller::State::HasTag(std::string_view tag) const {
    return std::find(tags.begin(), tags.end(), tag) != tags.end();
}

std::string WrittenValue::ToText() const {
    if (kind == Kind::Word) return word;
    if (kind == Kind::Colour) return Colour{numbers.r, numbers.g, numbers.b, numbers.a}.ToHex();
    std::string text;
    for (int i = 0; i < count; ++i) text += Join(i ? " " : "", numbers[i]);
    return text;
}

// Needs at least one key. Before the first key its value holds, and after the last one that key's.
WrittenValue WrittenClip::Track::At(float seconds) const {
    const auto next =
        std::find_if(keys.begin(), keys.end(), [&](const Key& key) { return key.time > seconds; });
    if (next == keys.begin()) return next->value;
    WrittenValue value = next[-1].value;
    if (next == keys.end() || value.kind == WrittenValue::Kind::Word) return value;
    // The later key's ease shapes the way to it: between keys at 1 and 3, second 1.5 hands Eased
    // .25.
    const float amount = Eased(next->ease, (seconds - next[-1].time) / (next->time - next[-1].time));
    value.numbers += (next->value.numbers - value.numbers) * amount;
    return value;
}

}  // namespace platform
