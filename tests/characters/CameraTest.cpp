// The house's camera: what moves it, how far it goes, and what a click means.
#include <doctest/doctest.h>

#include "characters/camera/CameraAspectFixer.h"
#include "characters/camera/CameraControllers.h"
#include "characters/camera/CameraFingers.h"
#include "characters/camera/CameraMove.h"
#include "characters/camera/CutThings.h"
#include "characters/camera/FadeObject.h"
#include "characters/camera/KeepsWhole.h"
#include "characters/camera/MousePick.h"
#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/input/Pointer.h"
#include "platform/render/Camera.h"
#include "platform/render/ModelRenderer.h"
#include "platform/render/Screen.h"
#include "platform/scene/Layers.h"
#include "platform/scene/World.h"
#include "platform/space/Collider.h"
#include "platform/space/NavMesh.h"
#include "platform/space/Space.h"
#include "services/interface/Ui.h"
#include "services/utilities/AngleHelper.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/scene/GameHelper.h"
#include "tests/RunFrames.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/input/InputEventManager.h"
#include "world/furnishing/BoxPresent.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/furniture/TDecoration.h"
#include "world/objects/furniture/TFreezer.h"
#include "world/objects/ways/TFloor.h"
#include "world/objects/ways/TStairs.h"

using namespace platform;
using Phase = Input::Touch::Phase;

namespace {

struct House {
    CameraMove& camera;
    House() : camera(Make()) { RunFrames(1); }
    ~House() { World::Get().Clear(); }
    static CameraMove& Make() {
        World::Get().Clear();
        SceneObject& object = World::Get().GetScene().AddChild("Camera");
        object.SetPosition({0, 3, -6});
        object.SetDegrees({30, 0, 0});
        object.AddComponent<Camera>();
        return object.AddComponent<CameraMove>();
    }
    vec3 Focus() const { return camera.target->GetPosition(); }
};

// Moves two fingers along these pairs of points, one pair a frame; returns what the last frame asks for.
CameraFingers::Wish Fingers(CameraFingers& fingers, std::vector<std::pair<vec2, vec2>> way) {
    CameraFingers::Wish wish;
    for (std::size_t i = 0; i < way.size(); ++i) {
        const Phase phase = i == 0 ? Phase::Began : Phase::Moved;
        Input::FeedTouch(1, way[i].first, phase);
        Input::FeedTouch(2, way[i].second, phase);
        Input::BeginFrame();
        wish = fingers.Read();
    }
    Input::FeedTouch(1, way.back().first, Phase::Ended);
    Input::FeedTouch(2, way.back().second, Phase::Ended);
    Input::BeginFrame();
    return wish;
}

}  // namespace

TEST_SUITE_BEGIN("camera");

TEST_CASE("angles") {
    CHECK(CameraMove::Angle({0, 0}, {0, 2}) == doctest::Approx(90));
    CHECK(CameraMove::Angle({0, 0}, {1, -1}) == doctest::Approx(315));
    CHECK(CameraMove::NormalizeAngle(-30) == doctest::Approx(330));
    CHECK(CameraMove::NormalizeAngle(720) == 0);
    CHECK(CameraMove::ClampAngle(-400, -20, 80) == -20);
    CHECK(AngleHelper::NormalizeAngle(720) == 360);
    CHECK(AngleHelper::NormalizeAngle(-30) == 330);
}

TEST_CASE("the point that it looks at stays in the house") {
    CameraMove camera;
    CHECK(camera.Clamp({15, 0, 0}) == vec3(10, 0, 0));
    CHECK(camera.Clamp({0, 0, 0}) == vec3(0));
    camera.limitMode = 1;
    camera.xMin = -2, camera.xMax = 2, camera.zMin = -1, camera.zMax = 1;
    CHECK(camera.Clamp({5, 3, -7}) == vec3(2, 3, -1));
    camera.limitMode = 2;
    CHECK(camera.Clamp({99, 0, 0}) == vec3(99, 0, 0));
}

TEST_CASE("in every shape of window it shows as much from side to side") {
    const ivec2 before = Screen::Size();
    World::Get().Clear();
    SceneObject& object = World::Get().GetScene().AddChild("Camera");
    Camera &room = object.AddComponent<Camera>(), &flat = object.AddChild("Flat").AddComponent<Camera>();
    flat.height = 6;
    const auto fix = [](Camera& camera) {
        auto& fixer = camera.GetObject().AddComponent<CameraAspectFixer>();
        fixer.fov_16_9_MOBILE = 30, fixer.fov_16_10_MOBILE = 33, fixer.fov_IPAD = 39;
        fixer.leastWidth = 8;
        fixer.OnEnable();
    };
    Screen::SetSize({1600, 900});
    fix(room), fix(flat);
    const auto wide = [](const Camera& camera) {
        const vec2 window(Screen::Size());
        return 2 * std::tan(glm::radians(camera.fieldOfView / 2)) * window.x / window.y;
    };
    const float usual = wide(room);
    CHECK(room.fieldOfView == doctest::Approx(30));
    CHECK(flat.height == 6);
    for (const ivec2 size : {ivec2(1500, 1000), ivec2(960, 1080), ivec2(1080, 1920), ivec2(2560, 1080)}) {
        CAPTURE(size.x);
        Screen::SetSize(size);  // the fixer notices this by itself
        CHECK(wide(room) > usual * .999f);
        CHECK(flat.height * float(size.x) / float(size.y) > 7.99f);
    }
    CHECK(flat.height == 6);
    Screen::SetSize(before);
    World::Get().Clear();
}

