#include <doctest/doctest.h>

#include "platform/animation/Animator.h"
#include "platform/animation/Controller.h"
#include "platform/animation/Skeleton.h"
#include "platform/core/Time.h"
#include "platform/render/Mesh.h"
#include "platform/render/Model.h"
#include "platform/scene/World.h"

using namespace platform;

TEST_SUITE_BEGIN("people");

TEST_CASE("a foot that stands on the floor doesn't slide, whatever the pace") {
    for (const float speed : {.8f, 1.2f, 1.5f}) {
        CAPTURE(speed);
        World::Get().Clear();
        SceneObject& person = World::Get().GetScene().AddChild("Walker");
        Skeleton& skeleton = person.AddComponent<Skeleton>();
        skeleton.rig = Rig::Load("people/skeleton");
        Animator& animator = person.AddComponent<Animator>();
        animator.SetController(Controller::Load("people/person"));
        animator.SetTrigger("walk");
        animator.SetNumber("vely", speed);
        SceneObject* balls[] = {&skeleton.Joint("toes_l"), &skeleton.Joint("toes_r")};
        float slid = 0, walked = 0;
        for (int frame = 0; frame < 240; ++frame) {
            const vec3 before[] = {balls[0]->GetPosition(), balls[1]->GetPosition()};
            Time::Advance(1 / 60.f);
            person.SetLocalPosition({0, 0, person.GetPosition().z + speed / 60});
            Animator::UpdateAll();
            if (frame < 60) continue;  // until it walks evenly
            const int down = balls[0]->GetPosition().y < balls[1]->GetPosition().y ? 0 : 1;
            slid += std::abs(balls[down]->GetPosition().z - before[down].z);
            walked += speed / 60;
        }
        CHECK(slid / walked < .15f);  // heels and toes roll
    }
    World::Get().Clear();
}

TEST_CASE("faces have the morphs that the movements of people name") {
    const auto controller = Controller::Load("people/person");
    for (const char* part : {"people/woman/eyes/round", "people/man/eyes/round"}) {
        const std::shared_ptr<Model> eyes = Model::Load(part);
        for (const Controller::Target& target : controller->targets) {
            CAPTURE(target.property);
            CHECK(std::any_of(
                eyes->mesh->morphs.begin(), eyes->mesh->morphs.end(),
                [&](const Mesh::Morph& morph) { return "morph." + morph.name == target.property; }));
        }
    }
}

TEST_SUITE_END();
