// The shapes of a canvas, ready for the graphics card: quads with a picture, a mark (how much of each
// pixel is covered) and colours.
#pragma once
#include <cstdint>
#include <memory>
#include <vector>

#include "platform/core/Math.h"

namespace platform {

class Texture;

class DrawList {
public:
    struct Vertex {
        vec2 position;         // pixels from the upper left corner
        vec2 picture, mark;    // in the texture and in the marks' atlas, 0 to 1
        std::uint32_t colour;  // not multiplied with its alpha
        std::uint32_t grey;    // 255: the picture without its colours
    };
    struct Mask {  // nothing shows outside this box with round corners; pixels
        Rect box;
        float radius = 0;  // 0: there is none
        friend bool operator==(const Mask&, const Mask&) = default;
    };
    // Neighbouring quads of one widget with one texture.
    struct Run {
        const void* owner;
        std::shared_ptr<const Texture> texture;  // none: the pictures' atlas
        Mask mask;
        std::uint32_t textureChanges;
        int first, count;  // quads
        Rect bounds;
    };

    void Clear();
    void Begin(const void* owner, const std::shared_ptr<const Texture>& texture, const Mask& mask);
    void Add(const Vertex (&corners)[4]);  // upper left, upper right, lower right, lower left

    void Append(const std::vector<const DrawList*>& lists);

    const std::vector<Vertex>& Vertices() const { return vertices_; }
    const std::vector<Run>& Runs() const { return runs_; }
    int CountQuads() const { return int(vertices_.size() / 4); }

private:
    std::vector<Vertex> vertices_;
    std::vector<Run> runs_;
};

}  // namespace platform