TEST_CASE("it flies to a new point with a soft start and end, unless the player's hands want another way") {
    House house;
    house.camera.distanceMin = 4, house.camera.distanceMax = 8;
    SUBCASE("with another heading and half the zoom") {
        house.camera.MoveTowardsNewCenter({2, 1.5f, 1}, -90, false, .5f, 2);
        std::vector<float> steps;
        for (int i = 0; i < 32; ++i) {
            const vec3 before = house.camera.GetObject().GetPosition();
            RunFrames(1);
            steps.push_back(glm::distance(house.camera.GetObject().GetPosition(), before));
        }
        const float fastest = *std::ranges::max_element(steps);
        CHECK(steps.front() < fastest / 5);
        CHECK(steps.at(29) < fastest / 5);
        CHECK(house.Focus() == vec3(2, 0, 1));
        CHECK(house.camera.x == doctest::Approx(270).epsilon(.001));
        CHECK(house.camera.currentDistance == 6);
        CHECK(glm::distance(house.camera.GetObject().GetPosition(), house.Focus()) == doctest::Approx(6));
    }
    SUBCASE("or is turned") {
        house.camera.MoveTowardsNewCenter({0, 0, 1}, 0, false, .5f, 1);
        RunFrames(10);
        for (int i = 0; i < 20; ++i) InputEventManager::OnCameraRotate.Raise(.05f, 0), RunFrames(1);
        CHECK(house.camera.x > 10);
        RunFrames(60);
        CHECK(house.camera.x > 10);
        // The camera still arrives at the point that it has to show.
        CHECK(glm::distance(house.Focus(), vec3(0, 0, 1)) < .05f);
    }
    SUBCASE("as near as before") {
        house.camera.currentDistance = 7;
        house.camera.MoveTowardsNewCenter({2, 0, 1}, 50, true, -1, 2);
        RunFrames(50);
        CHECK(house.camera.currentDistance == 7);
        CHECK(house.camera.x == doctest::Approx(0));
    }
    SUBCASE("later, if it is off just now") {
        house.camera.GetObject().SetActive(false);
        house.camera.MoveTowardsNewCenter({2, 0, 1}, 0, true, 1, 50);
        RunFrames(50);
        house.camera.GetObject().SetActive(true);
        RunFrames(30);
        CHECK(house.Focus().x < 1.5f);  // still on the way, because a flight that had to wait is a slow one
        RunFrames(80);
        CHECK(house.Focus() == vec3(2, 0, 1));
        CHECK(house.camera.currentDistance == 4);
    }
}

static float HeightInPicture(const SceneObject& person) {
    constexpr float tall = 1.5f;  // metres
    const vec3 feet = person.GetPosition();
    const Camera& camera = *Camera::Main();
    return std::abs(camera.WorldToScreen(feet + vec3(0, tall, 0)).y - camera.WorldToScreen(feet).y) /
           float(Screen::Size().y);
}

TEST_CASE("whatever house a game opens in, its star is at least 18 % of the picture high") {
    const ivec2 wide = Screen::Size(), narrow(1024, 768);
    const struct {
        int house;
        ivec2 screen;
    } openings[] = {{0, wide}, {1, wide}, {2, wide},   {3, wide},
                    {4, wide}, {5, wide}, {0, narrow}, {5, narrow}};
    for (const auto& opening : openings) {
        CAPTURE(opening.house);
        CAPTURE(opening.screen.x);
        Screen::SetSize(opening.screen);
        LivingHouse house(ChannelType::Gaming, 5, {Join("house=", opening.house)});
        house.GoOnFrom(house.Save());
        const float share = HeightInPicture(house.player().GetObject());
        CHECK(share >= .18f);
        CHECK(share <= .3f);
    }
    Screen::SetSize(wide);
}

TEST_CASE("a game that opens with a parcel shows it and its star, wherever in the house they were left") {
    const ivec2 before = Screen::Size();
    for (const ivec2 screen : {ivec2(1280, 720), ivec2(1280, 800)})
        for (int number = 0; number < 6; ++number) {
            CAPTURE(screen.y);
            CAPTURE(number);
            Screen::SetSize(screen);
            LivingHouse house(ChannelType::Moda, 5, {Join("house=", number), "quiet=1"});
            REQUIRE(house.engine().PurchaseDecoration(*DecorationDAO::GetItems().front(), true));
            const vec3 parcel = Game::instance->box->GetObject().GetPosition();
            const Box floor =
                World::Get().FindComponent<TFloor>()->GetObject().NeedComponent<Renderer>().GetBounds();
            vec3 farthest = parcel;
            for (const vec3 corner : {floor.low, floor.high, vec3(floor.low.x, 0, floor.high.z),
                                      vec3(floor.high.x, 0, floor.low.z)})
                if (const auto spot = NavMesh::Nearest(glm::mix(corner, floor.Centre(), .2f), 2);
                    spot && glm::distance(*spot, parcel) > glm::distance(farthest, parcel))
                    farthest = *spot;
            house.player().GetObject().SetPosition(farthest);
            house.GoOnFrom(house.Save());
            const SceneObject& star = house.player().GetObject();
            REQUIRE(glm::distance(star.GetPosition(), farthest) < 1);
            // The first house is shown whole, so the star may be smaller there.
            if (number > 0) CHECK(HeightInPicture(star) >= .18f);
            for (const vec3 seen : {star.GetPosition(), star.GetPosition() + vec3(0, 1.5f, 0), parcel}) {
                const vec2 at = vec2(Camera::Main()->WorldToScreen(seen)) / vec2(screen);
                CAPTURE(at.x);
                CAPTURE(at.y);
                // Lower in the picture, the HUD's bar would cover them.
                CHECK(at == glm::clamp(at, vec2(.05f), vec2(.95f, .905f)));
            }
        }
    Screen::SetSize(before);
}

