/*
 * Hangs a strand of two joints on a rail, moves the rail and then puts a capsule in the strand's
 * way. The strand is followed through its skeleton, whose joints the cloth moves as the world is
 * updated. Each step advances the time, then runs Update and LateUpdate.
 */
#include "platform/space/Cloth.h"

#include <doctest/doctest.h>

#include "platform/animation/Skeleton.h"
#include "platform/core/Time.h"
#include "platform/scene/World.h"
#include "platform/space/Collider.h"

using namespace platform;

TEST_SUITE_BEGIN("cloth");

TEST_CASE("a curtain swings when its rail moves, hangs still again, and lies over what is behind it") {
    World::Get().Clear();
    SceneObject& rail = World::Get().GetScene().AddChild("Rail");
    rail.SetLocalPosition({0, 2, 0});
    Skeleton& skeleton = rail.AddComponent<Skeleton>();
    skeleton.rig =
        std::make_shared<Rig>(std::vector<Rig::Joint>{{"fold", -1, {}}, {"middle", 0, {{0, -.5f, 0}}}});
    Cloth& cloth = rail.AddComponent<Cloth>();
    cloth.strands = {"fold"};
    cloth.hem = .5f;
    cloth.stiffness = 0;
    const auto run = [](float seconds) {
        for (float done = 0; done < seconds - .001f; done += 1 / 60.f) {
            Time::Advance(1 / 60.f);
            World::Get().Update();
            World::Get().LateUpdate();
        }
    };
    SceneObject& middle = skeleton.Joint("middle");
    const auto hem = [&] { return middle.ToWorld({0, -.5f, 0}); };
    run(.1f);
    // The rail is at height 2, the second joint .5 below it, and the hem another .5 below that: 1.
    CHECK(glm::distance(hem(), vec3(0, 1, 0)) < .01f);
    rail.SetLocalPosition({.3f, 2, 0});
    run(.1f);
    CHECK(hem().x < .15f);  // it stays behind
    run(8);
    CHECK(glm::distance(hem(), vec3(.3f, 1, 0)) < .02f);

    SceneObject& ball = World::Get().GetScene().AddChild("Pole");
    ball.SetLocalPosition({.2f, 1.5f, 0});
    Collider& pole = ball.AddComponent<Collider>();
    pole.shape = Collider::Shape::Capsule;
    pole.radius = .3f;
    pole.height = .6f;
    pole.Changed();
    cloth.SetColliders({&pole});
    run(4);
    // The joint would hang at (.3, 1.5, 0), only .1 from the middle of the capsule. It has to be
    // pushed out to the radius of .3, less .02 of tolerance.
    CHECK(glm::distance(middle.GetPosition(), ball.GetPosition()) > .28f);
    World::Get().Clear();
}

TEST_SUITE_END();
