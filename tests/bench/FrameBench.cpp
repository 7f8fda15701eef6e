// Measures how much time components and people take in every frame.
#include <doctest/doctest.h>

#include "platform/animation/Animator.h"
#include "platform/animation/Controller.h"
#include "platform/animation/Rig.h"
#include "platform/animation/Skeleton.h"
#include "platform/core/Time.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "tests/bench/ProcessorSeconds.h"

using namespace platform;

namespace {

// Runs a given piece of work for a thousand frames of 1/60 s and gives the mean processor time of
// one. The first test fills the world with components that do nothing but raise one shared count,
// which later proves that the updates really ran. Both tests clear the world before and after,
// because it is shared by all.
struct Counter : Component {
    static inline int total = 0;
    void Update() override { ++total; }
};

double MillisecondsAFrame(void (*work)()) {
    constexpr int frames = 1000;
    const double began = ProcessorSeconds();
    for (int i = 0; i < frames; ++i) {
        Time::Advance(1 / 60.f);
        work();
    }
    // Seconds for all frames become milliseconds for one: 0.15 s in all is 0.15 ms a frame.
    return (ProcessorSeconds() - began) * 1000 / frames;
}

}  // namespace

TEST_CASE("a thousand small updates cost next to nothing") {
    World::Get().Clear();
    for (int i = 0; i < 1000; ++i) World::Get().GetScene().AddChild("thing").AddComponent<Counter>();
    const double each = MillisecondsAFrame([] { World::Get().Update(); });
    MESSAGE(each, " ms a frame");
    // 1,000 components in 1,000 frames make 1,000,000 updates; one frame's worth may be missing.
    CHECK(Counter::total >= 999 * 1000);
    CHECK(each < .2);
    World::Get().Clear();
}

TEST_CASE("twelve people cost less than a millisecond a frame") {
    World::Get().Clear();
    for (int i = 0; i < 12; ++i) {
        SceneObject& person = World::Get().GetScene().AddChild("Person");
        person.AddComponent<Skeleton>().rig = Rig::Load("people/skeleton");
        Animator& animator = person.AddComponent<Animator>();
        animator.SetController(Controller::Load("people/person"));
        animator.SetTrigger("walk");
        animator.SetNumber("vely", 1);
    }
    // Only the animators are updated, so the rest of the world's update isn't in this time.
    const double each = MillisecondsAFrame(Animator::UpdateAll);
    MESSAGE(each, " ms a frame");
    CHECK(each < 1);
    World::Get().Clear();
}