// The share of the picture that shows the inside of the house.
static float ShareOfHouse(const Camera& camera, const Box& floor) {
    constexpr int across = 16, down = 9;
    constexpr float high = 1.2f;  // metres: half the height of a wall
    int inside = 0;
    for (int i = 0; i < across * down; ++i) {
        const vec2 part((float(i % across) + .5f) / across, (float(i / across) + .5f) / down);
        const Ray ray = camera.ScreenToRay(part * vec2(Screen::Size()));
        const vec3 point = ray.At((high - ray.from.y) / ray.direction.y);
        inside += point.x > floor.low.x && point.x < floor.high.x && point.z > floor.low.z &&
                  point.z < floor.high.z && ray.direction.y < 0;
    }
    return float(inside) / (across * down);
}

TEST_CASE("however far the player moves the view, the house comes back into it") {
    for (const char* where : {"house=0", "house=5"}) {
        CAPTURE(where);
        LivingHouse house(ChannelType::Gaming, 5, {where});
        CameraMove& camera = *CameraMove::instance;
        const Box floor =
            World::Get().FindComponent<TFloor>()->GetObject().NeedComponent<Renderer>().GetBounds();
        RunFrames(60);
        const float atFirst = ShareOfHouse(*Camera::Main(), floor);
        for (const vec2 way : {vec2(1, 0), vec2(-1, 0), vec2(0, 1), vec2(0, -1)}) {
            CAPTURE(way.x);
            CAPTURE(way.y);
            for (int i = 0; i < 60; ++i) InputEventManager::OnCameraMove.Raise(way.x, way.y), RunFrames(1);
            RunFrames(60);
            CHECK(ShareOfHouse(*Camera::Main(), floor) > .75f * atFirst);
            camera.FollowPlayerStep();
            RunFrames(60);
        }
    }
}

TEST_CASE("the view goes upstairs with the star, not out over the sea, and comes back with them") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3"});
    RunFrames(60);
    CameraMove& camera = *CameraMove::instance;
    camera.FlyTo({FindThing<TComputer>()->GetObject().GetPosition(), camera.x, camera.y, 14}, 50, false);
    RunFrames(30);
    const vec3 before = camera.GetView().center;
    const Box upstairs = World::Get().GetScene().Need("UpperFloor").NeedComponent<Renderer>().GetBounds();
    const auto isUpstairs = [&] {
        const vec3 point = camera.GetView().center, nearest = glm::clamp(point, upstairs.low, upstairs.high);
        return glm::length((point - nearest) * vec3(1, 0, 1)) < .05f;
    };
    CHECK_FALSE(isUpstairs());
    Game::instance->SetCurrentFloor(1);
    RunFrames(90);
    CHECK(isUpstairs());
    Game::instance->SetCurrentFloor(0);
    RunFrames(90);
    CHECK(glm::distance(camera.GetView().center, before) < .05f);
}

TEST_CASE("from near by, the player can look up the wall") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=0"});
    RunFrames(60);
    const vec3 board = World::Get().GetScene().Need("Pinboard").GetPosition();
    CameraMove::instance->MoveTowardsNewCenter(board, 213, false, 1, 50);
    RunFrames(10);
    for (int i = 0; i < 30; ++i) InputEventManager::OnCameraMove.Raise(0, .1f), RunFrames(1);
    RunFrames(60);
    CHECK(Camera::Main()->WorldToScreen(board).y > .1f * float(Screen::Size().y));
}

TEST_CASE("two who do something together are seen near and from the side; then the view goes back") {
    House house;
    house.camera.distanceMin = 5, house.camera.distanceMax = 30, house.camera.currentDistance = 20;
    SceneObject &one = World::Get().GetScene().AddChild("One"),
                &other = World::Get().GetScene().AddChild("Other");
    RunFrames(1);
    const SceneObject& camera = house.camera.GetObject();
    const vec3 before = camera.GetPosition();
    const auto areSignsShown = [&] {
        return (camera.GetComponent<Camera>()->GetLayers() & Layers::Mask(Layers::Named("Signs"))) != 0;
    };
    for (const vec3 apart : {vec3(1, 0, 0), vec3(0, 0, 1), vec3(-.7f, 0, .7f)}) {
        one.SetPosition({2, 0, 1});
        other.SetPosition(one.GetPosition() + apart);
        house.camera.pairShot.Begin(one, other);
        RunFrames(90);
        CHECK(std::abs(glm::dot(camera.GetRight(), apart)) > .95f);
        CHECK(glm::distance(camera.GetPosition(), one.GetPosition()) < 10);
        CHECK_FALSE(areSignsShown());
        house.camera.pairShot.End();
    }
    SUBCASE("where it was before the first of several things") {
        RunFrames(180);
        CHECK(glm::distance(camera.GetPosition(), before) < .01f);
        CHECK(areSignsShown());
    }
    SUBCASE("once a menu that the player has opened is closed") {
        house.camera.CanMoveCamera(false);
        RunFrames(180);
        CHECK(house.camera.currentDistance < 10);
        house.camera.CanMoveCamera(true);
        RunFrames(180);
        CHECK(glm::distance(camera.GetPosition(), before) < .01f);
    }
    SUBCASE("round whom the player turns it, however early, and keeps only that") {
        const float height = before.y;
        house.camera.pairShot.Begin(one, other);
        const float heading = house.camera.GetView().heading;
        for (int i = 0; i < 20; ++i) InputEventManager::OnCameraRotate.Raise(.05f, 0), RunFrames(1);
        RunFrames(90);
        const vec3 way = (one.GetPosition() + other.GetPosition()) / 2.f - camera.GetPosition();
        CHECK(std::abs(glm::dot(glm::normalize(way), camera.GetRight())) < .02f);
        house.camera.pairShot.End();
        RunFrames(180);
        CHECK(camera.GetPosition().y == doctest::Approx(height).epsilon(.01));
        CHECK(std::abs(std::remainder(house.camera.x - heading, 360.f)) > 10);
    }
    SUBCASE("not turned, whenever the player goes to one of them meanwhile") {
        constexpr int ends = 100;
        other.SetPosition(one.GetPosition() + vec3(0, 0, 1));  // the view turns by some 90 degrees
        RunFrames(180);
        const CameraView start = house.camera.GetView();
        for (const int goes : {1, 30, 90, ends + 30, ends + 80}) {
            CAPTURE(goes);
            house.camera.pairShot.Begin(one, other);
            for (int frame = 0; frame < 400; ++frame) {
                if (frame == ends) house.camera.pairShot.End();
                if (frame == goes || frame == goes + 10) house.camera.GoAndLookAt(one);
                const float heading = house.camera.x;
                RunFrames(1);
                REQUIRE(std::abs(std::remainder(house.camera.x - heading, 360.f)) < 3);  // no jump
            }
            CHECK(std::abs(std::remainder(house.camera.x - start.heading, 360.f)) < .1f);
            CHECK(house.camera.y == doctest::Approx(start.steepness));
            CHECK(house.camera.currentDistance == doctest::Approx(start.distance));
        }
    }
    SUBCASE("but not if the player has moved it") {
        InputEventManager::OnCameraZoom.Raise(1);
        RunFrames(180);
        CHECK(house.camera.currentDistance < 10);
    }
}

