/*
 * Turns the animations of a .glb file into lists of evenly spaced values and mixes these into
 * poses. ReadClip passes each channel through Resample, so that Clip::Sample needs only an index
 * and a mix, without a search for keys. Both count frames with the same formula from the clip's
 * seconds, and the lists fit the indices only while the two agree. A list of one value stands
 * still, and an empty one leaves the pose untouched. ClipFile::BindTo makes the table from the
 * file's joints to a rig's that Sample takes.
 */
#include "platform/animation/Clip.h"

#include <glm/geometric.hpp>
#include <nlohmann/json.hpp>

#include "platform/core/Text.h"
#include "platform/resources/GlbFile.h"

namespace platform {
namespace {

// Mixes two turns number by number, because most are so close to each other that this is as good as an arc.
quat Mix(quat from, quat to, float amount) {
    // A turn and its negative are the same turn, so the second one is negated when the two point
    // apart; otherwise the mix would go the long way round.
    const float side = glm::dot(from, to) < 0 ? -amount : amount;
    // Mixing number by number shortens the result, and only one of length 1 is a turn.
    return glm::normalize(quat(from.w * (1 - amount) + to.w * side, from.x * (1 - amount) + to.x * side,
                               from.y * (1 - amount) + to.y * side, from.z * (1 - amount) + to.z * side));
}
vec3 Mix(vec3 from, vec3 to, float amount) {
    return from + (to - from) * amount;
}

struct Moment {  // a frame, and how far it is on the way to the next one
    std::size_t frame;
    float rest;
};

// Needs at least one frame. With 30 frames, time .55 gives frame 16 and a rest of .5; time 1 gives
// frame 29 and a rest of 1 instead of frame 30, so that frame + 1 is still in a list of 31 values.
Moment MomentAt(float time, std::size_t frames) {
    const float at = std::clamp(time, 0.f, 1.f) * float(frames);
    const std::size_t frame = std::min(std::size_t(at), frames - 1);
    return {frame, at - float(frame)};
}

template <class T>
void SampleList(const std::vector<T>& values, Moment at, T& to) {
    // The joint keeps what the pose already held, because the clip says nothing about it.
    if (values.empty()) return;
    if (values.size() == 1)
        to = values[0];
    else
        to = Mix(values[at.frame], values[at.frame + 1], at.rest);
}

// Turns a track with keys at any times into one value for each frame, or into a single
// value if nothing moves.
template <class T>
std::vector<T> Resample(const std::vector<float>& times, const std::vector<T>& values, float seconds,
                        bool steps) {
    // A clip of 1.02 seconds gets 31 frames. They are spread over its whole length, so a frame may
    // last a little more or less than a thirtieth of a second.
    const std::size_t frames = std::size_t(std::max(1.f, std::round(seconds * Clip::framesPerSecond)));
    std::vector<T> even;
    // One more value than frames, because the last frame needs an end to mix towards.
    even.reserve(frames + 1);
    std::size_t key = 0;
    bool still = true;
    for (std::size_t i = 0; i <= frames; ++i) {
        const float time = seconds * float(i) / float(frames);
        while (key + 1 < times.size() && times[key + 1] <= time) ++key;
        // Before the first key and after the last one the nearest value holds. In the other branch
        // the time lies strictly between two keys, so the division below can't be by 0.
        if (key + 1 >= times.size() || time <= times[key] || steps)
            even.push_back(values[key]);
        else
            even.push_back(
                Mix(values[key], values[key + 1], (time - times[key]) / (times[key + 1] - times[key])));
        still = still && even.back() == even.front();
    }
    // One value is the sign for "doesn't move" on which SampleList and FindTravel rely.
    if (still) even.resize(1);
    return even;
}

std::vector<vec3> ToPoints(const std::vector<float>& numbers) {
    std::vector<vec3> points(numbers.size() / 3);
    for (std::size_t i = 0; i < points.size(); ++i)
        points[i] = {numbers[3 * i], numbers[3 * i + 1], numbers[3 * i + 2]};
    return points;
}
std::vector<quat> ToTurns(const std::vector<float>& numbers) {
    std::vector<quat> turns(numbers.size() / 4);
    // The file has the order x, y, z, w, but the constructor takes w first.
    for (std::size_t i = 0; i < turns.size(); ++i)
        turns[i] =
            glm::normalize(quat(numbers[4 * i + 3], numbers[4 * i], numbers[4 * i + 1], numbers[4 * i + 2]));
    return turns;
}

// Keeps only the values of a spline, which has three entries for each key: in-slope, value and out-slope.
template <class T>
std::vector<T> KeepMiddles(std::vector<T> values) {
    // Works in place, because each value is read from behind the place it is written to: 1 to 0, 4
    // to 1, 7 to 2. Without the slopes, a spline is then mixed in straight lines between its keys.
    for (std::size_t i = 0; i < values.size() / 3; ++i) values[i] = values[3 * i + 1];
    values.resize(values.size() / 3);
    return values;
}

Clip ReadClip(const GlbFile& glb, const nlohmann::json& from) {
    Clip clip;
    clip.name = from.value("name", "");
    const nlohmann::json notes = from.value("extras", nlohmann::json::object());
    clip.speed = notes.value("speed", 0.f);
    if (const auto travel = notes.find("travel"); travel != notes.end())
        clip.travel = {travel->at(0).get<float>(), travel->at(1).get<float>()};
    const nlohmann::json& samplers = from.at("samplers");
    // The latest key of all samplers sets the length, so a joint whose keys end earlier holds its
    // last value until then.
    for (const nlohmann::json& sampler : samplers)
        for (const float time : glb.Floats(sampler.at("input").get<int>(), 1))
            clip.seconds = std::max(clip.seconds, time);
    if (clip.seconds <= 0) clip.seconds = 1 / Clip::framesPerSecond;  // a still pose
    for (const nlohmann::json& channel : from.at("channels")) {
        const nlohmann::json& target = channel.at("target");
        const std::string path = target.at("path").get<std::string>();
        const int joint = target.value("node", -1);
        // Sample uses the joint as an index without looking, so one outside the file's nodes must
        // stop here.
        if (joint < 0 || joint >= int(glb.nodes.size()) || path == "weights") continue;
        const nlohmann::json& sampler = samplers.at(channel.at("sampler").get<std::size_t>());
        const std::string kind = sampler.value("interpolation", "LINEAR");
        const std::vector<float> times = glb.Floats(sampler.at("input").get<int>(), 1);
        // Position, turn and scale of one joint come in separate channels and are gathered in one
        // track.
        auto track = std::find_if(clip.tracks.begin(), clip.tracks.end(),
                                  [&](const auto& t) { return t.joint == joint; });
        if (track == clip.tracks.end()) track = clip.tracks.insert(track, Clip::Track{joint});
        const auto read = [&](auto values) {
            if (kind == "CUBICSPLINE") values = KeepMiddles(std::move(values));
            // Resample needs at least one key and a value for each, so this has to be checked
            // after the slopes are gone and before it runs.
            if (times.empty() || values.size() != times.size())
                glb.Refuse(Join("the clip ", clip.name, " has ", values.size(), " values for ", times.size(),
                                " moments"));
            return Resample(times, values, clip.seconds, kind == "STEP");
        };
        const int output = sampler.at("output").get<int>();
        if (path == "rotation")
            track->turns = read(ToTurns(glb.Floats(output, 4)));
        else
            (path == "scale" ? track->scales : track->positions) = read(ToPoints(glb.Floats(output, 3)));
    }
    return clip;
}

}  // namespace

void Blend(JointPose& pose, const JointPose& other, float amount) {
    pose.position = Mix(pose.position, other.position, amount);
    pose.scale = Mix(pose.scale, other.scale, amount);
    pose.turn = Mix(pose.turn, other.turn, amount);
}

void Clip::Sample(float time, const std::vector<int>& joints, std::vector<JointPose>& pose) const {
    // Must stay the same formula as in Resample, or the frame would miss the lists' length.
    const Moment moment = MomentAt(time, std::size_t(std::max(1.f, std::round(seconds * framesPerSecond))));
    for (const Track& track : tracks) {
        // The table needs an entry for each joint of the file, in the file's order, as BindTo
        // makes it.
        const int joint = joints[std::size_t(track.joint)];
        if (joint < 0) continue;
        JointPose& to = pose[std::size_t(joint)];
        SampleList(track.positions, moment, to.position);
        SampleList(track.turns, moment, to.turn);
        SampleList(track.scales, moment, to.scale);
    }
}

// The result points into this clip's tracks and is good only as long as they stay unchanged.
const Clip::Track* Clip::FindTravel() const {
    for (const Track& track : tracks)
        if (track.positions.size() > 1) return &track;
    return nullptr;
}

vec3 Clip::PositionAt(const Track& track, float time) {
    vec3 position(0);
    // The list itself tells the number of frames: 31 positions make 30.
    SampleList(track.positions, MomentAt(time, track.positions.size() - 1), position);
    return position;
}

std::shared_ptr<ClipFile> ClipFile::Load(std::string_view path) {
    return Resources::Get<ClipFile>(
        path, {".glb"},
        [](const Resources::File& file) {
            const GlbFile glb(file);
            std::vector<Clip> clips;
            std::vector<std::string> joints;
            // All nodes are listed, in the file's order, because a track's joint is an index among
            // them.
            for (const GlbFile::Node& node : glb.nodes) joints.push_back(node.name);
            try {
                if (const auto list = glb.Json().find("animations"); list != glb.Json().end())
                    for (const nlohmann::json& animation : *list) clips.push_back(ReadClip(glb, animation));
            } catch (const nlohmann::json::exception& error) {
                glb.Refuse(error.what());
            }
            return std::make_shared<ClipFile>(std::move(clips), std::move(joints));
        },
        [] { return std::make_shared<ClipFile>(); });
}

// The first of several clips with one name is found. The pointer is into this file's list, so
// whoever keeps it must keep the file too.
const Clip* ClipFile::Find(std::string_view name) const {
    for (const Clip& clip : clips_)
        if (clip.name == name) return &clip;
    return nullptr;
}

std::vector<int> ClipFile::BindTo(const Rig& rig) const {
    std::vector<int> joints;
    joints.reserve(joints_.size());
    for (const std::string& joint : joints_) joints.push_back(rig.Find(joint));
    return joints;
}

}  // namespace platform
