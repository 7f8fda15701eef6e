// A movement written in a controller file, for doors, boxes, faces and interface things:
//     clip open 0.6
//         leaf   degrees      0  0 0 0,   0.6  0 -95 0  OutCubic
//         .      morph.smile  0  0,       0.2  1
// Each line names an object ("." is the Animator's own), what changes, and its value at some moments. What
// can change is `position`, `degrees`, `scale`, `active`, `morph.NAME` of a Skeleton, or `Component.field`. A
// last word says how it moves there (see Ease); without one it goes evenly.
#pragma once
#include <string>
#include <vector>

#include "platform/core/Math.h"
#include "platform/core/Tween.h"

namespace platform {

struct WrittenValue {
    enum class Kind { Numbers, Colour, Word };  // words change at once
    Kind kind = Kind::Numbers;
    int count = 1;  // of the numbers
    vec4 numbers{0};
    std::string word;

    std::string ToText() const;
};

class WrittenClip {
public:
    struct Key {
        float time = 0;  // in seconds
        WrittenValue value;
        Ease ease = Ease::Linear;  // on the way here
    };
    struct Track {
        int target;  // in Controller::targets
        std::vector<Key> keys;
        WrittenValue At(float seconds) const;
    };

    std::string name;
    float seconds = 0;
    std::vector<Track> tracks;
};

}  // namespace platform
