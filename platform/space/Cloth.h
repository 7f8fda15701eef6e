// Cloth from few points: a skirt, a curtain, a flag. The points are joints of the Skeleton, in strands from
// the held edge down, so any skinned model can be cloth.
//     <Cloth strands="skirt.*" around="thigh.L, thigh.R" thickness="0.09"/>
#pragma once
#include <memory>
#include <string>
#include <vector>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {

class Collider;

class Cloth : public Component {
public:
    std::string strands;    // the first joint of each; "skirt.*" is all that begin with "skirt."
    bool closed = true;     // the last strand is sewn to the first, as in a skirt
    float stiffness = .4f;  // how much it keeps its shape, 0 to 1
    float drag = .1f;
    vec3 wind{0};
    std::vector<std::string> around;  // joints it can't go through, as thick as `thickness`
    float thickness = .08f;

    Cloth();
    ~Cloth() override;
    void SetColliders(std::vector<Collider*> capsules);  // it can't go through these either
    void Reset();                                        // hangs still, as after a jump to another place

    void LateUpdate() override;

private:
    struct Threads;
    std::unique_ptr<Threads> threads_;
};

}  // namespace platform
