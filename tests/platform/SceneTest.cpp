#include <doctest/doctest.h>

#include <chrono>

#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Template.h"
#include "platform/scene/World.h"

using namespace platform;

namespace {

std::string diary;

class Diarist : public Component {
public:
    std::string id = "?";
    Ref<SceneObject> friendObject;
    Ref<Diarist> friendDiarist;
    vec3 spot{0};
    void Awake() override { Write("awake"); }
    void OnEnable() override { Write("on"); }
    void Start() override { Write("start"); }
    void Update() override { Write("update"); }
    void OnDisable() override { Write("off"); }
    void OnDestroy() override { Write("gone"); }

private:
    void Write(std::string_view what) { diary += Join(id, " ", what, "; "); }
};
COMPONENT(Diarist, id, friendObject, friendDiarist, spot)

class Thrower : public Component {
public:
    int calls = 0;
    void Update() override {
        ++calls;
        throw std::runtime_error("on purpose");
    }
};

class Counter : public Component {
public:
    static inline int total = 0;
    void Update() override { ++total; }
};

class Leaver : public Component {
public:
    void Awake() override { World::Get().KeepAcrossScenes(GetObject()); }
};

void Frame(float seconds = 0.1f) {
    Time::Advance(seconds);
    World::Get().Update();
    World::Get().LateUpdate();
}

struct EmptyWorld {
    EmptyWorld() {
        World::Get().Clear();
        diary.clear();
    }
    ~EmptyWorld() { World::Get().Clear(); }
};

Routine Count(int* to) {
    for (;;) {
        co_await Seconds(0.25);
        ++*to;
    }
}

Routine ThrowLater() {
    co_await NextFrame();
    throw std::runtime_error("in a routine");
}

Routine Parent(std::string* said) {
    *said += co_await ThrowLater() ? "fine" : "failed";
    co_await Until([] { return false; });
}

}  // namespace

