#include <doctest/doctest.h>

#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/scene/World.h"
#include "platform/space/Collider.h"
#include "platform/space/NavAgent.h"
#include "platform/space/NavMesh.h"
#include "tests/AddBox.h"

using namespace platform;

namespace {

// Two storeys with stairs between them, a table on the lower one, and a platform behind a gap.
struct House {
    House() {
        World::Get().Clear();
        World::Get().loadAtOnce = true;
        AddFloor({0, 0, 0}, {8, .2f, 8}, "Down");
        AddFloor({0, 2.6f, 6}, {8, .2f, 4}, "Up");
        for (int i = 1; i <= 13; ++i) AddFloor({3, i * .2f, 1.f + i * .23f}, {1, .2f, .23f});
        AddFloor({-9, 0, 0}, {3, .2f, 3});
        table = &AddBox("Table", {0, .35f, 0}, {2, .7f, 1});
        mesh = &World::Get().GetScene().AddChild("Ways").AddComponent<NavMesh>();
        Run(.1f);
    }
    ~House() {
        World::Get().loadAtOnce = false;
        World::Get().Clear();
    }
    void AddFloor(vec3 top, vec3 size, std::string area = {}) {
        AddBox("Floor", top - vec3(0, size.y / 2, 0), size).GetObject().AddComponent<WalkableFloor>().area =
            area;
    }
    NavAgent& AddPerson(vec3 at) {
        SceneObject& object = World::Get().GetScene().AddChild("Person");
        object.SetLocalPosition(at);
        return object.AddComponent<NavAgent>();
    }
    void Run(float seconds, const std::function<void()>& look = {}) {
        for (float done = 0; done < seconds - .001f; done += 1 / 60.f) {
            Time::Advance(1 / 60.f);
            World::Get().Update();
            World::Get().LateUpdate();
            if (look) look();
        }
    }
    Collider* table;
    NavMesh* mesh;
};

}  // namespace

TEST_SUITE_BEGIN("navigation");

TEST_CASE("someone walks around a table, at their speed, and stops where they should") {
    House house;
    NavAgent& person = house.AddPerson({0, 0, -2});
    REQUIRE(person.SetDestination({0, 0, 2}));
    CHECK(person.GetPath().status == NavPath::Status::Complete);
    CHECK(person.GetPath().corners.size() > 2);
    float fastest = 0, widest = 0, highest = 0;
    bool throughTable = false;
    house.Run(6, [&] {
        const vec3 at = person.GetObject().GetPosition();
        fastest = std::max(fastest, glm::length(person.GetVelocity()));
        throughTable = throughTable || (std::abs(at.x) < 1.1f && std::abs(at.z) < .6f);
        widest = std::max(widest, std::abs(at.x));
        highest = std::max(highest, std::abs(at.y));
    });
    CHECK(person.HasArrived());
    CHECK(glm::distance(person.GetObject().GetPosition(), vec3(0, 0, 2)) < .02f);
    CHECK(fastest == doctest::Approx(person.speed).epsilon(.02));
    CHECK(widest < 1.5f);
    CHECK(!throughTable);
    CHECK(highest < .005f);
    CHECK(glm::dot(person.GetObject().GetForward(), vec3(0, 0, 1)) > .1f);
}

TEST_CASE("someone climbs the stairs") {
    House house;
    NavAgent& person = house.AddPerson({0, 0, -2});
    REQUIRE(person.SetDestination({-3, 2.6f, 6}));
    CHECK(person.GetPath().status == NavPath::Status::Complete);
    float last = 0, steepest = 0;
    house.Run(14, [&] {
        const float height = person.GetObject().GetPosition().y;
        steepest = std::max(steepest, std::abs(height - last));
        last = height;
    });
    CHECK(steepest < .05f);  // metres per frame: no jumps
    CHECK(glm::distance(person.GetObject().GetPosition(), vec3(-3, 2.6f, 6)) < .03f);
}

TEST_CASE("an unreachable place gives the way to the nearest reachable one") {
    House house;
    NavAgent& person = house.AddPerson({0, 0, -2});
    CHECK(person.FindPath({-9, 0, 0}).status == NavPath::Status::Partial);
    CHECK(person.FindPath({-30, 0, 0}).status == NavPath::Status::Invalid);
    CHECK(!person.SetDestination({-30, 0, 0}));
    REQUIRE(person.SetDestination({-9, 0, 0}));
    house.Run(6);
    CHECK(person.HasArrived());
    CHECK(person.GetObject().GetPosition().x < -3.5f);
}

TEST_CASE("the nearest point, everywhere or in a named area") {
    House house;
    CHECK(NavMesh::Nearest({2, 0, -2}, .1f).has_value());
    CHECK(!NavMesh::Nearest({0, .7f, 0}, .1f));  // nobody can walk on the table
    CHECK(!NavMesh::Nearest({0, 0, 0}, .3f));    // or through the table
    CHECK(NavMesh::Nearest({0, 0, 0}, 1.2f).has_value());
    CHECK(NavMesh::Nearest({2, 0, -2}, .1f, "Down").has_value());
    CHECK(!NavMesh::Nearest({2, 0, -2}, .1f, "Up"));
    CHECK(!NavMesh::Nearest({2, 0, -2}, .1f, "Moon"));
}

