// How the webcam shows the person who makes a video.
#include <doctest/doctest.h>

#include "characters/avatar/BipedBones.h"
#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "characters/camera/FadeObject.h"
#include "characters/machine/OrderQueue.h"
#include "data/tables/Channel.h"
#include "platform/core/Text.h"
#include "platform/render/Camera.h"
#include "platform/render/SkinnedModel.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Image.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/video/VideoType.h"
#include "simulation/video/makers/VideoMakerModa.h"
#include "tests/characters/Company.h"
#include "ui/video/WideScreen.h"
#include "ui/video/recording/StarOnAir.h"
#include "world/objects/work/TGenericTaller.h"
#include "world/objects/work/TGenericUtensilio.h"
#include "world/objects/work/TModaDesk.h"

using namespace platform;

namespace {

struct Recording {
    StarOnAir& onAir;
    explicit Recording(PlayerStateManager& star) : onAir(MakeScreen()) { onAir.Begin(&star); }
    ~Recording() { onAir.End(); }
    static StarOnAir& MakeScreen() {
        SceneObject& frame = World::Get().GetScene().AddChild("Frame");
        frame.AddComponent<Widget>();
        SceneObject& screen = frame.AddChild("Screen");
        StarOnAir& onAir = screen.AddComponent<StarOnAir>();
        onAir.picture = screen.AddComponent<Image>();
        screen.AddComponent<WideScreen>();
        return onAir;
    }
};

}  // namespace

TEST_CASE("at a workbench the star looks into the camera, and only the bench stands between them") {
    for (int where = 0; where < 6; ++where) {
        CAPTURE(where);
        LivingHouse house(ChannelType::Moda, 5, {Join("house=", where), "level=20", "workbench=2"});
        TGenericTaller* const bench = FindThing<TGenericTaller>(
            [](const TGenericTaller& one) { return !dynamic_cast<const TModaDesk*>(&one); });
        REQUIRE(bench);
        PlayerStateManager& star = house.player();
        star.BeginNow({EOrderActions::OA_None, star, platform::Ref<TObject>(bench)}, EPlayerStates::PS_Idle,
                      EPlayerActions::PA_None);
        Recording recording(star);
        for (int i = 0; i < 60; ++i) {
            star.GetObject().SetPosition(bench->trStart->GetPosition());
            star.GetObject().SetTurn(bench->trStart->GetTurn());
            house.Frame();
        }
        const Camera& eye = *bench->GetCameraWebcamController()->GetEye();
        const SceneObject &lens = eye.GetObject(), &head = *star.GetBipedbones()->headBone;
        const vec3 towards = glm::normalize(lens.GetPosition() - head.GetPosition());
        CHECK(glm::dot(head.GetForward(), towards) > .8f);
        const vec3 seenFrom = lens.GetPosition() + lens.GetForward() * eye.nearest;
        for (const FadeObject* wall : World::Get().FindComponents<FadeObject>())
            CHECK(wall->MetresFrom(seenFrom, towards).value_or(1) > 0);
        for (const Renderer* part : bench->GetObject().FindComponents<Renderer>())
            CHECK(part->GetSeenAlpha() == 1);
    }
}

TEST_CASE("beside the backdrop of a fashion video no wall is seen") {
    LivingHouse house(ChannelType::Moda, 5, {"backdrops=1", "outfits=1"});
    PlayerStateManager& star = house.player();
    house.engine().videoMaker.push_back(std::make_shared<VideoMakerModa>(
        VideoType::DoItYourself, ChannelDAO::getChannel()->Id, star.vidstarID,
        ModaLibraryDAO::GetOwnedSets(0, 1, -1).at(0), ModaLibraryDAO::GetAllAtrezzos().at(0)));
    house.engine().videoMaker.back()->NextStep();
    Recording recording(star);
    for (int i = 0; i < 3; ++i) {
        for (const FadeObject* wall : World::Get().FindComponents<FadeObject>())
            if (wall->fadeAlfa == 0) CHECK(wall->GetObject().FindComponent<Renderer>()->GetSeenAlpha() == 0);
        house.Frame();
    }
}

TEST_CASE("a cook isn't filmed behind a microwave that nobody uses, nor behind its back") {
    LivingHouse house(ChannelType::Cocina, 5);
    TGenericUtensilio* const oven =
        FindThing<TGenericUtensilio>([](auto& tool) { return tool.StandsTall(); });
    REQUIRE(oven);
    PlayerStateManager& star = house.player();
    Recording recording(star);
    const SceneObject& lens = CameraWebCamRealtimeRT::eyeOnAir->GetObject();
    const auto isSeen = [&](float beforeTheCook, float turned) {
        const vec3 cook = star.GetObject().GetPosition(), towards = lens.GetPosition() - cook;
        oven->GetObject().SetPosition(cook + towards * beforeTheCook);
        oven->GetObject().LookAt(lens.GetPosition());
        oven->GetObject().SetTurn(oven->GetObject().GetTurn() * TurnFromDegrees({0, turned, 0}));
        house.LiveSeconds(1);
        recording.onAir.Update();
        return oven->GetObject().FindComponent<Renderer>()->GetSeenAlpha() == 1;
    };
    CHECK(!isSeen(.5f, 0));
    CHECK(isSeen(-.5f, 0));
    oven->StartAnimation(&star);
    CHECK(isSeen(.5f, 0));
    CHECK(!isSeen(.5f, 180));
    oven->StopAnimation(&star);
}

TEST_CASE("whoever walks through the star isn't filmed, and is seen again afterwards") {
    const std::vector<std::vector<std::string>> withTeammateOrMom{{"house=1", "level=20", "team=1"},
                                                                  {"mark=5"}};
    for (const auto& company : withTeammateOrMom) {
        CAPTURE(company.front());
        LivingHouse house(ChannelType::Gaming, 5, company);
        const Game& game = *Game::instance;
        const bool hasTeam = game.player.size() > 1;
        REQUIRE((hasTeam || LiveUndisturbedUntil(house, [&] { return bool(game.momReference); }, 60)));
        PlayerStateManager &star = house.player(),
                           &other = *(hasTeam ? game.player.at(1) : game.momReference);
        Recording recording(star);
        const Renderer& body = *other.GetObject().FindComponent<SkinnedModel>();
        other.GetObject().SetPosition(star.GetObject().GetPosition());
        recording.onAir.Update();
        CHECK(body.GetSeenAlpha() == 0);
        recording.onAir.End();
        CHECK(body.GetSeenAlpha() == 1);
    }
}
