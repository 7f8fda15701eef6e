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
    bool isOnTop = false;  // nothing hides it

    Box GetBounds() const override;

private:
    std::vector<vec3> Places() const;  // in the world
    std::uint64_t GetStamp() const override;
    bool IsOnTop() const override { return isOnTop; }
    void Fill(FlatBatch& batch, const Eye& eye) const override;
};

}  // namespace platform
