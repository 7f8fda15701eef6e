#include <doctest/doctest.h>

#include "platform/animation/Animator.h"
#include "platform/animation/Clip.h"
#include "platform/animation/Controller.h"
#include "platform/animation/Skeleton.h"
#include "platform/core/Files.h"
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
            if (frame < 60) continue;  // the first second, until the steps are even
            const int down = balls[0]->GetPosition().y < balls[1]->GetPosition().y ? 0 : 1;
            slid += std::abs(balls[down]->GetPosition().z - before[down].z);
            walked += speed / 60;
        }
        CHECK(slid / walked < .15f);  // a little is allowed, because the foot rolls from heel to toes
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

TEST_CASE("movements begin and end in the poses of their neighbours") {
    const auto clips = ClipFile::Load("people/clips");
    const auto rig = Rig::Load("people/skeleton");
    const std::vector<int> joints = clips->BindTo(*rig);
    const auto pose = [&](std::string_view name, float time) {
        std::vector<JointPose> pose;
        for (const Rig::Joint& joint : rig->GetJoints()) pose.push_back(joint.rest);
        REQUIRE(clips->Find(name));
        clips->Find(name)->Sample(time, joints, pose);
        return pose;
    };
    struct Pair {
        const char *from, *to;
    };
    for (const auto& [from, to] : {Pair{"idle", "idle"},
                                   {"walk", "walk"},
                                   {"turn_left", "turn_left"},
                                   {"turn_right", "turn_right"},
                                   {"talk", "talk"},
                                   {"sit", "sit"},
                                   {"type", "type"},
                                   {"eat", "eat"},
                                   {"sleep", "sleep"},
                                   {"idle", "wave"},
                                   {"wave", "idle"},
                                   {"idle", "sit_down"},
                                   {"sit_down", "sit"},
                                   {"sit", "stand_up"},
                                   {"stand_up", "idle"},
                                   {"idle", "lie_down"},
                                   {"lie_down", "sleep"},
                                   {"sleep", "get_up"},
                                   {"get_up", "idle"}}) {
        CAPTURE(std::string(from));
        CAPTURE(std::string(to));
        const std::vector<JointPose> end = pose(from, 1), start = pose(to, 0);
        for (std::size_t joint = 0; joint < end.size(); ++joint) {
            CAPTURE(rig->GetJoints()[joint].name);
            CHECK(glm::distance(end[joint].position, start[joint].position) < .002f);
            CHECK(std::abs(glm::dot(end[joint].turn, start[joint].turn)) > .9995f);  // within 4 degrees
        }
    }
}

static int MostTrianglesOf(const std::string& path) {
    // A costume covers the whole person, so it may have more triangles than a piece of clothes.
    if (path.starts_with("people/cast/")) return 6500;
    return path.find("/dress/") != std::string::npos ? 2800 : 1700;  // a dress covers trunk and legs
}

TEST_CASE("every piece hangs on joints that the skeleton has, in the same places") {
    const auto rig = Rig::Load("people/skeleton");
    std::vector<vec3> places;
    for (const Rig::Joint& joint : rig->GetJoints())
        places.push_back(joint.rest.position +
                         (joint.parent < 0 ? vec3(0) : places[std::size_t(joint.parent)]));
    for (const auto& entry : std::filesystem::recursive_directory_iterator(Files::Assets() / "people")) {
        if (entry.path().extension() != ".glb" || entry.path().parent_path().filename() == "people") continue;
        const std::string path =
            entry.path().lexically_relative(Files::Assets()).replace_extension().generic_string();
        CAPTURE(path);
        const std::shared_ptr<Model> piece = Model::Load(path);
        CHECK(piece->CountTriangles() < MostTrianglesOf(path));
        REQUIRE(!piece->joints.empty());
        for (const Model::Joint& joint : piece->joints) {
            CAPTURE(joint.name);
            const int index = rig->Find(joint.name);
            REQUIRE(index >= 0);
            CHECK(glm::distance(vec3(joint.inverseBind[3]), -places[std::size_t(index)]) < .001f);
        }
    }
}

TEST_SUITE_END();
