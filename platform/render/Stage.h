// What all cameras share: everything that can be seen, the light on it, and what changed since when.
#pragma once
#include <cstdint>
#include <vector>

#include "platform/core/Math.h"
#include "platform/render/ContactShade.h"
#include "platform/render/Lighting.h"
#include "platform/render/SunShadow.h"

namespace platform {

class Renderer;

class Stage {
public:
    struct Change {  // a ball in the world whose surroundings look different now
        vec3 centre;
        float radius;
        std::uint32_t layers;
        bool castsShadow;
    };

    static Stage& Get();
    void Enter(Renderer& renderer);
    void Leave(Renderer& renderer);

    // Follows whatever happened to the scene. Called before each picture.
    void Refresh(vec3 eye, vec3 lookedAt, int shadowSize);
    void RefreshShadows() { shadow_.StillOnesChanged(room_); }  // the next picture has all of them drawn anew

    const std::vector<Solid*>& Solids() const { return solids_; }
    const std::vector<Renderer*>& Flats() const { return flats_; }
    const Lighting& GetLighting() const { return lighting_; }
    const Box& GetRoom() const { return room_; }  // what has shadows and contact darkness
    // And shadows, contact darkness.
    void Send(const Shader& shader, const Lighting& lighting, ShadowTaps taps) const;

    // ---- Changes are numbered. Who has seen all up to one asks for the rest.
    std::uint64_t LastChange() const { return firstChange_ + changes_.size(); }
    bool Knows(std::uint64_t seen) const { return seen >= firstChange_; }
    std::span<const Change> ChangesAfter(std::uint64_t seen) const {
        return std::span(changes_).subspan(std::size_t(seen - firstChange_));
    }
    void AddChange(const Box& box, std::uint32_t layers, bool castsShadow);

private:
    void Follow();
    void FollowFlat(Renderer& renderer);
    void FollowSolid(Renderer& renderer, Solid& solid);
    void Appear(Solid& solid);
    void See(Solid& solid);
    void Forget(Solid& solid);
    void AddChanges(const Solid& solid, bool withShadow = true);
    void FrameRoom(vec3 lookedAt);

    std::vector<Renderer*> renderers_;
    std::vector<Solid*> solids_;    // visible ones, renewed each time
    std::vector<Renderer*> flats_;  // sprites, lines, particles
    std::vector<Change> changes_;
    std::uint64_t firstChange_ = 1;
    Lighting lighting_;
    SunShadow shadow_;
    ContactShade contact_;
    Box room_{vec3(0), vec3(0)};
    bool roomIsStale_ = true, liveOnesMoved_ = true;
};

}  // namespace platform
