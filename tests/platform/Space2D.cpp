/*
 * Flat physics is tested by letting bodies fall, collide and fly in a world that a guard object
 * empties before and after each test. Every object gets a collider and a listener that writes down
 * its collisions. Time runs in steps of .02 seconds, each followed by both world updates.
 */
#include <doctest/doctest.h>

#include "platform/core/Time.h"
#include "platform/scene/World.h"
#include "platform/space/Body2D.h"

using namespace platform;

namespace {

class Ear2D : public Component {
public:
    std::string heard;
    vec2 normal{0};
    void OnCollisionEnter2D(const Collision2D& collision) override {
        heard += "hit " + collision.object->name + ";";
        // Without contacts the previous normal stays.
        if (!collision.contacts.empty()) normal = collision.contacts[0].normal;
    }
    void OnTriggerEnter2D(const Collision2D& collision) override {
        heard += "in " + collision.object->name + ";";
        // Destroys the other object from within the callback, after its name has been noted.
        if (collision.object->tag == "shot") collision.object->Destroy();
    }
};

struct Arcade {
    Arcade() { World::Get().Clear(); }
    ~Arcade() { World::Get().Clear(); }
    SceneObject& Add(std::string name, vec2 at, vec2 size, bool trigger = false) {
        SceneObject& object = World::Get().GetScene().AddChild(std::move(name));
        object.SetLocalPosition({at, 1});
        Collider2D& collider = object.AddComponent<Collider2D>();
        collider.size = size;
        collider.trigger = trigger;
        // Called after size and trigger are written, so that the collider takes them over.
        collider.Changed();
        object.AddComponent<Ear2D>();
        return object;
    }
    void Run(float seconds) {
        // The margin absorbs rounding: 25 additions of .02 may end just below .5 and would
        // otherwise cause a 26th step.
        for (float done = 0; done < seconds - .001f; done += .02f) {
            Time::Advance(.02f);
            World::Get().Update();
            World::Get().LateUpdate();
        }
    }
};

}  // namespace

TEST_SUITE_BEGIN("flat physics");

TEST_CASE("a ship falls on a pad, and the pad knows from where") {
    Arcade arcade;
    SceneObject& pad = arcade.Add("Pad", {0, 0}, {4, 1});
    SceneObject& ship = arcade.Add("Ship", {0, 3}, {1, 1});
    Body2D& body = ship.AddComponent<Body2D>();
    arcade.Run(.5f);
    // Half a second of gravity gives about 9.8 * .5 = 4.9. The ship has fallen some 1.2 metres by
    // then and doesn't touch the pad yet.
    CHECK(body.GetVelocity().y == doctest::Approx(-4.9f).epsilon(.05));
    arcade.Run(1);
    // At rest the centres are half a pad plus half a ship apart: .5 + .5 = 1.
    CHECK(ship.GetPosition().y == doctest::Approx(1).epsilon(.02));
    CHECK(ship.GetPosition().z == 1);
    CHECK(pad.GetComponent<Ear2D>()->heard == "hit Ship;");
    // The normal points from the other object to the listener, so it is down for the pad and up
    // for the ship.
    CHECK(pad.GetComponent<Ear2D>()->normal.y < -.9f);
    CHECK(ship.GetComponent<Ear2D>()->normal.y > .9f);
    body.AddForce({0, 500});  // for one step of the physics: adds 10 metres per second
    arcade.Run(.02f);
    CHECK(body.GetVelocity().y > 9);
    body.SetKind(Body2D::Kind::Kinematic);
    // At over 9 metres per second the ship would move almost 2 metres in .2 seconds, so equality
    // shows that the change of kind stopped it.
    const vec3 frozen = ship.GetPosition();
    arcade.Run(.2f);
    CHECK(ship.GetPosition() == frozen);
}

TEST_CASE("shots without weight meet enemies without weight, and may vanish at it") {
    Arcade arcade;
    SceneObject& enemy = arcade.Add("Enemy", {0, 2}, {1, .5f}, true);
    enemy.AddComponent<Body2D>().SetKind(Body2D::Kind::Kinematic);
    SceneObject& shot = arcade.Add("Shot", {0, 0}, {.1f, .2f}, true);
    shot.tag = "shot";
    Body2D& flying = shot.AddComponent<Body2D>();
    flying.SetKind(Body2D::Kind::Kinematic);
    // The gap from the shot's top at .1 to the enemy's bottom at 1.75 takes about .24 seconds. A
    // step covers .14 metres, less than the enemy's height, so the shot can't jump over it.
    flying.SetVelocity({0, 7});
    // Becomes empty when the object is destroyed, where a plain reference would dangle.
    const Ref<SceneObject> left = &shot;
    arcade.Run(.5f);
    CHECK(enemy.GetComponent<Ear2D>()->heard == "in Shot;");
    CHECK(!left);
}

TEST_SUITE_END();