TEST_CASE("whoever stands before two who are shown from near fades, and comes back as they were") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "guests=1", "quiet=1"});
    REQUIRE(house.LiveUntil([] { return !Game::instance->friends.empty(); }, 5));
    house.LiveSeconds(3);
    PlayerStateManager& guest = *Game::instance->friends.front();
    BoxPresent& parcel = *Game::instance->box;
    parcel.MakeAppear();
    house.LiveSeconds(2);
    SceneObject& scene = World::Get().GetScene();
    SceneObject &star = scene.AddChild("Star"), &other = scene.AddChild("Other"),
                &spot = scene.AddChild("Spot");
    star.SetPosition({-.3f, 0, 0}), other.SetPosition({.3f, 0, 0});
    PairShot& shot = CameraMove::instance->pairShot;
    const auto looks = [&] {
        std::vector<std::pair<float, bool>> all;
        for (const SceneObject* one : {&guest.GetObject(), &parcel.GetObject()})
            for (const Renderer* part : one->FindComponents<Renderer>())
                all.emplace_back(part->GetSeenAlpha(), part->ThrowsShadow());
        return all;
    };
    const auto areSeen = [&](float share) {
        return shot.ShareSeenOf(guest.GetObject()) == share && shot.ShareSeenOf(parcel.GetObject()) == share;
    };
    const auto before = looks();
    const vec3 parcelsPlace = parcel.GetObject().GetPosition();
    shot.Begin(star, other);
    house.LiveSeconds(2);
    CHECK(areSeen(1));

    const vec3 eye = CameraMove::instance->GetObject().GetPosition();
    spot.SetPosition(vec3(.2f, 0, .2f) * eye);
    GameHelper::PutAt(guest, spot);
    parcel.GetObject().SetPosition(vec3(.5f) * eye + vec3(0, .3f, 0));
    house.LiveSeconds(1);
    CHECK(areSeen(0));
    for (const auto& [alpha, castsShadow] : looks()) CHECK((alpha == 0 && !castsShadow));
    std::vector<Pointer::Hit> hits{{guest.GetObject()}, {parcel.GetObject()}, {spot}};
    MousePick::LookThroughTheFaded(hits);
    CHECK(hits.size() == 1);

    SUBCASE("when they have gone aside") {
        spot.SetPosition(-.3f * eye * vec3(1, 0, 1));
        GameHelper::PutAt(guest, spot);
        parcel.GetObject().SetPosition(parcelsPlace);
        house.LiveSeconds(1.5f);
    }
    SUBCASE("when it is over") {
        shot.End();
        house.LiveSeconds(4);
    }
    SUBCASE("at once for another camera") {
        Game::instance->cameras->mainCamera->GetObject().SetActive(false);
    }
    CHECK(areSeen(1));
    CHECK(looks() == before);
}

TEST_CASE("a thing that no view of two people could avoid fades for that view") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "quiet=1"});
    SceneObject& scene = World::Get().GetScene();
    SceneObject &star = scene.AddChild("Star"), &other = scene.AddChild("Other");
    star.SetPosition({-.3f, 0, 0}), other.SetPosition({.3f, 0, 0});
    std::vector<SceneObject*> lamps;  // all round the two
    for (float heading = 0; heading < 360; heading += 30) {
        SceneObject& lamp = *lamps.emplace_back(&scene.Need("Furniture").AddChild("Lamp"));
        lamp.SetPosition(TurnFromDegrees({0, heading, 0}) * vec3(0, 0, 1.2f));
        lamp.AddComponent<ModelRenderer>().SetModel(Model::Load("homes/fringed_lamp"));
        Collider& collider = lamp.AddComponent<Collider>();
        collider.size = {.7f, 2, .7f}, collider.centre = {0, 1, 0};
        collider.Changed();
    }
    house.LiveSeconds(.1f);
    PairShot& shot = CameraMove::instance->pairShot;
    const auto countFaded = [&] {
        return std::ranges::count_if(lamps, [&](auto* lamp) { return shot.ShareSeenOf(*lamp) == 0; });
    };
    shot.Begin(star, other);
    house.LiveSeconds(2);
    CHECK(countFaded() > 0);
    CHECK(countFaded() < std::ssize(lamps) / 2);
    CameraMove::instance->x += 90;  // the player turns the view
    house.LiveSeconds(2);
    CHECK(countFaded() == 0);
}

