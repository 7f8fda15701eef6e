// Moves everyone who walks on a NavMesh: along their ways, and around each other.
#pragma once
#include <DetourCrowd.h>

#include <memory>
#include <vector>

#include "platform/core/Math.h"
#include "platform/core/Ref.h"

namespace platform {

class NavAgent;
class NavGround;
class NavObstacle;
struct NavPath;

class Crowd {
public:
    static constexpr int mostPeople = 64;

    Crowd();
    ~Crowd();
    void SetGround(const NavGround* ground);  // the old one may be gone; none takes everybody off
    void Update(float seconds);

    // Agents and obstacles that are switched on, of the whole game.
    static void Join(NavAgent& agent);
    static void Leave(NavAgent& agent);
    static void Join(NavObstacle& obstacle);
    static void Leave(NavObstacle& obstacle);

private:
    struct Standing {  // an obstacle's place in the crowd
        Ref<NavObstacle> obstacle;
        int index;
        vec3 at;
    };
    // Its place; -1 if there is no floor within so many metres.
    int Add(vec3 at, float within, float radius, float acceleration, bool avoids);
    void SeeObstacles();
    void Steer(NavAgent& agent, float seconds);
    bool IsAnotherAt(vec3 place, float within, const NavAgent& agent) const;
    void WalkAroundOthers(NavPath& path, const NavAgent& agent) const;
    void Put(int index, vec3 place);
    void Follow(NavAgent& agent, float seconds);  // the object goes where its place in the crowd is

    std::unique_ptr<dtCrowd, void (*)(dtCrowd*)> people_;
    const NavGround* ground_ = nullptr;
    std::vector<Standing> standing_;
};

}  // namespace platform
