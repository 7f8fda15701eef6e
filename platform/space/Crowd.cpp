#include "platform/space/Crowd.h"

#include <DetourCommon.h>

#include <glm/geometric.hpp>

#include "platform/core/Time.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavAgent.h"
#include "platform/space/NavGround.h"
#include "platform/space/NavWay.h"

namespace platform {
namespace {

// Seconds after which a walking person's path is searched for anew.
constexpr float planEvery = .4f;
constexpr float goalReached = .03f;  // metres that are left when the goal counts as reached
// Within so many metres of the goal, people don't begin to squeeze past others if the goal is taken.
constexpr float beforeTheGoal = .7f;
// Metres a second by which people may move faster than their own speed, for example when others push them.
constexpr float stepsAside = 1;

std::vector<NavAgent*> agents;
std::vector<NavObstacle*> obstacles;

}  // namespace

void Crowd::Join(NavAgent& agent) {
    agents.push_back(&agent);
}
void Crowd::Leave(NavAgent& agent) {
    std::erase(agents, &agent);
    if (agent.way_->people && agent.way_->place >= 0) agent.way_->people->removeAgent(agent.way_->place);
    agent.way_->people = nullptr;
}
void Crowd::Join(NavObstacle& obstacle) {
    obstacles.push_back(&obstacle);
}
void Crowd::Leave(NavObstacle& obstacle) {
    std::erase(obstacles, &obstacle);
}

Crowd::Crowd() : people_(dtAllocCrowd(), dtFreeCrowd) {}

Crowd::~Crowd() {
    for (NavAgent* agent : agents)
        if (agent->way_->people == people_.get()) agent->way_->people = nullptr;
}

void Crowd::SetGround(const NavGround* ground) {
    for (NavAgent* agent : agents) {
        if (agent->way_->people != people_.get()) continue;
        agent->way_->people = nullptr;
        agent->way_->untilPlan = 0;
    }
    standing_.clear();
    ground_ = ground;
    if (!ground) return;
    people_->init(mostPeople, .5f, &ground->GetMesh());
    dtObstacleAvoidanceParams avoidance = *people_->getObstacleAvoidanceParams(0);
    avoidance.horizTime = 1;  // seconds that people look ahead; with more, they would slow down at every wall
    people_->setObstacleAvoidanceParams(0, &avoidance);
}

int Crowd::Add(vec3 at, float within, float radius, float acceleration, bool avoids) {
    const std::optional<vec3> floor = ground_->Nearest(at, within, {});
    if (!floor) return -1;
    dtCrowdAgentParams params{};
    params.radius = radius;
    params.height = 1.5f;
    params.maxAcceleration = acceleration;
    params.maxSpeed = 5;
    params.collisionQueryRange = avoids ? radius * 8 : 0;
    params.pathOptimizationRange = radius * 20;
    params.updateFlags = avoids ? DT_CROWD_OBSTACLE_AVOIDANCE : 0;
    params.obstacleAvoidanceType = 0;
    return people_->addAgent(&floor->x, &params);
}

void Crowd::Update(float seconds) {
    if (!ground_ || seconds <= 0) return;
    SeeObstacles();
    for (NavAgent* agent : agents) Steer(*agent, seconds);
    people_->update(seconds, nullptr);
    // Put obstacles back to their places, because the crowd may have pushed them away.
    for (const Standing& standing : standing_) Put(standing.index, standing.at);
    for (NavAgent* agent : agents) Follow(*agent, seconds);
}

void Crowd::SeeObstacles() {
    std::erase_if(standing_, [&](const Standing& standing) {
        const bool stays = standing.obstacle && standing.obstacle->IsActive() &&
                           glm::distance(standing.obstacle->GetObject().GetPosition(), standing.at) < .05f;
        if (!stays) people_->removeAgent(standing.index);
        return !stays;
    });
    for (NavObstacle* obstacle : obstacles) {
        if (std::any_of(standing_.begin(), standing_.end(),
                        [&](const Standing& s) { return s.obstacle == obstacle; }))
            continue;
        const vec3 at = obstacle->GetObject().GetPosition();
        // An obstacle that stands on no floor is left out: `Add` gives -1 for it.
        if (const int index = Add(at, obstacle->radius, obstacle->radius, 0, false); index >= 0)
            standing_.push_back({obstacle, index, at});
    }
}

void Crowd::Steer(NavAgent& agent, float seconds) {
    NavWay& way = *agent.way_;
    const vec3 at = agent.GetObject().GetPosition();
    // True if something other than the crowd has moved the person.
    const bool wasMoved = glm::distance(at, way.written) > .02f;
    if (way.people != people_.get() || wasMoved) {
        if (way.people && way.place >= 0) way.people->removeAgent(way.place);
        way.people = people_.get();
        way.place = Add(at, 1, agent.radius, agent.acceleration, agent.avoidsOthers);
        way.position = way.place < 0 ? at : FromDetour(people_->getAgent(way.place)->npos);
        way.written = at;
        way.untilPlan = 0;
        // On a new floor plan, people go on at the speed at which they walked.
        if (way.place >= 0 && !wasMoved) dtVcopy(people_->getEditableAgent(way.place)->vel, &way.velocity.x);
    }
    if (way.place < 0) return;

    const bool squeezes = way.squeezeFor > 0;
    way.squeezeFor -= seconds;
    dtCrowdAgentParams params = people_->getAgent(way.place)->params;
    const bool avoids = agent.avoidsOthers && !squeezes;
    params.radius = agent.radius;
    params.maxAcceleration = agent.acceleration * 1.5f;
    params.maxSpeed = std::max(agent.speed, .01f);
    params.collisionQueryRange = avoids ? agent.radius * 6 : 0;
    // With nobody near, following the path is enough.
    const bool isAlone = people_->getAgent(way.place)->nneis == 0;
    params.updateFlags = avoids && !isAlone ? DT_CROWD_OBSTACLE_AVOIDANCE : 0;
    people_->updateAgentParameters(way.place, &params);

    way.untilPlan -= seconds;
    if (way.HasPath() && way.untilPlan <= 0 && !way.isOnLink) {
        way.untilPlan = planEvery;
        if (NavPath path = ground_->FindPath(way.position, way.goal);
            path.status != NavPath::Status::Invalid) {
            WalkAroundOthers(path, agent);
            way.Take(std::move(path));
        }
    }
    vec3 wanted = way.Next(agent);
    // If another person or thing is at exactly the same spot, let this person step forward, because otherwise
    // Detour can't part them.
    if (!way.HasPath() && IsAnotherAt(way.position, .001f, agent))
        wanted = agent.GetObject().GetForward() * .05f;
    people_->requestMoveVelocity(way.place, &wanted.x);
    const bool mayPass = way.GetLeft() > beforeTheGoal || !IsAnotherAt(way.goal, 2 * agent.radius, agent);
    way.NoticeHowFar(glm::length(wanted) > .1f, mayPass, seconds);
}

bool Crowd::IsAnotherAt(vec3 place, float within, const NavAgent& agent) const {
    const auto isHere = [&](vec3 other) { return AlongFloor(other, place) < within; };
    return std::ranges::any_of(standing_, [&](const Standing& one) { return isHere(one.at); }) ||
           std::ranges::any_of(agents, [&](const NavAgent* other) {
               return other != &agent && other->way_->place >= 0 && isHere(other->way_->position);
           });
}

// Leads the path around people and things that stand in the way. People who are walking are left out, because
// they are out of the way soon.
void Crowd::WalkAroundOthers(NavPath& path, const NavAgent& agent) const {
    if (!agent.avoidsOthers || !path.links.empty()) return;
    const auto avoid = [&](vec3 other, float radius) {
        // The distance to keep between both middles, with a little extra room.
        const float room = agent.radius + radius + .16f;
        if (AlongFloor(other, path.corners.back()) < room || AlongFloor(other, path.corners.front()) < room)
            return;
        for (std::size_t i = 1; i < path.corners.size(); ++i) {
            const vec3 from = path.corners[i - 1], way = path.corners[i] - from;
            const float length = glm::dot(way, way);
            if (length < 1e-4f) continue;
            const float at = glm::dot(other - from, way) / length;
            const vec3 near = from + way * std::clamp(at, 0.f, 1.f);
            if (at <= 0 || at >= 1 || AlongFloor(near, other) >= room || std::abs(near.y - other.y) > 1)
                continue;
            vec3 aside = glm::normalize(vec3(way.z, 0, -way.x));
            if (glm::dot(near - other, aside) < 0) aside = -aside;  // the shorter way round
            for (const vec3 corner : {other + aside * (room + .04f), other - aside * (room + .04f)})
                if (const std::optional<vec3> free = ground_->Nearest(corner, .05f, {})) {
                    path.corners.insert(path.corners.begin() + std::ptrdiff_t(i), *free);
                    return;
                }
        }
    };
    for (const NavAgent* other : agents)
        if (other != &agent && other->way_->place >= 0 && !other->way_->HasPath())
            avoid(other->way_->position, other->radius);
    for (const Standing& standing : standing_)
        if (standing.obstacle) avoid(standing.at, standing.obstacle->radius);
}

void Crowd::Put(int index, vec3 place) {
    dtCrowdAgent& person = *people_->getEditableAgent(index);
    person.corridor.movePosition(&place.x, const_cast<dtNavMeshQuery*>(&ground_->GetQuery()),
                                 people_->getFilter(0));
    dtVcopy(person.npos, person.corridor.getPos());
}

void Crowd::Follow(NavAgent& agent, float seconds) {
    NavWay& way = *agent.way_;
    if (way.place < 0 || way.people != people_.get()) return;
    dtCrowdAgent* const person = people_->getEditableAgent(way.place);
    if (!agent.givesWay && !way.HasPath()) Put(way.place, way.position);
    if (way.HasPath() && !way.isStopped && way.GetLeft() <= std::max(agent.stoppingDistance, goalReached)) {
        if (agent.stoppingDistance < goalReached) Put(way.place, way.path.corners.back());
        dtVset(person->vel, 0, 0, 0);
        way.path = {};
    }
    // Take the height from the floor's polygon, because Detour finds no height at the very edge of one.
    // People who walk along a banister would otherwise end up under the stairs.
    if (vec3 floor; dtStatusSucceed(ground_->GetQuery().closestPointOnPoly(person->corridor.getFirstPoly(),
                                                                           person->npos, &floor.x, nullptr)))
        person->npos[1] = floor.y;
    way.position = FromDetour(person->npos);
    way.velocity = FromDetour(person->vel);
    SceneObject& object = agent.GetObject();
    if (!way.isOnLink) {
        const vec3 at = object.GetPosition(), rest = way.position - at;
        const float most = (agent.speed + stepsAside) * seconds, left = glm::length(rest);
        object.SetPosition(left > most ? at + rest * (most / left) : way.position);
    }
    way.written = object.GetPosition();
    const vec3 ahead(way.velocity.x, 0, way.velocity.z);
    if (!agent.turnsObject || way.isOnLink || glm::length(ahead) < .15f) return;
    const float now = DegreesFromTurn(object.GetTurn()).y, to = DegreesFromTurn(TurnTowards(ahead)).y;
    const float step = std::remainder(to - now, 360.f), most = agent.turnSpeed * seconds;
    object.SetTurn(TurnFromDegrees({0, now + std::clamp(step, -most, most), 0}));
}

}  // namespace platform
