// The lights of one moment, ready for the shaders. Two pictures drawn under the same Lighting look alike.
#pragma once
#include "platform/core/Math.h"

namespace platform {

class SceneObject;
class Shader;

struct Lighting {
    static constexpr int mostLamps = 8;
    struct Lamp {
        vec4 place{0, 0, 0, 1};  // and how far it reaches
        vec4 colour{0};          // linear, and how soft it is
        vec4 aim{0, 0, 0, -2};   // and the cosine of a spot's half angle
        friend bool operator==(const Lamp&, const Lamp&) = default;
    };

    vec3 toSun{0, 1, 0}, sunColour{0};
    bool sunCastsShadows = false;
    vec3 sky{.39f}, bounce{0};
    vec3 top{0}, bottom{0};  // the background, sRGB
    Lamp lamps[mostLamps];
    int lampCount = 0;

    friend bool operator==(const Lighting&, const Lighting&) = default;

    // What is lit now. The strongest lamps around `centre` count if there are too many.
    static Lighting Now(vec3 centre);
    // Only the lights and the Ambience below an object, active or not. They cast no shadows.
    static Lighting Below(const SceneObject& studio);
    int RoundedLampCount() const { return (lampCount + 1) / 2 * 2; }  // fewer kinds of shaders
    void Send(const Shader& shader) const;
};

}  // namespace platform
