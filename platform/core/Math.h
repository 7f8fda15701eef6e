// Vectors and turns. Metres, y up; things look towards +z; angles are degrees.
#pragma once
#include <cstdint>
#include <glm/gtc/quaternion.hpp>
#include <glm/mat4x4.hpp>
#include <glm/vec2.hpp>
#include <glm/vec3.hpp>
#include <glm/vec4.hpp>
#include <string>
#include <string_view>

namespace platform {

using glm::ivec2;
using glm::mat4;
using glm::quat;
using glm::vec2;
using glm::vec3;
using glm::vec4;

// sRGB as an artist picks it, 0 to 1.
struct Colour {
    float r = 1, g = 1, b = 1, a = 1;

    static Colour FromHex(std::string_view hex);  // "14786D", "#14786D" or with alpha "14786D80"
    std::string ToHex() const;                    // "14786D", with alpha only if it isn't opaque
    Colour WithAlpha(float alpha) const { return {r, g, b, alpha}; }
    friend bool operator==(const Colour&, const Colour&) = default;
};
Colour Mix(Colour from, Colour to, float amount);

struct Rect {  // y grows downwards, as on a screen
    float x = 0, y = 0, width = 0, height = 0;

    float Right() const { return x + width; }
    float Bottom() const { return y + height; }
    vec2 Centre() const { return {x + width / 2, y + height / 2}; }
    bool Contains(vec2 p) const { return p.x >= x && p.y >= y && p.x < Right() && p.y < Bottom(); }
    bool Overlaps(const Rect& other) const {
        return x < other.Right() && other.x < Right() && y < other.Bottom() && other.y < Bottom();
    }
    Rect Grown(float by) const { return {x - by, y - by, width + 2 * by, height + 2 * by}; }
    friend bool operator==(const Rect&, const Rect&) = default;
};

struct Box {  // along the axes
    vec3 low{0}, high{0};
    vec3 Centre() const { return (low + high) * .5f; }
    vec3 Size() const { return high - low; }
};

struct Ray {
    vec3 from{0}, direction{0, 0, 1};  // of length 1
    vec3 At(float metres) const { return from + direction * metres; }
};

quat TurnFromDegrees(vec3 degrees);  // around z, then x, then y
vec3 DegreesFromTurn(quat turn);
quat TurnTowards(vec3 direction, vec3 up = {0, 1, 0});

float Between(float from, float to, float amount);                    // amount 0 to 1, held within
float TurnBetween(float fromDegrees, float toDegrees, float amount);  // the short way round

}  // namespace platform
