// Moves a Skeleton, and what written clips name, to where a StatePlayer says everything is.
#pragma once
#include <vector>

#include "platform/animation/Skeleton.h"
#include "platform/animation/StatePlayer.h"
#include "platform/core/Ref.h"

namespace platform {

class SceneObject;
struct ComponentField;

class PoseMixer {
public:
    PoseMixer(const Controller& rules, SceneObject& object);
    void Apply(const StatePlayer& player, bool rootMotion);

private:
    struct LayerPose;
    struct Mixed {  // of several clips that set the same thing
        WrittenValue value;
        float weight = 0;
    };
    struct Target {  // a thing that written clips set
        enum class What { Unknown, Missing, Position, Degrees, Scale, Active, Morph, Field };
        What what = What::Unknown;
        Ref<SceneObject> object;
        Ref<Component> component;
        const ComponentField* field = nullptr;
        std::string morph, applied;
    };

    void ApplyToJoints(const StatePlayer& player, bool rootMotion);
    void BindJoints();
    template <class Do>
    void ForJointsBelow(const std::string& top, Do&& call) const;
    void Cross(LayerPose& pose, const StatePlayer::Layer& layer);  // over to the next state's pose
    void Lay(const StatePlayer& player, int layer, float weight, std::vector<JointPose>& body) const;
    // False if the state has no recorded clip.
    bool Sample(const StatePlayer& player, int layer, const StatePlayer::Playing& playing,
                std::vector<JointPose>& pose);
    void Travel(const StatePlayer& player);
    vec3 TakeTravel(const StatePlayer& player, const StatePlayer::Playing& playing, float amount);
    bool IsMorph(int target) const;
    void ApplyWritten(const StatePlayer& player);
    void Collect(const StatePlayer& player, int layer, const StatePlayer::Playing& playing, float weight);
    void Resolve(Target& target, const Controller::Target& rules);
    void Set(Target& target, const WrittenValue& value);

    const Controller& rules_;
    SceneObject& object_;
    Ref<Skeleton> skeleton_;
    bool hasLooked_ = false;                // for it
    std::shared_ptr<Rig> rig_;              // the following belong to it
    std::vector<std::vector<int>> bound_;   // for each clip file
    std::vector<std::vector<bool>> moves_;  // for each layer: the joints it moves; empty for all
    std::vector<std::vector<int>> spares_;  // and by which parameter it spares them; -1 for none
    struct LayerPose {
        std::vector<JointPose> now, frozen;
        int cuts = 0;
        struct Way {  // from turn to turn, as they were last
            quat from, to;
        };
        std::vector<Way> ways;  // of all joints, while another state comes
        int next = -1;
        float progress = 0;
    };
    std::vector<LayerPose> poses_;  // for each layer
    std::vector<JointPose> scratch_;
    std::vector<Mixed> mixed_;
    std::vector<Target> targets_;
};

}  // namespace platform
