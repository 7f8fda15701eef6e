// The way an agent is on, and how far it has come.
#pragma once
#include <DetourCrowd.h>

#include "platform/core/Math.h"
#include "platform/space/NavMesh.h"

namespace platform {

class NavAgent;

inline vec3 FromDetour(const float* v) {
    return {v[0], v[1], v[2]};
}
inline float AlongFloor(vec3 a, vec3 b) {
    return std::hypot(a.x - b.x, a.z - b.z);
}

struct NavWay {
    static constexpr float nowhere = 1e9f;

    NavPath path;
    std::size_t corner = 1;  // the next one
    vec3 goal{0};            // as it was asked for; the path may end before it
    bool isStopped = false;

    bool isOnLink = false;
    vec3 linkStart{0}, linkEnd{0};

    dtCrowd* people = nullptr;  // the crowd it walks in, and its place there; -1: off the floor
    int place = -1;
    vec3 position{0}, velocity{0};
    vec3 written{nowhere};  // where its object was left
    float untilPlan = 0;

    vec3 lastPlace{0};  // a while ago, to notice when nothing goes on
    float since = 0, squeezeFor = 0;

    bool HasPath() const { return path.corners.size() > 1; }
    void Take(NavPath path);
    float GetLeft() const;             // metres along the path
    vec3 Next(const NavAgent& agent);  // the speed and direction it wants now
    void NoticeHowFar(bool wantsToMove, bool mayPass, float seconds);
};

}  // namespace platform
