/*
 * Boxes are put into the shared world to check what rays hit and which trigger events arrive. Rays
 * are answered at once from where the objects stand, while trigger events need time to advance and
 * the world to update. Both tests empty the world before and after, as leftover boxes would change
 * the results.
 */
#include "platform/space/Space.h"

#include <doctest/doctest.h>

#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/scene/World.h"
#include "platform/space/Collider.h"
#include "tests/AddBox.h"

using namespace platform;

namespace {

// Writes arrivals and departures as a string, so order and number are checked together. Staying
// repeats, so it only sets a flag.
class Ear : public Component {
public:
    std::string heard;
    void OnTriggerEnter(Collider&) override { heard += "+"; }
    void OnTriggerExit(Collider&) override { heard += "-"; }
    void OnTriggerStay(Collider&) override { stays = true; }
    bool stays = false;
};

}  // namespace

TEST_SUITE_BEGIN("space");

TEST_CASE("rays meet what is on their way, nearest first, by layer, where it is now") {
    World::Get().Clear();
    Collider& far = AddBox("Far", {0, 0, 5}, vec3(1));
    Collider& near = AddBox("Near", {0, 0, 2}, vec3(1), 2);
    Collider& ghost = AddBox("Ghost", {0, 0, 3}, vec3(1));
    ghost.trigger = true;
    // The direction has length 2, but distances are in world units: the near box begins at 2 - .5
    // = 1.5.
    const Ray ray{{0, 0, 0}, {0, 0, 2}};

    const std::vector<RayHit> all = Space::CastAll(ray);
    // The ghost stands between the two, but triggers are left out unless the last argument asks
    // for them.
    REQUIRE(all.size() == 2);
    CHECK(all[0].collider == &near);
    CHECK(all[1].object->name == "Far");
    CHECK(all[0].distance == doctest::Approx(1.5f));
    CHECK(all[0].normal == vec3(0, 0, -1));
    CHECK(Space::CastAll(ray, 100, Layers::All, true).size() == 3);
    CHECK(Space::Cast(ray, 100, Layers::All & ~Layers::Mask(2))->collider == &far);
    CHECK(!Space::Cast(ray, 1));

    // No update follows, so the cast must use the new place by itself.
    near.GetObject().SetLocalPosition({3, 0, 2});
    CHECK(Space::Cast(ray)->collider == &far);
    far.GetObject().SetActive(false);
    near.GetObject().SetActive(false);
    CHECK(!Space::Cast(ray));
    World::Get().Clear();
}

TEST_CASE("triggers tell once who comes and who goes, to both") {
    World::Get().Clear();
    Collider& zone = AddBox("Zone", {0, 0, 0}, vec3(2));
    zone.trigger = true;
    Collider& guest = AddBox("Guest", {5, 0, 0}, vec3(1));
    Ear &zoneEar = zone.GetObject().AddComponent<Ear>(), &guestEar = guest.GetObject().AddComponent<Ear>();
    const auto wait = [] {
        for (int i = 0; i < 3; ++i) {
            Time::Advance(.02f);
            World::Get().Update();
        }
    };
    wait();
    CHECK(zoneEar.heard == "");
    guest.GetObject().SetLocalPosition({.5f, 0, 0});
    wait();
    // One "+" after three updates: entering isn't repeated.
    CHECK(zoneEar.heard == "+");
    CHECK(guestEar.heard == "+");
    CHECK(zoneEar.stays);
    // guestEar goes with its object and must not be used from here on.
    guest.GetObject().Destroy();
    World::Get().LateUpdate();
    wait();
    AddBox("Other", {0, 0, 0}, vec3(1));
    wait();
    // The second "+" is for Other. No "-" stands before it, so a destroyed guest isn't reported as
    // leaving.
    CHECK(zoneEar.heard == "++");
    zone.GetObject().SetLocalPosition({0, 9, 0});
    wait();
    CHECK(zoneEar.heard == "++-");
    World::Get().Clear();
}

TEST_SUITE_END();