TEST_SUITE("scene") {
    TEST_CASE_FIXTURE(EmptyWorld, "a component is told of its life in order, and only while it is active") {
        SceneObject& parent = World::Get().GetScene().AddChild("parent");
        parent.SetActive(false);
        Diarist& one = parent.AddChild("child").AddComponent<Diarist>();
        one.id = "A";
        Frame();
        CHECK(diary == "");
        parent.SetActive(true);
        Frame();
        CHECK(diary == "A awake; A on; A start; A update; ");
        diary.clear();
        parent.SetActive(false);
        parent.SetActive(true);
        Frame();
        CHECK(diary == "A off; A on; A update; ");
        diary.clear();
        const Ref<Diarist> ref = &one;
        parent.Destroy();
        CHECK(ref);
        Frame();
        CHECK(diary == "A update; A off; A gone; ");
        CHECK_FALSE(ref);
        CHECK_THROWS_AS((void)ref->id, NoneError);
    }

    TEST_CASE_FIXTURE(EmptyWorld, "what one component throws is logged, and the others go on") {
        SceneObject& object = World::Get().GetScene().AddChild("object");
        Thrower& first = object.AddComponent<Thrower>();
        Thrower& second = object.AddComponent<Thrower>();
        object.AddComponent<Diarist>();
        ForgetErrors();
        Frame();
        CHECK(ErrorCount() == 2);
        CHECK(first.calls + second.calls == 2);
        CHECK(diary.ends_with("update; "));
        ForgetErrors();
    }

    TEST_CASE_FIXTURE(EmptyWorld, "routines wait, fail into their parent, and end with what owns them") {
        SceneObject& object = World::Get().GetScene().AddChild("object");
        Diarist& owner = object.AddComponent<Diarist>();
        int count = 0, late = 0, repeated = 0;
        std::string said;
        owner.StartRoutine(Count(&count));
        owner.StartRoutine(Parent(&said));
        owner.CallLater(0.35f, [&] { ++late; }, "late");
        owner.CallRepeatedly(0.1f, 0.2f, [&] { ++repeated; });
        CHECK(owner.IsCallWaiting("late"));
        for (int i = 0; i < 10; ++i) Frame();
        CHECK(count == 3);
        CHECK(late == 1);
        CHECK(repeated == 5);
        CHECK(said == "failed");
        object.SetActive(false);
        object.SetActive(true);
        for (int i = 0; i < 10; ++i) Frame();
        CHECK(count == 3);
        object.Destroy();
        for (int i = 0; i < 10; ++i) Frame();
        CHECK(repeated == 11);  // once more, because the object lives until the end of the frame
        ForgetErrors();
    }

    TEST_CASE_FIXTURE(EmptyWorld, "things keep their place in the world when their parent changes") {
        SceneObject& scene = World::Get().GetScene();
        SceneObject& turned = scene.AddChild("turned");
        turned.SetPosition({1, 2, 3});
        turned.SetDegrees({0, 90, 0});
        SceneObject& lamp = scene.AddChild("lamp");
        lamp.SetPosition({5, 0, 0});
        lamp.SetParent(turned);
        CHECK(glm::length(lamp.GetPosition() - vec3(5, 0, 0)) < 1e-5f);
        CHECK(glm::length(lamp.GetLocalPosition() - vec3(3, -2, 4)) < 1e-5f);
        turned.SetPosition({2, 2, 3});
        CHECK(glm::length(lamp.GetPosition() - vec3(6, 0, 0)) < 1e-5f);
        CHECK_THROWS(turned.SetParent(lamp));
        for (const vec3 degrees : {vec3(10, 20, 30), vec3(-80, 170, 5), vec3(90, 40, 0)})
            CHECK(std::abs(glm::dot(TurnFromDegrees(DegreesFromTurn(TurnFromDegrees(degrees))),
                                    TurnFromDegrees(degrees))) > .99999f);
    }

    TEST_CASE_FIXTURE(EmptyWorld, "a thing that leaves as it wakes keeps none of its neighbours asleep") {
        SceneObject& room = World::Get().GetScene().AddChild("Room");
        room.SetActive(false);
        room.AddChild("Guest").AddComponent<Leaver>();
        room.AddChild("Lamp");
        room.SetActive(true);
        CHECK(room.GetChildren().size() == 1);
        CHECK(room.Need("Lamp").IsActive());
    }

    TEST_CASE_FIXTURE(EmptyWorld, "a template makes objects whose fields refer to each other") {
        std::unique_ptr<SceneObject> made = ReadTemplate(R"(<Scene>
            <Object name="Desk" position="1 0 2"><Diarist id="desk" friendObject="Lamp" friendDiarist="Lamp"/></Object>
            <Object name="Lamp" tag="light" active="false"><Diarist id="lamp" spot="1, 2, 3" enabled="false"/></Object>
        </Scene>)",
                                                         "room.xml");
        REQUIRE(made);
        SceneObject& room = World::Get().Add(std::move(made));
        CHECK(room.name == "room");
        const Diarist& desk = *room.FindComponent<Diarist>();
        CHECK(desk.friendObject->name == "Lamp");
        CHECK(desk.friendDiarist->spot == vec3(1, 2, 3));
        CHECK(desk.GetObject().GetPosition() == vec3(1, 0, 2));
        CHECK(diary == "desk awake; desk on; ");
        CHECK(World::Get().FindAllTagged("light").empty());
        desk.friendObject->SetActive(true);
        CHECK(World::Get().FindAllTagged("light") == std::vector{World::Get().Find("room/Lamp")});
    }

    TEST_CASE_FIXTURE(EmptyWorld, "mistakes in a template are named with their line, and the rest is made") {
        static std::string logged;
        static const bool listening =
            (AddLogListener([](LogLevel, const std::string& line) { logged += line + "\n"; }), true);
        (void)listening;
        const struct {
            const char *xml, *message;
        } cases[] = {
            {"<Scene>\n<Lampp/>\n</Scene>", "x.xml:2: nothing is called <Lampp>"},
            {"<Scene>\n\n<Object positon='1 2 3'/></Scene>", "x.xml:3: an object has no \"positon\""},
            {"<Scene><Diarist spot='1 2'/></Scene>", "x.xml:1: spot: \"1 2\" should be three numbers"},
            {"<Scene>\n<Diarist friendObject='Nobody'/></Scene>",
             "x.xml:2: friendObject: \"Nobody\" should be"},
            {"<Scene>\n<Use template='no/such'/></Scene>", "x.xml:2: there is no template no/such.xml"},
            {"<Scene>\n<Object></Scene>", "x.xml:2: "},
        };
        for (const auto& [xml, message] : cases) {
            logged.clear();
            ReadTemplate(xml, "x.xml");
            CHECK_MESSAGE(logged.find(message) != logged.npos, logged);
        }
        ForgetErrors();
    }
}
