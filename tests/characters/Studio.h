// The real house while a video is made in it. The test stands in for the player at the screens.
//     Studio studio(ChannelType::Music, {"house=2"});
//     const auto video = studio.Begin(std::make_shared<VideoMakerMusic>(...));
//     studio.Record(*video, EPlayerStates::PS_PlayMusic);
//     studio.Edit(*video);
//     studio.SeeOnline(*video);
#pragma once
#include <doctest/doctest.h>

#include "characters/camera/CameraControllers.h"
#include "characters/content/video/VideoOrder.h"
#include "data/tables/Vidstar.h"
#include "platform/render/Camera.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Ui.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/simulation/video/Videos.h"
#include "world/objects/consoles/TGenericConsole.h"
#include "world/objects/people/TPlayer.h"

struct Studio : LivingHouse {
    Studio(ChannelType type, std::vector<std::string> settings) : LivingHouse(type, 5, std::move(settings)) {}

    bool Until(const std::function<bool()>& isSo, float seconds = 90) {
        return LiveUntil([&] { return Ui::HideAllPopups(), isSo(); }, seconds);
    }
    bool Opens(EPopup screen) {
        return Until([screen] { return Ui::IsScreenLoadedAndActive(screen); });
    }
    PlayerStateManager& Guest() {
        platform::Ref<PlayerStateManager> guest;
        Game::instance->StartRoutine(Game::instance->SpawnOtherVidstar(
            VidstarDAO::GetOtherVidstars().front(), "", [&](const auto& spawned) { guest = spawned; }));
        REQUIRE(Until([&] { return guest && guest->GetObject().FindComponent<TPlayer>(); }, 20));
        LiveSeconds(2);
        REQUIRE(Until([&] { return guest->currentStateEnum != EPlayerStates::PS_EnterHouse; }, 20));
        return *guest;
    }

    void GoOn(VideoMaker& video, EPopup from) {
        Ui::HideScreen(from);
        video.NextStep();
        engine().OnVideoStateChanged(video.data->Id_vidstar);
    }
    void ThinkOut(VideoMaker& video, bool automatic = false) {
        const EPopup screen =
            video.channelType == ChannelType::Music ? EPopup::CreativityMusic : EPopup::Creativity;
        REQUIRE(Opens(screen));
        video.data->Automatic = automatic;
        Videos::SetUp(video);
        GoOn(video, screen);
    }
    Engine::Video Begin(const Engine::Video& video, PlayerStateManager* partner = nullptr,
                        bool automatic = false) {
        if (partner) video->collaborator = partner->vidstar;
        VideoOrder::Begin(player(), video);
        ThinkOut(*video, automatic);
        return video;
    }
    void Record(VideoMaker& video, EPlayerStates state) {
        REQUIRE(Opens(EPopup::VideoCardsGame));
        CHECK(platform::NameOf(player().currentStateEnum) == platform::NameOf(state));
        LiveSeconds(.5f);
        Videos::AddClip(video);
        GoOn(video, EPopup::VideoCardsGame);
    }
    void Edit(VideoMaker& video) {
        REQUIRE(Opens(EPopup::CreateVideo));
        video.calculateEditionScore(video.clips, {});
        video.readyToPublish();
        player().CancelCurrentAction();
        video.NextStep();
    }
    // It goes online, and the house is as before.
    void SeeOnline(const VideoMaker& video) {
        CHECK(Until([&] {
            return Ui::HideScreen(EPopup::VideoComments), video.status == VideoMaker::EState::Published;
        }));
        CHECK(video.data->Num_clips > 0);
        SeeAllAtRest();
    }
    void SeePlayerAtRest() {
        constexpr float gettingUp = 4;  // headphones off, back from the desk, and up
        Until([] { return false; }, gettingUp);
        CHECK(platform::NameOf(player().currentStateEnum) == "PS_Idle");
        for (const platform::EnumMember& screen : platform::AllOf<EPopup>())
            if (Ui::IsScreenActive(EPopup(screen.value))) FAIL_CHECK(screen.name, " is still open");
        CHECK_FALSE(engine().game_paused);
        CHECK(Game::instance->cameras->mainCamera->IsActive());
    }
    void SeeAllAtRest() {
        SeePlayerAtRest();
        CHECK_FALSE(FindThing<TGenericConsole>(
            [](TGenericConsole& one) { return one.isBeingUsed || one.NextUser(); }));
    }
};
