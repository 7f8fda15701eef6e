/*
 * Runs animators on small scenes and checks which state they are in, what they call and how they
 * move objects and joints. Most tests write their rules as text, let Controller::Read turn them
 * into a controller, set triggers, flags or numbers, and then step the time. Each step advances
 * Time first and updates all animators after it. The world, the clock and the list of what was
 * heard are shared by all the tests, so a test has to clear what it uses.
 */
#include "platform/animation/Animator.h"

#include <doctest/doctest.h>

#include <chrono>

#include "platform/animation/Controller.h"
#include "platform/animation/Skeleton.h"
#include "platform/animation/StateHook.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/render/Light.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"

using namespace platform;

namespace {

// Events and hooks write to this one list, so it also shows their order among each other. Stage
// empties it.
std::vector<std::string> heard;

class Listener : public Component {
public:
    void OnAnimationEvent(std::string_view name, std::string_view value) override {
        heard.push_back(Join(name, "=", value));
    }
};

class TestHook : public StateHook {
public:
    std::string mark;
    void OnStateEnter(Animator&, const Animator::State& state, int) override {
        heard.push_back(Join(mark, "+", state.name));
    }
    void OnStateExit(Animator&, const Animator::State& state, int) override {
        heard.push_back(Join(mark, "-", state.name));
    }
};
COMPONENT(TestHook, mark)

struct Stage {
    // The listener sits on the animator's own object, where the events arrive. The child has to be
    // called "leaf", since the written clips find it by that name.
    explicit Stage(std::string_view rules) {
        heard.clear();
        World::Get().Clear();
        SceneObject& object = World::Get().GetScene().AddChild("Thing");
        leaf = &object.AddChild("leaf");
        object.AddComponent<Listener>();
        animator = &object.AddComponent<Animator>();
        animator->SetController(Controller::Read(rules, "test.controller"));
    }
    ~Stage() { World::Get().Clear(); }
    void Run(float seconds) {
        // The margin absorbs the rounding of the added steps: Run(.2f) makes four, where a sum
        // just below .2 would otherwise bring a fifth.
        for (float done = 0; done < seconds - .001f; done += .05f) {
            Time::Advance(.05f);
            Animator::UpdateAll();
        }
    }
    Animator* animator;
    SceneObject* leaf;
};

std::shared_ptr<Rig> TestRig() {
    return std::make_shared<Rig>(
        std::vector<Rig::Joint>{{"hips", -1, {}}, {"arm", 0, {{0, 1, 0}}}, {"leg", 0, {{0, -1, 0}}}});
}

}  // namespace

TEST_SUITE_BEGIN("animation");

TEST_CASE("a transition waits for all its triggers, and uses them up") {
    Stage stage(
        "trigger a b\n"
        "clip still 1\n"
        "state idle plays still loop\n to both when a and b\n to one when a and not b at 0.5\n"
        "state both plays still loop tag busy\n to idle when a\n"
        "state one plays still\n to idle\n");
    // Alone, b fits no transition, so it stays set through these four frames and still counts when
    // a arrives.
    stage.animator->SetTrigger("b");
    stage.Run(.2f);
    CHECK(stage.animator->GetState().name == "idle");
    stage.animator->SetTrigger("a");
    stage.Run(.1f);
    CHECK(stage.animator->GetState().name == "both");
    CHECK(stage.animator->GetState().IsTagged("busy"));
    CHECK(!stage.animator->GetFlag("a"));  // used up: otherwise "both" would end at once
    CHECK(!stage.animator->GetFlag("b"));
    stage.animator->SetTrigger("a");
    stage.Run(.1f);
    CHECK(stage.animator->GetState().name == "idle");
    // Idle began at most .1 seconds ago. After .2 more its clip of one second is before the
    // middle, and after another .4 it is past it.
    stage.animator->SetTrigger("a");
    stage.Run(.2f);
    CHECK(stage.animator->GetState().name == "idle");  // waits for the middle of the clip: "at 0.5"
    stage.Run(.4f);
    CHECK(stage.animator->GetState().name == "one");
    stage.Run(1.1f);
    // "to idle" has no condition: the state changes at the end of the clip.
    CHECK(stage.animator->GetState().name == "idle");
}

TEST_CASE("triggers from any state reach all layers, and are used up by who is there already") {
    Stage stage(
        "trigger go\nclip still 1\n"
        "layer body\nany to away when go\nstate home plays still\nstate away plays still\n to home when go\n"
        "layer face\nany to away when go\nstate home plays still\nstate away plays still\n");
    // In the first round both layers go from home to away on the same trigger. In the second, body
    // follows its own way home, while face is already where "any" leads; the trigger must be gone
    // all the same.
    for (int i = 0; i < 2; ++i) {
        stage.animator->SetTrigger("go");
        stage.Run(.1f);
        CHECK(stage.animator->IsIn(i ? "body.home" : "away", 0));
        CHECK(stage.animator->IsIn("face.away", 1));
        CHECK(!stage.animator->GetFlag("go"));
    }
}

