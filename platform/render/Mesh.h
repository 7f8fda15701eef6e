// The triangles of a model, in memory and on the graphics card.
// All nodes and materials of a model stand in one mesh, so most models are one draw call: each vertex
// names its node and its material, and the shader looks both up.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "platform/core/Math.h"

namespace platform {

class Mesh {
public:
    static constexpr int mostMaterials = 32;
    static constexpr int mostPlaces = 128;  // nodes with triangles, or joints

    struct Vertex {
        vec3 position, normal;
        std::uint8_t colour[4];  // sRGB
        std::uint8_t material, node, unused[2];
    };
    struct Hold {  // which joints carry a vertex, and how much of it
        std::uint8_t joints[4], weights[4];
    };
    struct Part {  // of one node and one material
        int node, material;
        int first, count;                // in the indices
        int farFirst = 0, farCount = 0;  // in farIndices
    };
    struct Piece {  // of a part: triangles that lie near each other
        int node;
        int first, count;  // in the indices
        Box box;           // as the node sees it
    };
    struct Morph {
        std::string name;
        std::vector<std::uint32_t> vertices;
        std::vector<vec3> offsets;
    };
    // A crumb of the surface, for the darkness around things. A house has a million of them.
    struct Crumb {
        static constexpr float whole = 65535;
        glm::u16vec3 position;   // between the corners of its node's box
        std::uint16_t area;      // part of `largestCrumb`
        std::uint8_t colour[3];  // sRGB
        std::uint8_t node;
    };

    Mesh() = default;
    ~Mesh();
    Mesh(const Mesh&) = delete;
    Mesh& operator=(const Mesh&) = delete;

    std::vector<Vertex> vertices;
    std::vector<std::uint32_t> indices;
    std::vector<std::uint32_t>
        farIndices;             // fewer triangles between the same vertices; only people have them
    std::vector<Hold> holds;    // empty if nothing bends
    std::vector<vec2> places;   // on a picture; empty if it has none
    std::vector<Part> parts;    // ordered by material
    std::vector<Piece> pieces;  // in the order of the indices; empty if it isn't large
    std::vector<Morph> morphs;
    std::vector<Crumb> crumbs;
    float largestCrumb = 0;  // square metres
    std::vector<Box> boxes;  // around the triangles of each node, as the node sees them

    void Measure(int nodes);  // fills `crumbs`, `boxes` and `pieces`
    void MakeFarTriangles();

    void Bind() const;  // its vertex array; sends everything to the graphics card first
    // The same triangles with other vertices: for morphs.
    unsigned MakeArray(unsigned vertexBuffer) const;

private:
    void MakeCrumbs();
    void MakePieces();
    void Upload() const;
    mutable unsigned array_ = 0, vertexBuffer_ = 0, indexBuffer_ = 0, holdBuffer_ = 0, placeBuffer_ = 0;
};

}  // namespace platform
