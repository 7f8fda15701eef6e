/*
 * Lets chains of joints swing like cloth by simulating a point at the lower end of each joint.
 * Start builds the points strand by strand, with threads between neighbouring strands. Each frame
 * LateUpdate finds where the animation wants the points, swings them in world space in fixed
 * steps, and turns the joints towards them. A point comes after the one above it in points_, and
 * the loops of FindWanted, Swing and TurnJoints rely on that order.
 */
#include "platform/space/Cloth.h"

#include <glm/geometric.hpp>
#include <glm/gtx/quaternion.hpp>

#include "platform/animation/Skeleton.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/space/Collider.h"

namespace platform {

COMPONENT(Cloth, strands, hem, stiffness, drag, wind, around, thickness)

namespace {

constexpr float step = 1 / 60.f;
constexpr float jump = .5f;  // metres in a frame: nobody walks like that, it hangs still then

// The first child alone, or -1 at the end: where a joint branches, the other branches are not part
// of the strand.
int ChildOf(const Rig& rig, int joint) {
    for (std::size_t i = 0; i < rig.GetJoints().size(); ++i)
        if (rig.GetJoints()[i].parent == joint) return int(i);
    return -1;
}

// The share of the way is held between 0 and 1, so a point beyond an end gets that end. Without
// any length it is the start, which avoids dividing by 0.
vec3 NearestOn(vec3 from, vec3 to, vec3 point) {
    const vec3 way = to - from;
    const float length = glm::dot(way, way);
    return length > 0 ? from + way * std::clamp(glm::dot(point - from, way) / length, 0.f, 1.f) : from;
}

}  // namespace

Cloth::Cloth() = default;
Cloth::~Cloth() = default;

void Cloth::SetColliders(const std::vector<Collider*>& capsules) {
    capsules_.assign(capsules.begin(), capsules.end());
}

void Cloth::Start() {
    skeleton_ = GetObject().FindComponentAbove<Skeleton>();
    // Without a rig points_ stays empty, and Reset and LateUpdate do nothing.
    if (!skeleton_ || !skeleton_->rig) return LogWarning(Path(), ": there is no Skeleton for it");
    Prepare();
    Reset();
}

void Cloth::Prepare() {
    const Rig& rig = *skeleton_->rig;
    std::vector<std::vector<int>> rows;  // points of each strand
    for (const std::string& name : strands) {
        int joint = rig.Find(name);
        if (joint < 0) LogWarning(Path(), ": there is no joint \"", name, "\"");
        // An unknown name leaves an empty row, so its neighbours get no threads to it, nor to each
        // other across it.
        rows.emplace_back();
        for (int above = -1; joint >= 0; joint = ChildOf(rig, joint)) {
            const int next = ChildOf(rig, joint);
            const float length =
                next < 0 ? hem : glm::length(rig.GetJoints()[std::size_t(next)].rest.position);
            rows.back().push_back(int(points_.size()));
            points_.push_back({joint, above, length, {1, 0, 0, 0}});
            above = rows.back().back();
        }
    }
    // The threads below are as long as the wanted places are apart, so these must be known first.
    FindWanted();
    for (std::size_t i = 1; i < rows.size(); ++i)
        for (std::size_t k = 0; k < std::min(rows[i - 1].size(), rows[i].size()); ++k) {
            const int a = rows[i - 1][k], b = rows[i][k];
            threads_.push_back(
                {a, b, glm::distance(points_[std::size_t(a)].wanted, points_[std::size_t(b)].wanted)});
        }
    for (const std::string& name : around)
        if (const int joint = rig.Find(name); joint >= 0 && ChildOf(rig, joint) >= 0)
            limbs_.emplace_back(joint, ChildOf(rig, joint));
}

vec3 Cloth::Held(const Point& point) const {
    if (point.above >= 0) return points_[std::size_t(point.above)].now;
    return skeleton_->GetObject().ToWorld(vec3(skeleton_->GetMatrices()[std::size_t(point.joint)][3]));
}

// Where each point would be if nothing swung.
void Cloth::FindWanted() {
    const std::vector<JointPose>& pose = skeleton_->EditPose();
    // Read back as wanted, those would make each swing the new shape to return to.
    const bool isNew = skeleton_->GetPoseNumber() != poseNumber_;  // else our own turns are still in it
    for (Point& point : points_)
        if (isNew) point.turn = pose[std::size_t(point.joint)].turn;
    const mat4& place = skeleton_->GetObject().GetMatrix();
    for (Point& point : points_) {
        const int parent = skeleton_->rig->GetJoints()[std::size_t(point.joint)].parent;
        const mat4 above = parent < 0 ? mat4(1) : skeleton_->GetMatrices()[std::size_t(parent)];
        const Rig& rig = *skeleton_->rig;
        const int next = ChildOf(rig, point.joint);
        const vec3 along = next < 0 ? vec3(0, -hem, 0) : rig.GetJoints()[std::size_t(next)].rest.position;
        const vec3 way = vec3(place * above * vec4(point.turn * along, 0));
        const vec3 from = point.above >= 0
                              ? points_[std::size_t(point.above)].wanted
                              : vec3(place * skeleton_->GetMatrices()[std::size_t(point.joint)][3]);
        point.wanted = from + way;
    }
}

void Cloth::Reset() {
    if (points_.empty()) return;
    FindWanted();
    for (Point& point : points_) point.now = point.before = point.wanted;
}

std::vector<Cloth::Capsule> Cloth::FindCapsules() const {
    std::vector<Capsule> found;
    const SceneObject& body = skeleton_->GetObject();
    const auto at = [&](int joint) {
        return body.ToWorld(vec3(skeleton_->GetMatrices()[std::size_t(joint)][3]));
    };
    for (const auto& [from, to] : limbs_) found.push_back({at(from), at(to), thickness});
    for (const Ref<Collider>& collider : capsules_) {
        if (!collider || !collider->IsActive()) continue;
        // The height counts both round ends: 1.8 with a radius of .3 gives .6 to each side of the
        // centre. Below twice the radius it is a ball.
        const vec3 half(0, std::max(collider->height / 2 - collider->radius, 0.f), 0);
        const SceneObject& object = collider->GetObject();
        found.push_back({object.ToWorld(collider->centre - half), object.ToWorld(collider->centre + half),
                         collider->radius});
    }
    return found;
}

void Cloth::PushOut(const std::vector<Capsule>& capsules) {
    for (Point& point : points_)
        for (const Capsule& capsule : capsules) {
            const vec3 middle = NearestOn(capsule.from, capsule.to, point.now), way = point.now - middle;
            const float length = glm::length(way);
            // A point on the middle line itself has no direction to go and is left where it is.
            if (length < capsule.radius && length > 1e-5f)
                point.now = middle + way * (capsule.radius / length);
        }
}

void Cloth::Swing(float seconds) {
    const std::vector<Capsule> capsules = FindCapsules();
    // What is less than a step waits in rest_ for the next frame: of .025 seconds one step is
    // taken and .0083 stay. After a long frame at most four steps are made up, and the rest is
    // dropped.
    for (rest_ = std::min(rest_ + seconds, 4 * step); rest_ >= step; rest_ -= step) {
        for (Point& point : points_) {
            // The speed isn't stored but read from the last two places, so whatever moves a point
            // below also changes its speed in the next step.
            const vec3 speed = (point.now - point.before) * (1 - drag);
            point.before = point.now;
            point.now += speed + (vec3(0, -9.81f, 0) + wind) * (step * step);
        }
        for (int round = 0; round < 3; ++round) {
            // A third in each round: stiffness .3 closes .1 of the gap three times, 27% in all, if
            // nothing else pulls.
            for (Point& point : points_) point.now += (point.wanted - point.now) * (stiffness / 3);
            for (const Thread& thread : threads_) {
                Point &a = points_[std::size_t(thread.a)], &b = points_[std::size_t(thread.b)];
                const vec3 way = b.now - a.now;
                const float length = std::max(glm::length(way), 1e-5f);
                if (length <= thread.length) continue;  // cloth folds, but doesn't stretch
                // Half to each end: a thread of 1 stretched to 1.2 moves both by .1.
                const vec3 pull = way * ((length - thread.length) / length / 2);
                a.now += pull;
                b.now -= pull;
            }
            PushOut(capsules);
            // Last in the round, so that a strand keeps its lengths even where a capsule pushes
            // it. From the top down, as Held gives the corrected place above.
            for (Point& point : points_) {
                const vec3 from = Held(point), way = point.now - from;
                point.now = from + way * (point.length / std::max(glm::length(way), 1e-5f));
            }
        }
    }
}

void Cloth::TurnJoints() {
    std::vector<JointPose>& pose = skeleton_->EditPose();
    for (const Point& point : points_) pose[std::size_t(point.joint)].turn = point.turn;
    for (const Point& point : points_) {  // from the held edge down: each turn carries what hangs on it
        // GetMatrices has to include the turn just given to the joint above.
        skeleton_->PoseChanged();
        const int parent = skeleton_->rig->GetJoints()[std::size_t(point.joint)].parent;
        const quat above =
            skeleton_->GetObject().GetTurn() *
            (parent < 0 ? quat(1, 0, 0, 0)
                        : glm::quat_cast(glm::mat3(skeleton_->GetMatrices()[std::size_t(parent)])));
        const int next = ChildOf(*skeleton_->rig, point.joint);
        const vec3 along = next < 0
                               ? vec3(0, -1, 0)
                               : glm::normalize(skeleton_->rig->GetJoints()[std::size_t(next)].rest.position);
        const vec3 is = above * point.turn * along;
        const vec3 from =
            skeleton_->GetObject().ToWorld(vec3(skeleton_->GetMatrices()[std::size_t(point.joint)][3]));
        const vec3 should = glm::normalize(point.now - from);
        // The rotation is found in world space, so it is brought into the space of the parent:
        // `above` times the new turn then takes `along` to `should`.
        pose[std::size_t(point.joint)].turn =
            glm::inverse(above) * glm::rotation(is, should) * above * point.turn;
    }
    skeleton_->PoseChanged();
    // After the last PoseChanged, so that FindWanted can tell this pose from a new one.
    poseNumber_ = skeleton_->GetPoseNumber();
}

void Cloth::LateUpdate() {
    if (points_.empty() || !skeleton_ || Time::Delta() <= 0) return;
    const vec3 before = points_[0].wanted;
    FindWanted();
    if (glm::distance(before, points_[0].wanted) > jump) Reset();
    Swing(Time::Delta());
    TurnJoints();
}

}  // namespace platform
