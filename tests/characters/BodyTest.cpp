#include <doctest/doctest.h>

#include "platform/animation/Animator.h"
#include "platform/animation/Controller.h"
#include "platform/animation/Skeleton.h"
#include "platform/core/Time.h"
#include "platform/scene/World.h"

using namespace platform;

TEST_SUITE_BEGIN("characters");

// People take the next order only at rest, so the trigger "idle" must end every movement.
TEST_CASE("a body comes back to rest from whatever it does") {
    World::Get().Clear();
    const auto controller = Controller::Load("Animator/Bip Controller");
    SceneObject& body = World::Get().GetScene().AddChild("Body");
    body.AddComponent<Skeleton>().rig = Rig::Load("people/skeleton");
    Animator& animator = body.AddComponent<Animator>();
    animator.SetController(controller);
    for (const Controller::State& state : controller->layers[0].states) {
        CAPTURE(state.name);
        animator.Play(state.name);
        bool rests = false;
        for (int frame = 0; frame < 12 * 30 && !rests; ++frame) {
            if (!animator.GetState().IsTagged("idle")) animator.SetTrigger("idle");
            Time::Advance(1 / 30.f);
            Animator::UpdateAll();
            rests = !animator.IsInTransition() && animator.GetState().IsTagged("idle");
        }
        CHECK(rests);
        animator.Restart();
    }
    World::Get().Clear();
}

TEST_SUITE_END();
