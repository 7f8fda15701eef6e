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

constexpr float planEvery = .4f;     // seconds: who is pushed aside needs another way
constexpr float goalReached = .03f;  // metres: the last bit is one step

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
    if (ground) people_->init(mostPeople, .5f, &ground->GetMesh());
}

int Crowd::Add(vec3 at, float radius, float acceleration, bool avoids) {
    const std::optional<vec3> floor = ground_->Nearest(at, 1, {});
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
    for (const Standing& standing : standing_)  // nobody pushes them away
        people_->getEditableAgent(standing.index)
            ->corridor.movePosition(&standing.at.x, const_cast<dtNavMeshQuery*>(&ground_->GetQuery()),
                                    people_->getFilter(0));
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
        if (const int index = Add(at, obstacle->radius, 0, false); index >= 0)
            standing_.push_back({obstacle, index, at});
    }
}

void Crowd::Steer(NavAgent& agent, float seconds) {
    NavWay& way = *agent.way_;
    const vec3 at = agent.GetObject().GetPosition();
    const bool wasMoved = glm::distance(at, way.written) > .02f;  // by somebody else
    if (way.people != people_.get() || wasMoved) {
        if (way.people && way.place >= 0) way.people->removeAgent(way.place);
        way.people = people_.get();
        way.place = Add(at, agent.radius, agent.acceleration, agent.avoidsOthers);
        way.position = way.place < 0 ? at : FromDetour(people_->getAgent(way.place)->npos);
        way.written = at;
        way.untilPlan = 0;
    }
    if (way.place < 0) return;

    const bool squeezes = way.squeezeFor > 0;
    way.squeezeFor -= seconds;
    dtCrowdAgentParams params = people_->getAgent(way.place)->params;
    const bool avoids = agent.avoidsOthers && !squeezes;
    params.radius = agent.radius;
    params.maxAcceleration = agent.acceleration * 1.5f;
    params.maxSpeed = std::max(agent.speed, .01f);
    params.collisionQueryRange = avoids ? agent.radius * 8 : 0;
    params.updateFlags = avoids ? DT_CROWD_OBSTACLE_AVOIDANCE : 0;
    people_->updateAgentParameters(way.place, &params);

    way.untilPlan -= seconds;
    if (way.HasPath() && way.untilPlan <= 0 && !way.isOnLink) {
        way.untilPlan = planEvery;
        if (NavPath path = ground_->FindPath(way.position, way.goal); path.status != NavPath::Status::Invalid)
            way.Take(std::move(path));
    }
    const vec3 wanted = way.Next(agent);
    people_->requestMoveVelocity(way.place, &wanted.x);
    way.NoticeHowFar(glm::length(wanted) > .1f, seconds);
}

void Crowd::Follow(NavAgent& agent, float seconds) {
    NavWay& way = *agent.way_;
    if (way.place < 0 || way.people != people_.get()) return;
    dtCrowdAgent* person = people_->getEditableAgent(way.place);
    if (way.HasPath() && !way.isStopped && way.GetLeft() <= std::max(agent.stoppingDistance, goalReached)) {
        if (agent.stoppingDistance < goalReached) {
            const vec3 end = way.path.corners.back();
            person->corridor.movePosition(&end.x, const_cast<dtNavMeshQuery*>(&ground_->GetQuery()),
                                          people_->getFilter(0));
            dtVcopy(person->npos, person->corridor.getPos());
        }
        dtVset(person->vel, 0, 0, 0);
        way.path = {};
    }
    way.position = FromDetour(person->npos);
    way.velocity = FromDetour(person->vel);
    SceneObject& object = agent.GetObject();
    if (agent.movesObject && !way.isOnLink) object.SetPosition(way.position);
    way.written = object.GetPosition();
    const vec3 ahead(way.velocity.x, 0, way.velocity.z);
    if (!agent.turnsObject || way.isOnLink || glm::length(ahead) < .15f) return;
    const float now = DegreesFromTurn(object.GetTurn()).y, to = DegreesFromTurn(TurnTowards(ahead)).y;
    const float step = std::remainder(to - now, 360.f), most = agent.turnSpeed * seconds;
    object.SetTurn(TurnFromDegrees({0, now + std::clamp(step, -most, most), 0}));
}

}  // namespace platform