TEST_CASE("the view goes back after a talk, although somebody else has to wait with theirs") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    house.LiveSeconds(3);
    CameraMove& view = *CameraMove::instance;
    const float before = view.GetView().distance;
    SceneObject& visitor = World::Get().GetScene().AddChild("Visitor");
    visitor.SetPosition(house.player().GetObject().GetPosition() + vec3(1, 0, 0));
    view.pairShot.BeginTalk(house.player().GetObject(), visitor);
    house.LiveSeconds(2);
    REQUIRE(view.GetView().distance < before - 1);
    // Popups wait while the star's hands are busy.
    house.player().currentStateEnum = EPlayerStates::PS_ConsoleUse;
    Ui::Say({.title = "Ragnar", .text = "Have you a minute?"});
    view.pairShot.End();
    house.LiveSeconds(6);
    CHECK(Ui::IsTherePopupOrQueue());
    CHECK_FALSE(Ui::IsTherePopupVisible());
    CHECK(view.GetView().distance == doctest::Approx(before).epsilon(.01));
}

TEST_CASE("from two people at the edge of the house the view comes back without a jerk") {
    House house;
    SceneObject &one = World::Get().GetScene().AddChild("One"),
                &other = World::Get().GetScene().AddChild("Other");
    one.SetPosition({0, 0, house.camera.moveRadius});
    other.SetPosition({1, 0, house.camera.moveRadius});
    house.camera.pairShot.Begin(one, other);
    RunFrames(90);
    const vec3 shown = house.Focus();
    REQUIRE(glm::length(shown) > house.camera.moveRadius + 1);
    InputEventManager::OnCameraMove.Raise(.01f, 0);
    RunFrames(1);
    CHECK(glm::distance(house.Focus(), shown) < .5f);
    RunFrames(90);
    CHECK(glm::length(house.Focus()) < house.camera.moveRadius + .1f);
}

TEST_CASE("whoever talks beside the door is seen past the furniture, not only their face") {
    for (const std::string house : {"house=0", "house=1"}) {
        LivingHouse living(ChannelType::Music, 5, {house});
        RunFrames(60);
        SceneObject& scene = World::Get().GetScene();
        SceneObject &star = scene.AddChild("Star"), &visitor = scene.AddChild("Visitor");
        const vec3 doormat = scene.Need("Doormat").GetPosition();
        for (const vec3 inside : {vec3(-.2f, 0, .9f), vec3(-.2f, 0, 1.3f), vec3(-.2f, 0, 1.7f)})
            for (float heading = 0; heading < 360; heading += 45) {
                CAPTURE(house);
                CAPTURE(inside.x);
                CAPTURE(inside.z);
                CAPTURE(heading);
                const vec3 aside = TurnFromDegrees({0, heading, 0}) * vec3(0, 0, .35f);
                star.SetPosition(doormat + inside + aside);
                visitor.SetPosition(doormat + inside - aside);
                CameraMove& view = *CameraMove::instance;
                view.FlyTo({doormat, 210, 30, 9}, 100, true);  // a usual view of the room
                view.pairShot.BeginTalk(star, visitor);
                RunFrames(90);
                const vec3 camera = Camera::Main()->GetObject().GetPosition();
                for (const SceneObject* one : {&star, &visitor})
                    for (const float height : {1.25f, .9f}) {
                        const vec3 way = one->GetPosition() + vec3(0, height, 0) - camera;
                        const auto hit = Space::Cast({camera, glm::normalize(way)}, glm::length(way));
                        CHECK_MESSAGE(!hit, hit->object->name);
                    }
            }
    }
}

TEST_CASE("a thing that news lead to comes into the picture, also if it stands near the camera") {
    LivingHouse house(ChannelType::Moda, 5, {"house=1", "quiet=1"});
    house.LiveSeconds(2);
    CameraMove& view = *CameraMove::instance;
    SceneObject& parcel = World::Get().GetScene().AddChild("Parcel");
    const CameraView before = view.GetView();
    for (const float steepness : {20.f, 45.f})
        for (const float heading : {0.f, 90.f, 180.f, 270.f}) {
            CAPTURE(steepness);
            CAPTURE(heading);
            parcel.SetPosition(before.center);
            const vec3 aside = 3.f * (TurnFromDegrees({0, heading, 0}) * vec3(1, 0, 1));
            view.FlyTo({before.center + aside, before.heading, steepness, 8}, 100, false);
            house.LiveSeconds(1);
            CameraMove::ShowThing(parcel);
            house.LiveSeconds(3);
            const Camera& camera = *Camera::Main();
            const vec2 seen =
                vec2(camera.WorldToScreen(parcel.GetPosition())) / vec2(camera.GetPictureSize());
            CHECK((seen.x > .24f && seen.x < .91f));  // beside the list of goals
            CHECK((seen.y > 0 && seen.y < .81f));     // above the bar of options
        }
}

TEST_CASE("two who talk at the first desk of a fashion house aren't behind the backdrop") {
    LivingHouse living(ChannelType::Moda, 5, {"house=2"});
    RunFrames(60);
    SceneObject& scene = World::Get().GetScene();
    SceneObject &star = scene.AddChild("Star"), &guest = scene.AddChild("Guest");
    const SceneObject& backdrop = scene.Need("Backdrop");
    REQUIRE(backdrop.GetComponent<Collider>());  // rays would pass through it otherwise
    const SceneObject& seat = *FindThing<TComputer>()->trStart;
    star.SetPosition(seat.GetPosition() - .4f * seat.GetForward());
    guest.SetPosition(star.GetPosition() + vec3(.7f, 0, 0));
    CameraMove::instance->pairShot.BeginTalk(star, guest);
    RunFrames(90);
    const vec3 camera = Camera::Main()->GetObject().GetPosition();
    for (const SceneObject* one : {&star, &guest}) {
        const vec3 way = one->GetPosition() + vec3(0, 1.25f, 0) - camera;
        CHECK(std::ranges::none_of(Space::CastAll({camera, glm::normalize(way)}, glm::length(way)),
                                   [&](const RayHit& hit) { return hit.object == &backdrop; }));
    }
}

