// One recorded movement: where joints are at each moment. They come from the animations of a .glb file.
//     ClipFile::Load("people/clips")->Find("walk")
#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/animation/Rig.h"

namespace platform {

class Clip {
public:
    static constexpr float framesPerSecond = 30;

    struct Track {  // of one joint; a list that never changes holds a single value, an unused one none
        int joint;  // in ClipFile::GetJoints
        std::vector<vec3> positions, scales;
        std::vector<quat> turns;
    };

    std::string name;
    float seconds = 0;
    float speed = 0;    // metres a second that its steps make, if it says so
    vec2 travel{0, 1};  // the part in which the body goes elsewhere: from before a chair onto it
    std::vector<Track> tracks;

    // Puts the joints where they are `time` (0 to 1) through the clip. `joints` says which of the pose's
    // joints each of the file's is, or -1.
    void Sample(float time, const std::vector<int>& joints, std::vector<JointPose>& pose) const;
    const Track* FindTravel() const;  // the first joint that goes somewhere, none if all stay
    static vec3 PositionAt(const Track& track, float time);
};

class ClipFile : public Resource {
public:
    ClipFile() = default;
    ClipFile(std::vector<Clip> clips, std::vector<std::string> joints)
        : clips_(std::move(clips)), joints_(std::move(joints)) {}
    static std::shared_ptr<ClipFile> Load(std::string_view path);

    const Clip* Find(std::string_view name) const;
    const std::vector<Clip>& GetClips() const { return clips_; }
    const std::vector<std::string>& GetJoints() const { return joints_; }
    std::vector<int> BindTo(const Rig& rig) const;  // for Clip::Sample

private:
    std::vector<Clip> clips_;
    std::vector<std::string> joints_;
};

// `amount` 0 leaves a pose as it is, 1 makes it the other one.
void Blend(JointPose& pose, const JointPose& other, float amount);

}  // namespace platform
