// People with orders: they walk, take turns and make room for each other, and nobody gets stuck.
#include <doctest/doctest.h>

#include "characters/machine/BasePlayerState.h"
#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "platform/animation/Animator.h"
#include "platform/animation/Controller.h"
#include "platform/animation/Skeleton.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/scene/World.h"
#include "platform/space/Collider.h"
#include "platform/space/NavAgent.h"
#include "platform/space/NavMesh.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/scene/Game.h"
#include "tests/AddBox.h"
#include "world/objects/people/UnexpectedIntruders.h"
#include "world/objects/ways/TFloor.h"

using namespace platform;
using enum EOrderActions;

namespace {

// A room of 6 by 6 m with a table in it, and a running game.
struct Room {
    Room() {
        DAO::DAOExcel::loadGame({});
        World::Get().Clear();
        World::Get().loadAtOnce = true;
        Random::Shared().Seed(7);
        SceneObject& scene = World::Get().GetScene();
        AddBox("Ground", {0, -.1f, 0}, {6, .2f, 6}).GetObject().AddComponent<WalkableFloor>();
        AddBox("Table", {0, .35f, 0}, {1.4f, .7f, .8f});
        scene.AddChild("Ways").AddComponent<NavMesh>();
        game = &scene.AddChild("Game").AddComponent<Game>();
        Game::instance = *game;
        game->engine = std::make_shared<Engine>();
        game->engine->unexpectedIntruders = std::make_unique<UnexpectedIntruders>();
        game->engine->seconds_per_day = 60;
        floor = scene.AddChild("Floor").AddComponent<TFloor>();
        Run(.2f);
    }
    ~Room() {
        World::Get().loadAtOnce = false;
        World::Get().Clear();
        Game::instance = nullptr;
    }
    PlayerStateManager& AddPerson(vec3 at) {
        SceneObject& object = World::Get().GetScene().AddChild("Person");
        object.SetLocalPosition(at);
        object.AddComponent<NavAgent>();
        object.AddComponent<NavObstacle>().SetEnabled(false);
        object.AddComponent<CharacterMoveTo>();
        SceneObject& body = object.AddChild("root_smr");
        body.AddComponent<Skeleton>().rig = Rig::Load("people/skeleton");
        body.AddComponent<Animator>().SetController(Controller::Load("Animator/Bip Controller"));
        PlayerStateManager& person = object.AddComponent<PlayerStateManager>();
        person.Initialize(-1);
        game->player.emplace_back(person);
        return person;
    }
    void Run(float seconds) {
        for (float done = 0; done < seconds - .001f; done += 1 / 30.f) {
            Time::Advance(1 / 30.f);
            World::Get().Update();
            Animator::UpdateAll();
            World::Get().LateUpdate();
        }
    }
    bool Walk(PlayerStateManager& person, vec3 to) {
        return person.EnqueueAction(OrderQueue(OA_WalkTo, person, floor, to));
    }

    Game* game;
    Ref<TObject> floor;
};

float Apart(const PlayerStateManager& person, vec3 place) {
    const vec3 way = person.GetObject().GetPosition() - place;
    return glm::length(vec2(way.x, way.z));
}

}  // namespace

TEST_SUITE_BEGIN("characters");

TEST_CASE("somebody walks to the spot, and a new one changes the way at once") {
    Room room;
    PlayerStateManager& person = room.AddPerson({-2, 0, -2});
    CHECK(room.Walk(person, {2, 0, 2}));
    room.Run(2);
    CHECK(person.currentStateEnum == EPlayerStates::PS_Walk);
    CHECK_FALSE(room.Walk(person, {2, 0, -2}));  // replaces the first order
    room.Run(8);
    CHECK(Apart(person, {2, 0, -2}) < .25f);
    CHECK(person.currentStateEnum == EPlayerStates::PS_Idle);
    CHECK(person.currentOrder == OA_None);
    CHECK(person.actionQueue.empty());
}

TEST_CASE("nobody stays in the place of somebody who works, or walks through them") {
    constexpr float inside = .3f;  // metres
    Room room;
    const vec3 workplace{-1.6f, 0, 0};
    PlayerStateManager& worker = room.AddPerson(workplace);
    PlayerStateManager& idle = room.AddPerson(workplace);
    PlayerStateManager& passer = room.AddPerson({-1.6f, 0, -2.4f});
    worker.chrMoveto->Disable();
    room.Run(2);
    CHECK(Apart(idle, workplace) > inside);
    REQUIRE(room.Walk(passer, {-1.6f, 0, 2.4f}));
    float nearest = 9;
    for (int frame = 0; frame < 300; ++frame) {
        room.Run(1 / 30.f);
        nearest = std::min(nearest, Apart(passer, workplace));
    }
    CHECK(Apart(passer, {-1.6f, 0, 2.4f}) < inside);
    CHECK(nearest > inside);
    CHECK(Apart(worker, workplace) < .01f);
}

