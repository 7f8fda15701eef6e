// The shapes that everything is made of, drawn once at the exact size in pixels and kept in an atlas:
// rounded corners, rings, soft shadows. A mark tells how much of a pixel is covered.
#pragma once
#include <cstdint>
#include <unordered_map>

#include "platform/core/Math.h"
#include "platform/ui/draw/Atlas.h"

namespace platform {

// The upper left corner of a shape; the other corners are the same, turned over.
struct CornerMark {
    vec2 at;        // texels: where the bitmap begins
    float margin;   // pixels of it outside the shape
    float density;  // texels for each pixel
    float inside;   // texels: the middle of its last, innermost texel
};

struct AtlasFull {};  // thrown: everything starts anew with an empty atlas

class Marks {
public:
    explicit Marks(Atlas& atlas) : atlas_(atlas) {}

    // All in pixels. `extent` is how far the bitmap reaches into the shape.
    const CornerMark& Corner(float radius, float extent);
    const CornerMark& Ring(float radius, float width, float extent);
    const CornerMark& Shadow(float radius, float blur, float extent);
    vec2 Solid();  // a texel that covers all, for what has no edge
    void Clear();

private:
    enum class Kind { Corner, Ring, Shadow };
    const CornerMark& Get(Kind kind, float radius, float parameter, float extent);
    Atlas& atlas_;
    std::unordered_map<std::uint64_t, CornerMark> all_;
    vec2 solid_{-1};
};

}  // namespace platform