TEST_CASE("moved furniture makes another way") {
    House house;
    house.table->GetObject().SetLocalPosition({2.5f, .35f, -2});
    house.Run(.6f);
    CHECK(NavMesh::Nearest({0, 0, 0}, .1f).has_value());
    CHECK(!NavMesh::Nearest({2.5f, 0, -2}, .1f));
}

TEST_CASE("people who meet pass each other") {
    House house;
    NavAgent &a = house.AddPerson({-3, 0, -2}), &b = house.AddPerson({3, 0, -2});
    a.SetDestination({3, 0, -2});
    b.SetDestination({-3, 0, -2});
    float nearest = 9;
    house.Run(8, [&] {
        nearest = std::min(nearest, glm::distance(a.GetObject().GetPosition(), b.GetObject().GetPosition()));
    });
    CHECK(a.HasArrived());
    CHECK(b.HasArrived());
    CHECK(nearest > .3f);
}

TEST_CASE("two who stand in one place and set out step aside, and don't jump") {
    House house;
    NavAgent* const people[] = {&house.AddPerson({-3, 0, -2}), &house.AddPerson({-3, 0, -2.02f})};
    for (NavAgent* one : people) one->SetDestination({3, 0, -2});
    vec3 last[] = {people[0]->GetObject().GetPosition(), people[1]->GetObject().GetPosition()};
    float farthest = 0;
    house.Run(2, [&] {
        for (int i : {0, 1}) {
            const vec3 now = people[i]->GetObject().GetPosition();
            farthest = std::max(farthest, glm::distance(now, std::exchange(last[i], now)));
        }
    });
    CHECK(farthest < .06f);
    CHECK(glm::distance(last[0], last[1]) > .3f);
}

TEST_CASE("nobody stops before somebody who stands in the way") {
    House house;
    NavAgent& walker = house.AddPerson({-3, 0, -2});
    house.AddPerson({0, 0, -2.05f});
    walker.SetDestination({3, 0, -2});
    float slowest = 9;
    house.Run(4, [&] {
        if (std::abs(walker.GetObject().GetPosition().x) < 1)
            slowest = std::min(slowest, glm::length(walker.GetVelocity()));
    });
    CHECK(slowest > 1);
    house.Run(2);
    CHECK(walker.HasArrived());
}

TEST_CASE("a table that creeps slows nobody down who walks elsewhere, and is in the way where it ends") {
    House house;
    NavAgent& walker = house.AddPerson({-3, 0, -2});
    walker.SetDestination({3, 0, -2});
    house.Run(1);
    float slowest = 9;
    house.Run(2, [&] {
        SceneObject& table = house.table->GetObject();
        table.SetLocalPosition(table.GetPosition() + vec3(0, 0, .002f));
        slowest = std::min(slowest, glm::length(walker.GetVelocity()));
    });
    CHECK(slowest > 1);
    house.Run(.5f);
    CHECK_FALSE(NavMesh::Nearest({0, 0, .8f}, .05f));
}

TEST_CASE("a link leads over a gap, and waits for who carries people over it") {
    House house;
    SceneObject& link = World::Get().GetScene().AddChild("Plank");
    SceneObject &from = link.AddChild("From"), &to = link.AddChild("To");
    from.SetLocalPosition({-3.7f, 0, 0});
    to.SetLocalPosition({-7.8f, 0, 0});
    NavLink& plank = link.AddComponent<NavLink>();
    plank.from = &from;
    plank.to = &to;
    house.mesh->Build();
    NavAgent& person = house.AddPerson({-2, 0, 0});
    REQUIRE(person.SetDestination({-9, 0, .5f}));
    CHECK(person.GetPath().status == NavPath::Status::Complete);
    house.Run(5);
    REQUIRE(person.IsOnLink());
    CHECK(glm::distance(person.GetLinkEnd(), to.GetPosition()) < .1f);
    person.CompleteLink();
    house.Run(3);
    CHECK(glm::distance(person.GetObject().GetPosition(), vec3(-9, 0, .5f)) < .03f);
    CHECK(person.Warp({2, 0, -3}));
    house.Run(.1f);
    CHECK(person.HasArrived());
}

TEST_CASE("who is put a little aside stays there") {
    House house;
    NavAgent& person = house.AddPerson({2, 0, -2});
    house.Run(.5f);
    const vec3 before = person.GetObject().GetPosition();
    for (int steps = 0; steps < 10; ++steps) {
        person.Warp(person.GetObject().GetPosition() + vec3(.01f, 0, 0));
        house.Run(.05f);
    }
    CHECK(person.GetObject().GetPosition().x - before.x == doctest::Approx(.1f).epsilon(.05));
}

TEST_SUITE_END();