TEST_CASE("who walks and is told to walk and to talk, talks") {
    // The first state is where a layer starts, so the walk rule, written first, leads to the state
    // it is already in. It must not keep the talk rule from its turn.
    Stage stage(
        "trigger walk talk\nclip still 1\nany to walk when walk\nany to talk when talk\n"
        "state walk plays still tag walk loop\nstate talk plays still loop\n");
    stage.animator->SetTrigger("walk");
    stage.animator->SetTrigger("talk");
    stage.Run(.5f);
    CHECK(stage.animator->IsIn("talk"));
}

TEST_CASE("a state's own answer counts before that of any state") {
    Stage stage(
        "trigger sit\nclip still 1\nany to sits_down when sit\n"
        "state plays_games plays still loop\n to types when sit\n"
        "state types plays still loop\nstate sits_down plays still\n");
    stage.animator->SetTrigger("sit");
    stage.Run(.5f);
    CHECK(stage.animator->IsIn("types"));
}

TEST_CASE("events come once each time round, hooks when a state begins and ends") {
    Stage stage(
        "number n=2\nclip still 0.5\n"
        "state turn plays still loop\n event 0 Begin\n event 0.5 Step left\n hook TestHook mark=x\n to end "
        "when n > 2 over 0.1\n"
        "state end plays still\n event 1 Done\n");
    // Event places are fractions of the clip: 0.5 of half a second is .25. One second is two
    // rounds and the very start of a third, hence the third Begin.
    stage.Run(1);
    CHECK(heard ==
          std::vector<std::string>{"x+turn", "Begin=", "Step=left", "Begin=", "Step=left", "Begin="});
    heard.clear();
    stage.animator->SetNumber("n", 2.5f);
    stage.Run(1);
    CHECK(std::count(heard.begin(), heard.end(), "x-turn") == 1);
    CHECK(heard.back() == "Done=");
    // The clip doesn't loop, so the state stays at its end, and another second there must not
    // raise Done again.
    stage.Run(1);
    CHECK(heard.back() == "Done=");
    CHECK(std::count(heard.begin(), heard.end(), "Done=") == 1);
}

TEST_CASE("written clips move objects and stop where they end") {
    // A state without "plays" takes the clip that has its own name, as open and shut do here.
    Stage stage(
        "flag open\n"
        "clip open 0.5\n leaf degrees 0 0 0 0, 0.5 0 90 0 OutQuad\n"
        "clip shut 0.5\n leaf degrees 0 0 90 0, 0.5 0 0 0\n leaf active 0 true, 0.5 false\n"
        "state closed plays nothing\n to open when open\nstate open\n to shut when not open\nstate shut");
    stage.animator->SetFlag("open", true);
    // At most .3 of .5 seconds have passed, which is 60% of the time; OutQuad makes that 1 - .4 *
    // .4 = 84% of the way, about 76 degrees. The wide limits leave room for the frame that notices
    // the flag.
    stage.Run(.3f);
    const float half = DegreesFromTurn(stage.leaf->GetLocalTurn()).y;
    CHECK(half > 40);
    CHECK(half < 89);
    stage.Run(1);
    CHECK(DegreesFromTurn(stage.leaf->GetLocalTurn()).y == doctest::Approx(90));
    CHECK(stage.leaf->IsActive());
    stage.animator->SetFlag("open", false);
    stage.Run(1);
    CHECK(DegreesFromTurn(stage.leaf->GetLocalTurn()).y == doctest::Approx(0));
    CHECK(!stage.leaf->IsActive());
}

TEST_CASE("a written colour passes softly into the next one") {
    Stage stage("clip dusk 1\n leaf Light.colour 0 FF0000, 1 0000FF\nstate dusk");
    // The light is added after the controller is set, so the track has to find it later than that.
    // An epsilon of .1 allows .1 * (1 + .5) = .15 here, or three frames.
    const Light& light = stage.leaf->AddComponent<Light>();
    stage.Run(.5f);
    CHECK(light.colour.r == doctest::Approx(.5f).epsilon(.1));
    CHECK(light.colour.b == doctest::Approx(.5f).epsilon(.1));
}

TEST_CASE("what an animator is told before it is active isn't lost") {
    World::Get().Clear();
    SceneObject& object = World::Get().GetScene().AddChild("Later");
    object.SetActive(false);
    Animator& animator = object.AddComponent<Animator>();
    // The flag is set while the object is inactive; starting up must not put it back to its
    // default.
    animator.controller = Controller::Read(
        "flag on\nstate off plays nothing\n to lit when on\nstate lit plays nothing\n", "test");
    animator.SetFlag("on", true);
    object.SetActive(true);
    Time::Advance(.1f);
    Animator::UpdateAll();
    CHECK(animator.IsIn("lit"));
    World::Get().Clear();
}