TEST_CASE("on the way to two who talk at a desk, and back, the backdrop doesn't hide them") {
    const struct {
        std::string house;
        float beside, turned;  // where the guest stands, and how the player has turned the view
    } talks[] = {{"house=1", 45, -40}, {"house=2", 45, -40}, {"house=2", 90, 80}};
    for (const auto& talk : talks) {
        CAPTURE(talk.house);
        CAPTURE(talk.turned);
        LivingHouse living(ChannelType::Moda, 5, {talk.house, "quiet=1"});
        living.LiveSeconds(2);
        SceneObject& scene = World::Get().GetScene();
        SceneObject &star = scene.AddChild("Star"), &guest = scene.AddChild("Guest");
        star.SetPosition(FindThing<TComputer>()->trStart->GetPosition());
        guest.SetPosition(star.GetPosition() + TurnFromDegrees({0, talk.beside, 0}) * vec3(0, 0, .8f));
        const SceneObject& backdrop = scene.Need("Backdrop");
        CameraMove& view = *CameraMove::instance;
        CameraView before = view.GetView();
        before.heading += talk.turned;
        view.FlyTo(before, 100, false);
        living.LiveSeconds(1);
        const auto isHidden = [&](const SceneObject& one) {
            const vec3 camera = Camera::Main()->GetObject().GetPosition();
            const vec3 way = one.GetPosition() + vec3(0, 1.25f, 0) - camera;
            return std::ranges::any_of(Space::CastAll({camera, glm::normalize(way)}, glm::length(way)),
                                       [&](const RayHit& hit) { return hit.object == &backdrop; }) &&
                   backdrop.GetComponent<Renderer>()->GetSeenAlpha() > .5f;
        };
        float hidden = 0;  // seconds
        view.pairShot.BeginTalk(star, guest);
        for (int frame = 0; frame < 120; ++frame) {
            if (frame == 45) view.pairShot.End();
            living.Frame();
            // Afterwards, the player's own view may be from behind the backdrop.
            if (view.pairShot.IsNear() && (isHidden(star) || isHidden(guest))) hidden += LivingHouse::step;
        }
        CHECK(hidden < .3f);  // while the backdrop fades
    }
}

TEST_CASE("two who talk have no lamp between their faces") {
    const std::pair<int, std::string> lamps[] = {
        {0, "FloorLamp"}, {1, "WorkLamp"}, {2, "FringedLamp"}, {4, "FlowerLamp"}, {5, "PlanetLamp"}};
    for (const auto& [house, name] : lamps) {
        LivingHouse living(ChannelType::Music, 5, {Join("house=", house)});
        RunFrames(60);
        SceneObject& scene = World::Get().GetScene();
        SceneObject &star = scene.AddChild("Star"), &guest = scene.AddChild("Guest");
        const vec3 lamp = scene.Need(name).GetPosition();
        for (int turned = 0; turned < 360; turned += 45) {
            CAPTURE(name);
            CAPTURE(turned);
            const vec3 way = TurnFromDegrees({0, float(turned), 0}) * vec3(0, 0, 1);
            star.SetPosition(lamp + way + glm::cross(way, vec3(0, .35f, 0)));
            guest.SetPosition(lamp + way - glm::cross(way, vec3(0, .35f, 0)));
            CameraMove::instance->pairShot.BeginTalk(star, guest);
            RunFrames(90);
            const auto seenAt = [](vec3 feet) {
                return Camera::Main()->WorldToScreen(feet + vec3(0, 1.2f, 0)).x;
            };
            const float one = seenAt(star.GetPosition()), other = seenAt(guest.GetPosition());
            CHECK((seenAt(lamp) < std::min(one, other) || seenAt(lamp) > std::max(one, other)));
        }
    }
}

TEST_CASE("two who hug beside the door have the house behind them, not the street") {
    for (int house = 0; house < 6; ++house) {
        LivingHouse living(ChannelType::Music, 5, {Join("house=", house)});
        RunFrames(60);
        SceneObject& scene = World::Get().GetScene();
        SceneObject &star = scene.AddChild("Star"), &guest = scene.AddChild("Guest");
        const SceneObject& door = scene.Need("FrontDoor");
        const vec3 spot = scene.Need("Doormat").GetPosition() + door.GetForward();
        for (const float turned : {0, 45, 90, 135}) {
            CAPTURE(house);
            CAPTURE(turned);
            const vec3 aside = door.GetTurn() * TurnFromDegrees({0, turned, 0}) * vec3(0, 0, .35f);
            star.SetPosition(spot + aside);
            guest.SetPosition(spot - aside);
            CameraMove::instance->pairShot.Begin(star, guest);
            RunFrames(90);
            const SceneObject& camera = Camera::Main()->GetObject();
            CHECK_FALSE(
                door.FindComponentAbove<FadeObject>()->IsGoneFrom(camera.GetPosition(), camera.GetForward()));
        }
    }
}

