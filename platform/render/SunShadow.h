// How far the sun reaches into the scene: its view of everything. Only what moves is drawn each frame.
#pragma once
#include <memory>
#include <span>
#include <vector>

#include "platform/core/Math.h"
#include "platform/render/Solid.h"

namespace platform {

class Shader;
struct ShadowTaps;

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
        ivec2 from{1 << 20}, to{0};
        bool IsEmpty() const { return from.x >= to.x || from.y >= to.y; }
        bool Holds(const Texels& other) const;
        Texels Grown(int by, int size) const;  // and inside the map
    };
    Texels Cover(const Box& box) const;
    bool Sees(const Box& box) const;
    void Copy(const unsigned (&from)[2], const unsigned (&to)[2], Texels where) const;

    int size_ = 0;
    Box room_;
    vec3 toSun_{0};
    mat4 space_{1};  // metres; z grows towards the sun
    vec3 extent_{1};
    unsigned map_[2] = {0, 0};    // framebuffer, depth texture
    unsigned spare_[2] = {0, 0};  // the map without what moves, as far as `spared_`
    bool stillIsStale_ = true;
    Texels lively_, spared_;  // `lively_`: where the map shows what moves
    std::unique_ptr<Shader> shaders_[3];
    std::vector<Solid::Run> seen_;  // of the thing that is drawn
};

}  // namespace platform
