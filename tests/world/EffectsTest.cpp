// Small effects that end by themselves.
#include <doctest/doctest.h>

#include <set>

#include "characters/machine/PlayerStateManager.h"
#include "platform/render/Particles.h"
#include "platform/scene/World.h"
#include "tests/simulation/LivingHouse.h"
#include "world/effects/FXPool.h"
#include "world/effects/GhostMoveDemo.h"

using namespace platform;

TEST_CASE("the marks of clicks on the floor go after three seconds, and are used again") {
    LivingHouse house(ChannelType::Gaming);
    const auto click = [](int times) {
        std::set<SceneObject*> marks;
        for (int i = 0; i < times; ++i)
            marks.insert(FXPool::instance()->SpawnMouseClickEffect({float(i), 0, 0}).Get());
        return marks;
    };
    const auto first = click(11);
    CHECK(first.size() == 11);
    house.LiveSeconds(2.5f);
    CHECK(std::ranges::all_of(first, &SceneObject::IsActiveSelf));
    house.LiveSeconds(1);
    CHECK(std::ranges::none_of(first, &SceneObject::IsActiveSelf));
    CHECK(click(11) == first);
    CHECK(std::ranges::all_of(first, &SceneObject::IsActiveSelf));
}

TEST_CASE("an effect on a person ends by itself, and comes again") {
    LivingHouse house(ChannelType::Gaming);
    const Node& hearts = house.player().fxcorazoncitos;
    const auto& particles = hearts->NeedComponent<Particles>();
    for (int i = 0; i < 2; ++i) {
        hearts->SetActive(true);
        house.LiveSeconds(1);
        CHECK(particles.IsPlaying());
        house.LiveSeconds(3.5f);
        CHECK_FALSE(hearts->IsActiveSelf());
        CHECK_FALSE(particles.IsPlaying());
    }
}

TEST_CASE("a ghost flies its path to the end, hides, and comes again") {
    LivingHouse house(ChannelType::Gaming);
    SceneObject &attic = World::Get().GetScene().AddChild("Attic"), &path = attic.AddChild("Path"),
                &ghost = attic.AddChild("Ghost");
    const vec3 end(1, 0, 1);
    for (const vec3 point : {vec3(0), vec3(1, 0, 0), end}) path.AddChild("Point").SetPosition(point);
    auto& haunting = attic.AddComponent<GhostMoveDemo>();
    haunting.paths = {path};
    haunting.ghost = ghost;
    house.Frame();
    for (int flight = 0; flight < 2; ++flight) {
        CHECK(!house.LiveUntil([&] { return ghost.IsActiveSelf(); }, 4.5f));
        REQUIRE(house.LiveUntil([&] { return ghost.IsActiveSelf(); }, 11));
        REQUIRE(house.LiveUntil([&] { return !ghost.IsActiveSelf(); }, 2.5f));
        CHECK(glm::distance(ghost.GetPosition(), end) < .001f);
    }
}
