#include "platform/space/NavAgent.h"

#include <glm/geometric.hpp>

#include "platform/scene/ComponentType.h"
#include "platform/space/Crowd.h"
#include "platform/space/NavWay.h"

namespace platform {

COMPONENT(NavAgent, speed, acceleration, turnSpeed, radius, stoppingDistance, avoidsOthers, turnsObject)
COMPONENT(NavObstacle, radius)

// ---------------------------------------------------------------- The way of a person

namespace {

constexpr float cornerReached = .1f;  // metres
// Seconds without progress after which a person may squeeze past others, and seconds that this lasts.
constexpr float patience = 1;
constexpr float littleWay = .3f;  // metres; less than this in that time is no progress

}  // namespace

void NavWay::Take(NavPath next) {
    path = std::move(next);
    corner = 1;
}

float NavWay::GetLeft() const {
    if (!HasPath()) return 0;
    float left = AlongFloor(position, path.corners[corner]);
    for (std::size_t i = corner + 1; i < path.corners.size(); ++i)
        left += glm::distance(path.corners[i - 1], path.corners[i]);
    return left;
}

vec3 NavWay::Next(const NavAgent& agent) {
    if (!HasPath() || isStopped || isOnLink) return vec3(0);
    while (corner + 1 < path.corners.size() && AlongFloor(position, path.corners[corner]) < cornerReached) {
        if (std::find(path.links.begin(), path.links.end(), int(corner)) != path.links.end()) {
            isOnLink = true;
            linkStart = path.corners[corner];
            linkEnd = path.corners[corner + 1];
            return vec3(0);
        }
        ++corner;
    }
    vec3 way = path.corners[corner] - position;
    way.y = 0;
    if (glm::dot(way, way) < 1e-8f) return vec3(0);
    const float left = std::max(GetLeft() - agent.stoppingDistance, 0.f);
    const float canStop = std::max(std::sqrt(2 * agent.acceleration * left), .1f);
    return glm::normalize(way) * std::min(agent.speed, canStop);
}

void NavWay::NoticeHowFar(bool wantsToMove, bool mayPass, float seconds) {
    since += seconds;
    if (wantsToMove && since < patience) return;
    if (wantsToMove && mayPass && AlongFloor(position, lastPlace) < littleWay) squeezeFor = patience;
    since = 0;
    lastPlace = position;
}

// ---------------------------------------------------------------- The component

NavAgent::NavAgent() : way_(std::make_unique<NavWay>()) {}
NavAgent::~NavAgent() = default;

void NavAgent::OnEnable() {
    Crowd::Join(*this);
}
void NavAgent::OnDisable() {
    Crowd::Leave(*this);
    *way_ = {};
}
void NavObstacle::OnEnable() {
    Crowd::Join(*this);
}
void NavObstacle::OnDisable() {
    Crowd::Leave(*this);
}

NavPath NavAgent::FindPath(vec3 point) const {
    return NavMesh::FindPath(GetObject().GetPosition(), point);
}

bool NavAgent::SetDestination(vec3 point) {
    if (way_->HasPath() && !way_->isStopped && glm::distance(point, way_->goal) < .001f) return true;
    NavPath path = FindPath(point);
    if (path.status == NavPath::Status::Invalid) return false;
    SetPath(path);
    way_->goal = point;
    return true;
}

void NavAgent::SetPath(const NavPath& path) {
    if (!way_->people || way_->place < 0) way_->position = GetObject().GetPosition();
    way_->Take(path);
    way_->isStopped = false;
    if (!path.corners.empty()) way_->goal = path.corners.back();
}

void NavAgent::Stop() {
    way_->isStopped = true;
}
void NavAgent::Resume() {
    way_->isStopped = false;
}
void NavAgent::ForgetPath() {
    way_->path = {};
}

bool NavAgent::Warp(vec3 point) {
    const std::optional<vec3> floor = NavMesh::Nearest(point, 1);
    ForgetPath();
    way_->isOnLink = false;
    GetObject().SetPosition(floor.value_or(point));
    // Mark the person as moved, because otherwise the crowd would undo a very short step.
    way_->written = vec3(NavWay::nowhere);
    return floor.has_value();
}

bool NavAgent::HasPath() const {
    return way_->HasPath();
}
bool NavAgent::HasArrived() const {
    return !way_->HasPath();
}
float NavAgent::GetRemainingDistance() const {
    return way_->GetLeft();
}
vec3 NavAgent::GetDestination() const {
    return way_->HasPath() ? way_->goal : GetObject().GetPosition();
}
vec3 NavAgent::GetVelocity() const {
    return way_->velocity;
}
const NavPath& NavAgent::GetPath() const {
    return way_->path;
}

bool NavAgent::IsOnLink() const {
    return way_->isOnLink;
}
vec3 NavAgent::GetLinkStart() const {
    return way_->linkStart;
}
vec3 NavAgent::GetLinkEnd() const {
    return way_->linkEnd;
}
void NavAgent::CompleteLink() {
    if (!std::exchange(way_->isOnLink, false)) return;
    GetObject().SetPosition(way_->linkEnd);
}

}  // namespace platform