TEST_CASE("on the way to somebody upstairs it rises evenly") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3"});
    RunFrames(60);
    const SceneObject& camera = CameraMove::instance->GetObject();
    Game::instance->SetCurrentFloor(1);
    CameraMove::instance->GoAndLookAt(house.player().GetObject());
    float most = 0;
    for (int i = 0; i < 90; ++i) {
        const float last = camera.GetPosition().y;
        RunFrames(1);
        most = std::max(most, std::abs(camera.GetPosition().y - last));
    }
    CHECK(most > 0);
    CHECK(most < .3f);
}

TEST_CASE("keys and mouse move, turn and zoom it within its limits") {
    House house;
    InputEventManager::OnCameraMove.Raise(0, .1f);
    RunFrames(20);  // the camera needs some frames, because it starts and stops softly
    CHECK(house.Focus().z > .1f);
    CHECK(house.Focus().x == doctest::Approx(0));
    InputEventManager::OnCameraRotate.Raise(0, 100);
    InputEventManager::OnCameraZoom.Raise(1);
    RunFrames(60);
    CHECK(house.camera.y == house.camera.yMaxLimitRotation);
    CHECK(house.camera.currentDistance == doctest::Approx(5.5f));
    for (int i = 0; i < 60; ++i) InputEventManager::OnCameraZoom.Raise(1), RunFrames(1);
    CHECK(house.camera.currentDistance == house.camera.distanceMin);
    house.camera.CanMoveCamera(false);
    const vec3 before = house.Focus();
    InputEventManager::OnCameraMove.Raise(1, 1);
    InputEventManager::OnCameraZoom.Raise(-1);
    RunFrames(1);
    CHECK(house.Focus() == before);
    house.camera.CanMoveCamera(true);
    RunFrames(30);  // nothing is made up for
    CHECK(house.Focus() == before);
    CHECK(house.camera.currentDistance == house.camera.distanceMin);
}

TEST_CASE("two fingers tilt, twist or pinch; then one has to be lifted before it drags") {
    CameraFingers fingers;
    const CameraFingers::Wish tilt = Fingers(fingers, {{{100, 300}, {300, 300}}, {{100, 280}, {300, 280}}});
    CHECK(tilt.turn.x == 0);
    CHECK(tilt.turn.y < 0);
    const CameraFingers::Wish twist = Fingers(fingers, {{{100, 300}, {300, 300}}, {{100, 340}, {300, 260}}});
    CHECK(twist.turn.x != 0);
    CHECK(twist.turn.y == 0);
    const float scale = Screen::IsOpen() ? Screen::Scale() : 1;
    CHECK(Fingers(fingers, {{{100, 300}, {300, 300}}, {{80, 300}, {320, 300}}}).pinch * scale ==
          doctest::Approx(40));

    Input::FeedTouch(1, {100, 300}, Phase::Began);
    Input::FeedTouch(2, {300, 300}, Phase::Began);
    Input::BeginFrame();
    fingers.Read();
    Input::FeedTouch(2, {300, 300}, Phase::Ended);
    Input::BeginFrame();
    fingers.Read();
    Input::FeedTouch(1, {150, 300}, Phase::Moved);
    Input::BeginFrame();
    CHECK_FALSE(fingers.Read().isDragging);
    Input::FeedTouch(1, {150, 300}, Phase::Ended);
    Input::BeginFrame();
    Input::BeginFrame();
    fingers.Read();
    Input::FeedTouch(1, {100, 300}, Phase::Began);
    Input::BeginFrame();
    fingers.Read();
    Input::FeedTouch(1, {150, 300}, Phase::Moved);
    Input::BeginFrame();
    CHECK(fingers.Read().isDragging);
    Input::ReleaseAll();
    Input::BeginFrame();
    Input::BeginFrame();
}

TEST_CASE("a tap on a thing counts also in the frame in which the last finger was lifted") {
    // Only the main loop lets the pointer find things. So this test lets it find the fridge, everywhere but
    // at the left edge.
    static Ref<SceneObject> fridge;
    static const bool isKnown = (Pointer::AddFinder(10,
                                                    [](vec2 at, std::vector<Pointer::Hit>& hits) {
                                                        if (fridge && at.x > 100) hits.push_back({*fridge});
                                                    }),
                                 true);
    (void)isKnown;
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "quiet=1"});
    house.LiveSeconds(4);
    fridge = FindThing<TFreezer>()->GetObject();
    Input::FeedTouch(1, {1, 1}, Phase::Began);
    house.LiveSeconds(.2f);
    CHECK_FALSE(UISpawner::GetActiveMenu());
    Input::FeedTouch(1, {1, 1}, Phase::Ended);
    Input::FeedTouch(2, {300, 300}, Phase::Began);
    house.LiveSeconds(.2f);
    CHECK(UISpawner::GetActiveMenu());
    Input::FeedTouch(2, {300, 300}, Phase::Ended);
    house.LiveSeconds(.2f);
    fridge = nullptr;
}

TEST_CASE("stairs win over the floor that lies before them, and things over stairs that one sees through") {
    SceneObject floor("Floor"), stairs("Stairs"), chair("Chair"), bed("Bed"), cactus("Cactus");
    floor.AddComponent<TFloor>();
    stairs.AddComponent<TStairs>();
    bed.AddComponent<TBed>();
    cactus.AddComponent<TDecoration>();
    const auto choose = [](std::vector<SceneObject*> order) {
        std::vector<Pointer::Hit> hits;
        for (SceneObject* object : order) hits.push_back({object});
        MousePick::LookThroughStairs(hits);
        return MousePick::Choose(hits)->object.Get();
    };
    CHECK(choose({&floor, &stairs}) == &stairs);
    CHECK(choose({&stairs, &floor}) == &stairs);
    CHECK(choose({&chair, &floor, &stairs}) == &chair);
    CHECK(choose({&floor, &chair}) == &floor);
    CHECK(MousePick::Choose({}) == nullptr);

    CHECK(choose({&stairs, &floor, &bed}) == &stairs);
    stairs.AddComponent<FadeObject>().Hide();
    CHECK(choose({&stairs, &bed, &floor}) == &bed);
    CHECK(choose({&stairs, &floor, &bed}) == &stairs);
    CHECK(choose({&stairs, &cactus, &floor}) == &stairs);
}