TEST_CASE("who walks to where somebody stands doesn't go round them for ever") {
    Room room;
    const vec3 taken{1.8f, 0, 1.8f};
    room.AddPerson(taken);
    PlayerStateManager& person = room.AddPerson({-2, 0, -2});
    room.Walk(person, taken);
    room.Run(12);
    CHECK(person.currentStateEnum == EPlayerStates::PS_Idle);
    CHECK(Apart(person, taken) < .7f);
}

TEST_CASE("a guard keeps the post, whoever comes too near") {
    Room room;
    const vec3 post{-2, 0, 2};
    PlayerStateManager& guard = room.AddPerson(post);
    guard.isSegurata = true;
    PlayerStateManager& person = room.AddPerson({-2, 0, -2});
    for (const vec3 to : {post, vec3(-2.1f, 0, 2.5f), vec3(-1.9f, 0, 1.9f), vec3(2, 0, 2), post}) {
        room.Walk(person, to);
        room.Run(7);
    }
    CHECK(Apart(guard, post) < .02f);
}

TEST_CASE("who can't get there goes as far as possible, and is free again") {
    Room room;
    AddBox("Wall", {1, 1, 0}, {.2f, 2, 6});  // a wall through the whole room
    room.Run(1);
    PlayerStateManager& person = room.AddPerson({-2, 0, 0});
    CHECK(room.Walk(person, {2, 0, 0}));
    room.Run(15);
    CHECK(person.GetObject().GetPosition().x < 1);
    CHECK(person.currentStateEnum == EPlayerStates::PS_Idle);
    CHECK(person.currentOrder == OA_None);
    CHECK(person.actionQueue.empty());
    CHECK(room.Walk(person, {-2, 0, 2}));
    room.Run(10);
    CHECK(Apart(person, {-2, 0, 2}) < .25f);
}

TEST_CASE("a queue takes four orders, keeps paused ones, and tells what happens") {
    Room room;
    PlayerStateManager& person = room.AddPerson({0, 0, 2});
    person.pause = true;  // orders are only listed, not carried out
    std::string heard;
    const Subscription subscriptions[] = {
        person.event_OrdererQueued.Subscribe([&](PlayerStateManager::Order) { heard += "+"; }),
        person.event_OrderPaused.Subscribe([&] { heard += "p"; }),
        person.event_OrderResumed.Subscribe([&](std::int64_t) { heard += "r"; }),
        person.event_OrderCancelled.Subscribe([&](int) { heard += "c"; })};
    for (int i = 0; i < 4; ++i) CHECK(person.EnqueueAction(OrderQueue(OA_Eat, person)));
    CHECK_FALSE(person.EnqueueAction(OrderQueue(OA_Rest, person)));
    person.PauseCurrentAction(person.actionQueue[1]->id);
    CHECK_FALSE(person.actionQueue[1]->isActive);
    person.ResumAction(person.actionQueue[1]->id);
    CHECK(person.actionQueue[1]->isActive);
    person.CancelAllOrders();
    CHECK(person.actionQueue.empty());
    CHECK(heard == "++++prcccc");
    CHECK(person.EnqueueAction(OrderQueue(OA_CreateVideo, person)));
    CHECK_FALSE(person.EnqueueAction(OrderQueue(OA_CreateVideo, person)));
}

TEST_CASE("twelve people with a thousand orders live an hour, and nobody is stuck") {
    Room room;
    std::vector<PlayerStateManager*> people;
    for (int i = 0; i < 12; ++i)
        people.push_back(&room.AddPerson({-2.4f + float(i % 6) * .9f, 0, i < 6 ? -2.2f : 2.2f}));
    std::vector<float> busy(people.size(), 0);
    int given = 0, done = 0;
    std::vector<Subscription> heard;
    for (PlayerStateManager* person : people) {
        heard.push_back(person->event_OrdererEnded.Subscribe([&](PlayerStateManager::Order) { ++done; }));
        heard.push_back(person->event_OrderCancelled.Subscribe([&](int) { ++done; }));
    }
    Random& chance = Random::Shared();
    float longest = 0;
    for (int second = 0; second < 3600; ++second) {
        for (std::size_t i = 0; i < people.size(); ++i) {
            PlayerStateManager& person = *people[i];
            busy[i] = person.currentOrder == OA_None ? 0 : busy[i] + 1;
            longest = std::max(longest, busy[i]);
            if (person.currentOrder != OA_None || chance.Value() < .5f) continue;
            const vec3 somewhere{chance.Range(-2.8f, 2.8f), 0, chance.Range(-2.8f, 2.8f)};
            given += room.Walk(person, somewhere);
        }
        room.Run(1);
    }
    MESSAGE(given, " orders, the longest took ", longest, " s");
    CHECK(given > 1000);
    CHECK(longest < 40);
    CHECK(given - done <= int(people.size()));
}

TEST_SUITE_END();
