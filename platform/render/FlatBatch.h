// Flat things of one picture, drawn from back to front: sprites, lines, particles.
#pragma once
#include <cstdint>
#include <memory>
#include <vector>

#include "platform/core/Math.h"

namespace platform {

class Shader;
class Texture;

class FlatBatch {
public:
    struct Corner {
        vec3 position;
        vec2 place;  // on the picture; v grows downwards
        std::uint8_t colour[4];
        vec3 normal;
    };
    struct Kind {
        const Texture* texture = nullptr;  // none: plain colour
        bool isLit = false, adds = false;  // `adds`: light that is added
        int order = 0;
        friend bool operator==(const Kind&, const Kind&) = default;
    };
    ~FlatBatch();

    // Corners go around: upper left, upper right, lower right, lower left.
    void Add(const Kind& kind, const vec3 (&corners)[4], vec4 part, Colour colour, float distance);
    void Clear();
    bool IsEmpty() const { return quads_.empty(); }
    // `lit` and `plain` are ready for this picture.
    int Draw(const Shader& lit, const Shader& plain);

private:
    struct Quad {
        Kind kind;
        float distance;
        Corner corners[4];
    };
    std::vector<Quad> quads_;
    unsigned array_ = 0, buffer_ = 0;
};

}  // namespace platform
