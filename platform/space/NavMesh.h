// Where people can walk. One stands in a scene; it looks at the Colliders around it by itself:
// those with a WalkableFloor on their object are floors and stairs, the others are in the way.
//     <NavMesh/>            <Object name="Floor"><Collider shape="Mesh"/><WalkableFloor
//     area="Cocinero"/></Object> if (auto point = NavMesh::Nearest(clicked, 0.1f))
//     agent.SetDestination(*point);
// When something is placed or moved, the mesh is made anew in the background.
#pragma once
#include <future>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {

class Crowd;
class NavGround;
struct NavShape;

struct NavPath {
    enum class Status { Complete, Partial, Invalid };  // Partial ends as near to the goal as one can get
    Status status = Status::Invalid;
    std::vector<vec3> corners;  // the first is the start, the last the end
    std::vector<int> links;     // the corners at which a NavLink begins
};

class NavMesh : public Component {
public:
    float radius = .2f;  // of the people: how far the way keeps from walls
    float height = 1.5f;
    float stepHeight = .25f;
    float slope = 50;  // degrees

    NavMesh();
    ~NavMesh() override;
    void Build();  // now; otherwise it notices by itself what changed
    bool IsBuilding() const { return building_.valid(); }

    // These ask the mesh of the open scene, and find nothing while there is none.
    static NavMesh* Current();
    static std::optional<vec3> Nearest(vec3 point, float within,
                                       std::string_view area = {});  // all areas if empty
    static NavPath FindPath(vec3 from, vec3 to);

    const NavGround* GetGround() const { return ground_.get(); }
    Crowd& GetCrowd() { return *crowd_; }

    void Start() override;
    void Update() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    std::uint64_t Fingerprint() const;  // of all that stands around
    NavShape Describe() const;
    void Adopt(std::unique_ptr<NavGround> ground);

    std::unique_ptr<NavGround> ground_;
    std::unique_ptr<Crowd> crowd_;
    std::future<std::unique_ptr<NavGround>> building_;
    std::uint64_t builtFrom_ = 0;
    std::uint32_t seenChanges_ = 0;
    float nextLook_ = 0;
};

// The top of this object's Collider can be walked on. An area's name lets one look for points there only.
class WalkableFloor : public Component {
public:
    std::string area;
};

// A way that isn't on the floor: a jump, a ladder. Agents stop at its start and let others move them (see
// NavAgent).
class NavLink : public Component {
public:
    Ref<SceneObject> from, to;
    bool bothWays = true;
};

}  // namespace platform
