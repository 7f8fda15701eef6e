/*
 * Keeps the walkable floor up to date with the colliders in the scene. FindThings picks the
 * colliders that matter, Fingerprint reduces them to a number, and Describe copies them into a
 * NavShape. Start builds at once; later Update compares fingerprints, lets NavGround::Make run on
 * another thread, and passes the result to Adopt, which gives it to the crowd. The static
 * questions go to the mesh enabled last.
 */
#include "platform/space/NavMesh.h"

#include <glm/geometric.hpp>
#include <glm/gtc/matrix_transform.hpp>

#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/space/Collider.h"
#include "platform/space/ColliderBody.h"
#include "platform/space/ColliderSet.h"
#include "platform/space/Crowd.h"
#include "platform/space/NavAgent.h"
#include "platform/space/NavGround.h"

namespace platform {

COMPONENT(NavMesh, radius, height, stepHeight, slope)
COMPONENT(WalkableFloor, area)
COMPONENT(NavLink, from, to, bothWays)

namespace {

constexpr float lookEvery = .25f;  // seconds between two searches for things that have moved
constexpr float flat = .08f;       // metres; lower things, such as rugs, are no obstacles
// Smaller moves make no new floor plan, because an office chair creeps for seconds before it arrives.
constexpr float leastMove = .05f;  // metres

std::vector<NavMesh*> meshes;  // all active ones; the last one is used

struct Thing {
    const Collider* collider;
    const WalkableFloor* floor;
};

// Finds the floors and obstacles. People aren't among them, because they walk around each other.
std::vector<Thing> FindThings() {
    std::vector<Thing> things;
    for (const Collider* collider : ColliderSet::Get().GetAll()) {
        if (collider->trigger) continue;
        const WalkableFloor* floor = collider->GetObject().GetComponent<WalkableFloor>();
        // A WalkableFloor outweighs the rest: such a collider is taken even if it doesn't block
        // the way or belongs to an agent.
        if (!floor && (!collider->blocksWay || collider->GetObject().FindComponentAbove<NavAgent>()))
            continue;
        things.push_back({collider, floor});
    }
    return things;
}

}  // namespace

NavMesh::NavMesh() : crowd_(std::make_unique<Crowd>()) {}
// Defined here, where Crowd and NavGround are complete types. Members go in reverse order:
// building_ first, which waits for a running build, then the crowd, then the ground it walks on.
NavMesh::~NavMesh() = default;

NavMesh* NavMesh::Current() {
    return meshes.empty() ? nullptr : meshes.back();
}
void NavMesh::OnEnable() {
    meshes.push_back(this);
}
void NavMesh::OnDisable() {
    std::erase(meshes, this);
}

std::optional<vec3> NavMesh::Nearest(vec3 point, float within, std::string_view area) {
    const NavMesh* mesh = Current();
    return mesh && mesh->ground_ ? mesh->ground_->Nearest(point, within, area) : std::nullopt;
}

NavPath NavMesh::FindPath(vec3 from, vec3 to) {
    const NavMesh* mesh = Current();
    return mesh && mesh->ground_ ? mesh->ground_->FindPath(from, to) : NavPath();
}

// Adds up one hash per thing, so their order doesn't matter. Numbers are rounded to steps of 5 cm:
// 1.00 and 1.02 both give 20, but 1.03 gives 21. Addresses go in as well, so a fingerprint means
// nothing in another run.
std::uint64_t NavMesh::Fingerprint() const {
    std::uint64_t all = 0;
    for (const Thing& thing : FindThings()) {
        std::uint64_t one = reinterpret_cast<std::uintptr_t>(thing.collider);
        const Box box = thing.collider->GetBox();
        for (const vec3 part : {box.low, box.high, thing.collider->GetObject().GetForward()})
            for (const float number : {part.x, part.y, part.z})
                one = (one ^ std::uint64_t(std::lround(number / leastMove))) * 0x9E3779B97F4A7C15u;
        all += one ^ one >> 32;
    }
    return all;
}

// Copies what the build needs, so that NavGround::Make can work on another thread without touching
// the scene.
NavShape NavMesh::Describe() const {
    NavShape shape;
    shape.radius = radius, shape.height = height, shape.stepHeight = stepHeight, shape.slope = slope;
    for (const auto& [collider, floor] : FindThings()) {
        const Box box = collider->GetBox();
        if (!floor && box.Size().y < flat) continue;
        const int area = floor ? shape.FindArea(floor->area) : NavShape::solid;
        const ColliderBody& body = collider->GetBody();
        const btTransform& at = body.object.getWorldTransform();
        mat4 place;
        at.getOpenGLMatrix(&place[0].x);
        if (collider->shape == Collider::Shape::Mesh && !body.points.empty()) {
            std::vector<vec3> points = body.points;
            for (vec3& point : points) point = vec3(place * vec4(point, 1));
            shape.AddTriangles(points, body.corners, area);
        } else if (body.shape->getShapeType() == BOX_SHAPE_PROXYTYPE) {
            shape.AddBox(place,
                         FromBullet(static_cast<const btBoxShape&>(*body.shape).getHalfExtentsWithMargin()),
                         area);
        } else {
            // Other shapes become their upright bounding box, which can take up more room than the
            // shape itself.
            shape.AddBox(glm::translate(mat4(1), box.Centre()), box.Size() / 2.f, area);
        }
    }
    for (const NavLink* link : World::Get().FindComponents<NavLink>())
        if (link->from && link->to)
            shape.links.push_back({link->from->GetPosition(), link->to->GetPosition(), link->bothWays});
    return shape;
}

void NavMesh::Build() {
    if (building_.valid()) building_.wait();
    // Throws away the result of the build just waited for, so that Update can't put an older floor
    // over this one.
    building_ = {};
    builtFrom_ = Fingerprint();
    Adopt(NavGround::Make(Describe()));
}

// Having no ground is a valid outcome: it replaces the old floor too, and Nearest and FindPath
// then find nothing.
void NavMesh::Adopt(std::unique_ptr<NavGround> ground) {
    if (!ground)
        LogWarning(Path(), ": there is no floor to walk on; a WalkableFloor beside a Collider makes one");
    ground_ = std::move(ground);
    crowd_->SetGround(ground_.get());
}

void NavMesh::Start() {
    Build();
}

void NavMesh::Update() {
    using namespace std::chrono_literals;
    // With loadAtOnce, get() waits for the build; otherwise this only asks if it is ready. get()
    // also empties building_, which allows the next build.
    if (building_.valid() && (World::Get().loadAtOnce || building_.wait_for(0s) == std::future_status::ready))
        Adopt(building_.get());
    nextLook_ -= Time::RealDelta();
    // The change counter is a cheap first check before the fingerprint. It isn't read during a
    // build, so changes made meanwhile are noticed afterwards.
    if (nextLook_ <= 0 && !building_.valid() && seenChanges_ != ColliderSet::Get().GetChanges()) {
        nextLook_ = lookEvery;
        seenChanges_ = ColliderSet::Get().GetChanges();
        const std::uint64_t now = Fingerprint();
        // Describe() runs here, before the thread starts, and the thread gets its own copy of the
        // shape.
        if (now != std::exchange(builtFrom_, now))
            building_ = std::async(std::launch::async, NavGround::Make, Describe());
    }
    crowd_->Update(Time::Delta());
}

}  // namespace platform
