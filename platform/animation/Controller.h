// The rules an Animator follows: which movements there are, and when one follows another. They stand in a
// text file, assets/**/*.controller, that one reads like this (all its words are in this folder's README.md):
//     clips people/clips
//     trigger wave
//     layer body
//         state idle   loop  tag idle
//             to wave   when wave
//         state wave
//             to idle   at end
#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

#include "platform/animation/Clip.h"
#include "platform/animation/WrittenClip.h"
#include "platform/core/Math.h"
#include "platform/resources/Resources.h"

namespace platform {

struct TextHash {
    using is_transparent = void;
    std::size_t operator()(std::string_view text) const { return std::hash<std::string_view>()(text); }
};
using IndexByName = std::unordered_map<std::string, int, TextHash, std::equal_to<>>;

class Controller : public Resource {
public:
    struct Parameter {
        enum class Kind { Trigger, Flag, Whole, Number };
        std::string name;
        Kind kind;
        float start = 0;
    };
    struct Condition {
        enum class Test { Above, Below, Equal, Different };
        int parameter;
        Test test;
        float value;
        bool Holds(float now) const;
    };
    struct Transition {
        int to;                             // in the layer's states
        std::vector<Condition> conditions;  // all of them must hold
        float at = -1;                      // the part of the clip after which it may begin; -1: at any time
        float seconds = .2f;                // to blend over
        float from = 0;                     // the part of the next clip with which it begins
    };
    struct FrameEvent {
        float time;  // 0 to 1
        std::string name, value;
    };
    struct Hook {
        std::string type;
        std::vector<std::pair<std::string, std::string>> fields;
        std::string where;  // file and line, for messages
    };
    struct Motion {     // one clip; several are blended by where `at` is among the parameters
        int file = -1;  // in clipFiles
        const Clip* clip = nullptr;
        const WrittenClip* written = nullptr;
        vec2 at{0};
        float Seconds() const { return clip ? clip->seconds : written ? written->seconds : 0; }
    };
    struct State {
        std::string name, group;
        std::vector<std::string> tags;
        std::vector<Motion> motions;
        int blendBy[2] = {-1, -1};  // parameters
        bool loop = false;
        bool scatters = false;  // begins anywhere in its clip, so that a crowd doesn't breathe as one
        float speed = 1;
        int pace = -1;                   // a parameter: the clip fits when it is `paceFits`
        float paceFits = 1;              // 0 until the clip's own speed is known
        std::vector<FrameEvent> events;  // in the order of their times
        std::vector<Transition> transitions;
        std::vector<Hook> hooks;

        bool HasTag(std::string_view tag) const;
    };
    struct Layer {
        std::string name;
        float weight = 1;
        std::vector<std::string> joints;  // it moves these and what hangs on them; all if empty
        // These and what hangs on them follow it only as far as the parameter is below 1.
        std::vector<std::pair<std::string, int>> spared;
        std::vector<State> states;
        std::vector<Transition> fromAny;
        int start = 0;
        IndexByName byName;  // "idle", "Group.idle", "body.idle" and "body.Group.idle"
    };

    static std::shared_ptr<Controller> Load(std::string_view path);
    // Lines that make no sense are logged with their number and left out.
    static std::shared_ptr<Controller> Read(std::string_view text, std::string_view fileForMessages);

    std::vector<std::shared_ptr<ClipFile>> clipFiles;
    std::vector<std::unique_ptr<WrittenClip>> writtenClips;
    struct Target {
        std::string object, property;
    };
    std::vector<Target> targets;  // what written clips move
    std::vector<Parameter> parameters;
    IndexByName parameterByName;
    std::vector<Layer> layers;
};

}  // namespace platform