TEST_CASE("one camera is on, and the one before is remembered") {
    World::Get().Clear();
    SceneObject& scene = World::Get().GetScene();
    CameraControllers& cameras = scene.AddChild("Cameras").AddComponent<CameraControllers>();
    Camera* made[3];
    for (Camera*& camera : made) camera = &scene.AddChild("Camera").AddComponent<Camera>();
    cameras.mainCamera = made[0];
    made[1]->GetObject().SetActive(false);
    made[2]->GetObject().SetActive(false);
    cameras.SetCamera(made[1]);
    CHECK(cameras.PreviousCamera == made[0]);
    cameras.SetCamera(made[2]);
    CHECK(cameras.PreviousCamera == made[1]);
    CHECK_FALSE(made[0]->GetObject().IsActive());
    CHECK_FALSE(made[1]->GetObject().IsActive());
    CHECK(made[2]->GetObject().IsActive());
    cameras.SetMainCamera();
    CHECK(cameras.GetActiveCamera() == made[0]);
    CHECK(made[0]->GetObject().IsActive());

    made[1]->fieldOfView = 50;
    cameras.MoveCameraTo(made[1], {1, 2, 3}, {0, 90, 0}, .5f);
    CHECK(cameras.IsMovingCamera());
    CHECK(made[1]->fieldOfView == made[0]->fieldOfView);  // no jump at the start
    RunFrames(40);
    CHECK_FALSE(cameras.IsMovingCamera());
    CHECK(made[1]->fieldOfView == 50);
    CHECK(made[1]->GetObject().GetPosition() == vec3(1, 2, 3));

    int arrivals = 0;
    for (const int frames : {10, 60}) {  // the second flight interrupts the first
        cameras.MoveCameraTo(made[1], {3, 2, 1}, {0, 0, 0}, .5f, [&arrivals] { ++arrivals; });
        RunFrames(frames);
    }
    CHECK(arrivals == 1);
    World::Get().Clear();
}

TEST_CASE("what hides somebody for a moment fades for a moment") {
    World::Get().Clear();
    SceneObject& wall = World::Get().GetScene().AddChild("Wall");
    const Renderer& look = wall.AddComponent<ModelRenderer>();
    FadeObject& fades = wall.AddComponent<FadeObject>();
    RunFrames(1);
    for (int i = 0; i < 60; ++i) fades.Hide(), RunFrames(1);
    CHECK(look.GetSeenAlpha() == doctest::Approx(.2f).epsilon(.05));
    RunFrames(40);
    CHECK(look.GetSeenAlpha() == 1);
    World::Get().Clear();
}

TEST_CASE("a camera that would cut somebody or something open doesn't show them") {
    LivingHouse house(ChannelType::Music);
    const SceneObject& star = house.player().GetObject();
    const Renderer& look = *star.FindComponent<Renderer>();
    SceneObject& chest = World::Get().GetScene().AddChild("Chest");
    chest.SetPosition(star.GetPosition());
    ModelRenderer& wood = chest.AddComponent<ModelRenderer>();
    wood.SetModel(Model::Load("house/toy_chest"));
    SceneObject& lens = World::Get().GetScene().AddChild("Desk camera");
    lens.SetDegrees({20, 0, 0});
    lens.AddComponent<Camera>().nearest = 1.7f;
    auto& keeps = lens.AddComponent<KeepsWhole>();
    const auto lookFrom = [&](float away) {
        lens.SetPosition(star.GetPosition() + vec3(0, 1.5f, -away));
        house.LiveSeconds(.5f);
    };
    lookFrom(1.8f);
    CHECK(look.GetSeenAlpha() == 0);
    CHECK_FALSE(look.ThrowsShadow());
    lookFrom(4);
    CHECK(look.GetSeenAlpha() == 1);
    CHECK(wood.GetSeenAlpha() == 1);
    lookFrom(1.3f);
    CHECK(wood.GetSeenAlpha() == 0);
    keeps.SetEnabled(false);
    CHECK(look.GetSeenAlpha() == 1);
    CHECK(wood.GetSeenAlpha() == 1);
    CHECK(look.ThrowsShadow());
}

TEST_CASE("a thing that a camera would cut is left out with its shadow, and one just behind is not") {
    House house;
    SceneObject& chest = World::Get().GetScene().AddChild("Chest");
    chest.SetDegrees({0, 45, 0});
    ModelRenderer& wood = chest.AddComponent<ModelRenderer>();
    wood.SetModel(Model::Load("house/toy_chest"));
    SceneObject& lens = World::Get().GetScene().AddChild("Lens");
    lens.SetDegrees({0, 45, 0});
    Camera& eye = lens.AddComponent<Camera>();
    eye.nearest = 1;
    CutThings cut;
    const auto leaveOutFrom = [&](float away) {
        lens.SetPosition(wood.GetBounds().Centre() - away * lens.GetForward());
        cut.LeaveOut(eye, 2, [](const SceneObject&) { return false; });
    };
    leaveOutFrom(1);
    CHECK(wood.GetSeenAlpha() == 0);
    CHECK_FALSE(wood.ThrowsShadow());
    cut.ShowAgain();
    CHECK(wood.ThrowsShadow());
    leaveOutFrom(1.02f + wood.model->bounds.Size().z / 2);
    CHECK(wood.GetSeenAlpha() == 1);
}

TEST_SUITE_END();
