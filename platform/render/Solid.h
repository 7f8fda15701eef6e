// What drawing keeps of a model in the scene: where its nodes or joints are and how its materials look,
// in one small buffer on the graphics card that is written only after a change.
#pragma once
#include <cstdint>
#include <functional>
#include <memory>
#include <vector>

#include "platform/core/Math.h"
#include "platform/render/Mesh.h"

namespace platform {

class Material;
class Model;

class Solid {
public:
    struct Ball {
        vec3 centre;
        float radius;
        vec3 colour;  // linear
        vec3 edge;    // a point on it that turns with the joint
    };
    struct Run {  // triangles that are drawn together
        int first, count;
        const Material* material;        // its pictures; none for plain ones
        int farFirst = 0, farCount = 0;  // the same from far away, if the model has that
        friend bool operator==(const Run&, const Run&) = default;
    };

    Solid() = default;
    ~Solid();
    Solid(const Solid&) = delete;
    Solid& operator=(const Solid&) = delete;

    // ---- Set by the component that shows the model.
    void SetModel(std::shared_ptr<Model> model, bool bends);
    std::shared_ptr<Model> model;
    std::vector<mat4> places;  // of the nodes or joints, in the world
    std::vector<bool> hiddenNodes;
    std::uint32_t hidings = 0;  // grows with each change of hiddenNodes
    unsigned ownArray = 0;      // vertices of its own, for morphs
    bool bends = false;
    bool hasMoved = true;  // `places` changed since the Stage looked

    // ---- Worked out from it.
    Box bounds;
    std::vector<Ball> balls;                       // the rough outline of what moves
    std::vector<Run> opaque, seeThrough, casting;  // `casting`: what throws a shadow
    bool castsOtherwise = false;                   // `casting` changed since the Stage looked
    bool IsNearlyAsSeen() const;                   // it only breathes: its shadow needn't follow yet
    void MeasureBounds();                          // after `places` changed
    // What of a run lies in boxes that are wanted.
    void AddWanted(const Run& run, const std::function<bool(const Box&)>& isWanted,
                   std::vector<Run>& to) const;
    // True if the materials look different now.
    bool FollowLooks(const std::vector<std::shared_ptr<Material>>& materials, float alpha);

    // ---- Drawing.
    void Bind() const;        // its triangles and its buffer
    int CountPlaces() const;  // how many the shader must know: 16 or Mesh::mostPlaces

    // ---- Kept by the Stage.
    std::uint32_t layers = 1;
    bool castsShadow = true, isLit = true, isVisible = false;
    bool isStill = false;  // it is part of the shadows and the darkness that are kept
    int calmFrames = 0;    // since it last moved
    float alpha = 1;
    Colour outline{1, 1, 1, 0};
    // How it was when shadows and darkness were last drawn for it.
    Box seenBounds;
    std::vector<Ball> seenBalls;

private:
    Box InWorld(const Box& box, int node) const;
    void MakeRuns(const std::vector<std::shared_ptr<Material>>& materials);
    mutable unsigned buffer_ = 0;
    mutable bool placesAreNew_ = true, looksAreNew_ = true;
    std::vector<vec4> looks_;
    std::uint64_t looksAreOf_ = 0;
};

}  // namespace platform
