// How far the sun reaches into the scene: its view of everything, once for what stands still and each
// frame again for what moves.
#pragma once
#include <memory>
#include <span>
#include <vector>

#include "platform/core/Math.h"

namespace platform {

class Shader;
struct ShadowTaps;
class Solid;

class SunShadow {
public:
    SunShadow();
    ~SunShadow();

    void Frame(const Box& room, vec3 toSun, int size);  // nothing if it is the same as before
    void StillOnesChanged(const Box& where);
    void Draw(std::span<Solid* const> solids);
    void Send(const Shader& shader, bool isOn, ShadowTaps taps) const;
    bool IsStale() const { return stillIsStale_; }

private:
    void Make(int size);
    void DrawSolid(const Solid& solid);
    struct Texels {
        ivec2 from, to;
    };
    Texels Cover(const Box& box) const;
    bool Sees(const Box& box) const;

    int size_ = 0;
    Box room_;
    vec3 toSun_{0};
    mat4 space_{1};  // metres; z grows towards the sun
    vec3 extent_{1};
    unsigned still_[2] = {0, 0}, live_[2] = {0, 0};  // framebuffer, depth texture
    bool stillIsStale_ = true;
    ivec2 dirtyFrom_{0}, dirtyTo_{0};  // where live_ differs from still_
    std::unique_ptr<Shader> shaders_[3];
};

}  // namespace platform
