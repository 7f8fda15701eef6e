// Someone who finds the way and walks around others.
//     agent.SetDestination(*NavMesh::Nearest(clicked, 0.1f));
//     co_await Until([agent] { return agent->HasArrived(); });
#pragma once
#include <memory>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"
#include "platform/space/NavMesh.h"

namespace platform {

struct NavWay;

class NavAgent : public Component {
public:
    float speed = 1.3f;  // metres a second
    float acceleration = 8;
    float turnSpeed = 540;  // degrees a second
    float radius = .2f;
    float stoppingDistance = 0;
    bool avoidsOthers = true;
    bool givesWay = true;  // false: nobody pushes it aside while it stands
    bool turnsObject = true;

    NavAgent();
    ~NavAgent() override;

    bool SetDestination(vec3 point);  // false if it isn't on the mesh
    void SetPath(const NavPath& path);
    NavPath FindPath(vec3 point) const;
    void Stop();  // stands until Resume or a new destination
    void Resume();
    void ForgetPath();
    bool Warp(vec3 point);  // at once; false if there is no floor near it

    bool HasPath() const;
    bool HasArrived() const;             // no way left to go
    float GetRemainingDistance() const;  // along the path
    vec3 GetDestination() const;
    vec3 GetVelocity() const;
    const NavPath& GetPath() const;

    // On a NavLink: its ends, and done with it.
    bool IsOnLink() const;
    vec3 GetLinkStart() const;
    vec3 GetLinkEnd() const;
    void CompleteLink();

    void OnEnable() override;
    void OnDisable() override;

private:
    friend class Crowd;
    std::unique_ptr<NavWay> way_;
};

// Others walk around this: someone who stands still, or a thing too small for a new mesh.
class NavObstacle : public Component {
public:
    float radius = .25f;

    void OnEnable() override;
    void OnDisable() override;

private:
    friend class Crowd;
};

}  // namespace platform