TEST_CASE("a broken line names its place and leaves the rest in order") {
    std::vector<std::string> messages;
    static std::vector<std::string>* to = nullptr;
    // The listener is added once for the whole program, and outlives this test. It therefore
    // writes through a static pointer, which is null except while the rules are read; otherwise it
    // would reach a list that is gone.
    static const bool once = (AddLogListener([](LogLevel, const std::string& text) {
                                  if (to) to->push_back(text);
                              }),
                              true);
    (void)once;
    to = &messages;
    const auto rules = Controller::Read(
        "state idle plays nothing\n to nowhere when wind\n to nowhere\n speed fast\nstate b plays missing\n",
        "x.controller");
    to = nullptr;
    ForgetErrors();
    REQUIRE(messages.size() == 4);
    CHECK(messages[0].find("x.controller:2: there is no trigger, flag or number \"wind\"") !=
          std::string::npos);
    CHECK(messages[1].find("x.controller:4: \"fast\" should be a number") != std::string::npos);
    CHECK(messages[2].find("x.controller:5: there is no clip \"missing\"") != std::string::npos);
    CHECK(messages[3].find("x.controller:3: there is no state \"nowhere\"") != std::string::npos);
    CHECK(rules->layers.at(0).states.size() == 2);
}

TEST_CASE(
    "clips blend, upper layers move only their joints, and clips that go somewhere can take the object "
    "along") {
    World::Get().Clear();
    SceneObject& person = World::Get().GetScene().AddChild("Person");
    Skeleton& skeleton = person.AddComponent<Skeleton>();
    skeleton.rig = TestRig();
    Clip go{.name = "go", .seconds = 1}, wave{.name = "wave", .seconds = 1};
    Clip::Track hips{0}, arm{1}, leg{2};
    // 31 positions, both ends included, cover one second and carry the hips one unit forward.
    for (int i = 0; i <= 30; ++i) hips.positions.push_back({0, 1, float(i) / 30});
    arm.turns = {TurnFromDegrees({40, 0, 0})};
    leg.turns = {TurnFromDegrees({20, 0, 0})};
    go.tracks = {hips, leg};
    wave.tracks = {arm, leg};
    const ClipFile clips({go, wave}, {"hips", "arm", "leg"});

    const auto rules = Controller::Read(
        "trigger wave\nlayer body\nstate go plays nothing loop\n"
        "layer arms moves arm\nstate none plays nothing\n to wave when wave over 0.2\nstate wave plays "
        "nothing loop\n",
        "test");
    // The text says "plays nothing" because these clips exist only here. The file has to be in
    // place before the motions, which look their clips up in the copy that the rules hold.
    rules->clipFiles = {std::make_shared<ClipFile>(clips)};
    rules->layers[0].states[0].motions = {{.file = 0, .clip = rules->clipFiles[0]->Find("go")}};
    rules->layers[1].states[1].motions = {{.file = 0, .clip = rules->clipFiles[0]->Find("wave")}};
    Animator& animator = person.AddComponent<Animator>();
    animator.SetController(rules);
    animator.rootMotion = true;
    const auto run = [](int frames) {
        for (int i = 0; i < frames; ++i) {
            Time::Advance(.05f);
            Animator::UpdateAll();
        }
    };
    const auto bend = [&](int joint) {
        return DegreesFromTurn(skeleton.EditPose()[std::size_t(joint)].turn).x;
    };
    // 50 frames of .05 are two and a half rounds of one unit each. The object gets that way, the
    // hips keep none of it, and the jump back at each loop must not show.
    run(50);
    CHECK(person.GetPosition().z == doctest::Approx(2.5f));
    CHECK(std::abs(skeleton.EditPose()[0].position.z) < 1e-4f);
    CHECK(bend(1) == doctest::Approx(0));
    animator.SetTrigger("wave");
    run(3);  // one frame to notice the trigger, then two of the four that blend the clips
    CHECK(bend(1) == doctest::Approx(20).epsilon(.05));
    run(5);
    CHECK(bend(1) == doctest::Approx(40));
    CHECK(bend(2) == doctest::Approx(20));
    World::Get().Clear();
}

TEST_CASE("joints hang on their parents, and things hang on joints") {
    World::Get().Clear();
    SceneObject& person = World::Get().GetScene().AddChild("Person");
    person.SetLocalPosition({5, 0, 0});
    Skeleton& skeleton = person.AddComponent<Skeleton>();
    skeleton.rig = TestRig();
    SceneObject& hand = skeleton.Joint("arm");
    CHECK(hand.GetPosition() == vec3(5, 1, 0));
    skeleton.EditPose()[0].turn = TurnFromDegrees({0, 0, 90});
    // The pose was changed in place, so the skeleton has to be told. A quarter turn of the hips
    // about z takes the arm from (0, 1, 0) to (-1, 0, 0), and the person stands at x = 5.
    skeleton.PoseChanged();
    CHECK(glm::distance(hand.GetPosition(), vec3(4, 0, 0)) < 1e-5f);
    CHECK_THROWS(skeleton.Joint("wing"));
    World::Get().Clear();
}

TEST_SUITE_END();
