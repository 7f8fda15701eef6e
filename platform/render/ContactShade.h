// How crowded it is around every point: a coarse picture in three dimensions that darkens corners, the
// floor under furniture and the ground beneath feet, and lends walls the colours that stand by them.
#pragma once
#include <span>
#include <vector>

#include "platform/core/Math.h"
#include "platform/render/Solid.h"

namespace platform {

class Shader;

class ContactShade {
public:
    ~ContactShade();

    void Frame(const Box& room);  // nothing if it is the same as before
    // Something that stands still came, went or was moved within this box.
    void StillOnesChanged(const Box& where);
    bool IsStale() const { return !changes_.empty(); }
    void Update(std::span<Solid* const> solids);
    void Send(const Shader& shader) const;

private:
    struct Region {
        glm::ivec3 from, to;  // `to` is the first one outside
        bool IsEmpty() const { return from.x >= to.x || from.y >= to.y || from.z >= to.z; }
    };
    int Index(glm::ivec3 c) const { return (c.z * size_.y + c.y) * size_.x + c.x; }
    Region Cells(const Box& box, int margin) const;
    void MakeStill(std::span<Solid* const> solids, Region region);
    void AddBall(const Solid::Ball& ball, float alpha);
    void Upload(Region region);

    Box room_{vec3(0), vec3(0)};
    glm::ivec3 size_{0};
    float cell_ = .08f;  // metres
    std::vector<glm::u8vec4> still_, now_;
    std::vector<Box> changes_;
    Region lively_{glm::ivec3(0), glm::ivec3(0)};  // where now_ differs from still_
    unsigned texture_ = 0;
};

}  // namespace platform
