// Cloth that swings: a skirt, a curtain, a flag. It is made of joints of the Skeleton on this object, in
// strands from the held edge to the hem, so any skinned model can be cloth.
//     <Cloth strands="skirt_front, skirt_back" around="thigh_l, thigh_r"/>
//     <Cloth strands="fold_1, fold_2, fold_3" stiffness="0" wind="0.5 0 0"/>      side by side: they hold
//     together
// What an Animator does with the joints is where they want to hang.
#pragma once
#include <memory>
#include <string>
#include <vector>

#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {

class Collider;
class Skeleton;

class Cloth : public Component {
public:
    std::vector<std::string> strands;  // the first joint of each; the rest hangs on it
    float hem = .25f;                  // metres from the last joint of a strand to the hem
    float stiffness = .3f;             // how much it keeps its shape, 0 to 1
    float drag = .06f;                 // how soon it comes to rest, 0 to 1
    vec3 wind{0};                      // metres a second, each second
    std::vector<std::string> around;   // joints it can't go through, with what hangs on them
    float thickness = .07f;            // of these

    Cloth();
    ~Cloth() override;
    void SetColliders(const std::vector<Collider*>& capsules);  // it can't go through these either
    void Reset();  // hangs still, as after a jump to another place

    void Start() override;
    void LateUpdate() override;

private:
    struct Point {
        int joint;     // that turns so that this point is where it is
        int above;     // the point before it in its strand, -1 for the first
        float length;  // from there
        quat turn;     // of the joint, as the animation wants it
        vec3 wanted{0}, now{0}, before{0};
    };
    struct Thread {  // between two strands
        int a, b;
        float length;
    };
    struct Capsule {
        vec3 from, to;
        float radius;
    };
    void Prepare();
    void FindWanted();
    vec3 Held(const Point& point) const;  // where it hangs from
    void Swing(float seconds);
    void PushOut(const std::vector<Capsule>& capsules);
    std::vector<Capsule> FindCapsules() const;
    void TurnJoints();

    Ref<Skeleton> skeleton_;
    std::vector<Point> points_;
    std::vector<Thread> threads_;
    std::vector<std::pair<int, int>> limbs_;  // joints at the ends of `around`
    std::vector<Ref<Collider>> capsules_;
    std::uint32_t poseNumber_ = 0;
    float rest_ = 0;
};

}  // namespace platform
