// A video that is being made in the house, and the cameras that film for it.
#include <doctest/doctest.h>

#include "characters/content/video/VideoOrder.h"
#include "platform/render/Camera.h"
#include "platform/render/Picture.h"
#include "platform/scene/World.h"
#include "services/interface/Ui.h"
#include "simulation/video/studio/RealtimeCharacterGenerator.h"
#include "simulation/video/studio/VideoCaratulaGenerator.h"
#include "simulation/video/studio/VideoClipsCameras.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/simulation/video/Videos.h"
#include "world/objects/computer/TComputer.h"

using namespace platform;
using namespace Videos;

namespace {

// Counts the cameras that draw each frame into a picture instead of the window.
int HiddenCameras() {
    return int(std::ranges::count_if(Camera::AllActive(), [](Camera* one) { return bool(one->target); }));
}

// Makes a video up to this step, as if the player had clicked through the screens before it.
Engine::Video MakeUntil(LivingHouse& house, Step step) {
    const Engine::Video video = OfNewestGame(VideoType::Gameplay);
    VideoOrder::Begin(house.player(), video);
    for (const auto [now, action] : {std::pair(Step::Thinking, VidstarAction::Thinking),
                                     {Step::Recording, VidstarAction::Recording},
                                     {Step::Editing, VidstarAction::Editing}}) {
        REQUIRE(house.LiveUntil([&] { return house.engine().vidstar->action() == action; }, 30));
        house.LiveSeconds(3);
        if (now == step) break;
        if (now == Step::Thinking) video->CreateVideo(1, FindThing<TComputer>()->group, 1, 1, 1, -1);
        if (now == Step::Recording) AddClip(*video);
        Ui::HideAllScreens();
        video->NextStep();
        house.engine().OnVideoStateChanged(video->data->Id_vidstar);
    }
    REQUIRE(video->status == step);
    return video;
}

}  // namespace

TEST_SUITE_BEGIN("videos");

TEST_CASE("an unfinished video ends cleanly when it is given up, and the next can begin") {
    for (const Step step : {Step::Thinking, Step::Recording, Step::Editing}) {
        CAPTURE(NameOf(step));
        LivingHouse house(ChannelType::Gaming);
        MakeUntil(house, step);
        VideoOrder::DropVideo(house.player());
        house.LiveSeconds(4);
        CHECK(!house.engine().GetMyVidstarWorkingVideo());
        CHECK(!FindThing<TComputer>()->isBeingUsed);
        CHECK(HiddenCameras() == 0);
        house.GoOnFrom(house.Save());
        CHECK(DAO::DAOExcel::Video->fill().empty());
        MakeUntil(house, Step::Recording);
    }
}

TEST_CASE("nothing is drawn outside the window unless it is shown or asked for") {
    LivingHouse house(ChannelType::Gaming);
    CHECK(HiddenCameras() == 0);

    bool isPainted = false;
    VideoCaratulaGenerator::Instance().GetCaratulaForVideo(
        house.engine().vidstar.get(), NewestGame(), VideoType::Review, [&](auto) { isPainted = true; }, "");
    REQUIRE(house.LiveUntil([&] { return isPainted; }, 5));
    CHECK(HiddenCameras() == 0);

    const auto people = RealtimeCharacterGenerator::Instance();
    const int shown = people->GetRT(house.engine().vidstar.get(), {});
    CHECK(house.LiveUntil([] { return HiddenCameras() == 1; }, 5));
    people->Release(shown);
    CHECK(HiddenCameras() == 0);

    MakeUntil(house, Step::Recording);
    CHECK(HiddenCameras() > 0);  // the webcam's picture is shown beside the cards
    VideoOrder::DropVideo(house.player());
    MakeUntil(house, Step::Editing);
    CHECK(HiddenCameras() == 0);
}

TEST_CASE("the cameras of a minigame take their turns, and rest between two pictures") {
    LivingHouse house(ChannelType::Gaming);
    SceneObject& rig = World::Get().GetScene().AddChild("Rig");
    std::vector<VideoClipsCameras::Camera> cameras;
    for (const char* name : {"Left", "Middle", "Right"})
        cameras.emplace_back(&rig.AddChild(name).AddComponent<Camera>());
    auto& clips = rig.AddComponent<VideoClipsCameras>();
    house.Frame();
    for (const std::size_t turn : {0u, 1u, 2u, 0u}) CHECK(clips.GetAvailableCamera(cameras) == cameras[turn]);

    std::vector<std::shared_ptr<Picture>> taken;
    for (int i = 0; i < 2; ++i) clips.MakeNewClip([&](auto picture) { taken.push_back(picture); });
    house.LiveSeconds(.2f);
    REQUIRE(taken.size() == 2);
    CHECK(taken[0] != taken[1]);
    CHECK(HiddenCameras() == 0);
}

TEST_SUITE_END();
