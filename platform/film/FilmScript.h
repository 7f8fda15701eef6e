// The time line of a film: assets/films/NAME.film. README.md lists its words.
#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Math.h"
#include "platform/core/Tween.h"
#include "platform/resources/Resources.h"

namespace platform {

class FilmScript : public Resource {
public:
    // clang-format off
    ENUM_IN_CLASS(Verb, int, stage, move, turn, look, lens, animate, set, text, sound, music, show, hide, curtain, end)
    // clang-format on

    struct Cue {
        int line = 0;
        float from = 0, to = 0;  // seconds
        Verb verb = Verb::end;
        std::string name;         // of a thing of the stage, a template or a sound
        std::string field, text;  // of `set`: "Light.brightness" and its value
        vec3 value{0};
        Colour colour;
        Ease ease = Ease::InOutQuad;
    };
    std::vector<Cue> cues;  // by their start
    float seconds = 0;

    static std::shared_ptr<FilmScript> Load(std::string_view name);  // an empty one if it can't
    // Throws std::runtime_error with "line N: …"
    static std::shared_ptr<FilmScript> Read(std::string_view text);
};

}  // namespace platform
