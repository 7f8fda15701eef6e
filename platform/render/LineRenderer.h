// A line in the scene that always shows its width: a path, a cable, a beam.
//     line.points = {desk, door};  line.width = .02f;
#pragma once
#include <vector>

#include "platform/render/Renderer.h"

namespace platform {

class LineRenderer : public Renderer {
public:
    LineRenderer();

    std::vector<vec3> points;
    float width = .02f;  // metres
    Colour colour, endColour;
    bool isLocal = false;  // points as the object sees them
    bool isClosed = false;

    Box GetBounds() const override;
};

}  // namespace platform
