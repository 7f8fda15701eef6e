#include "world/objects/furniture/TBoxGift.h"

#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Channel.h"
#include "data/tables/Video.h"
#include "platform/scene/ComponentType.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/VideoType.h"
#include "simulation/video/makers/VideoMakerGaming.h"
#include "simulation/video/makers/VideoRules.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/furnishing/BoxPresent.h"
#include "world/objects/HouseRules.h"

COMPONENT_FROM(TBoxGift, TActionObject, cameraWebUnboxing)

static constexpr int openBox = 1, filmUnboxing = 115;

void TBoxGift::Start() {
    TActionObject::Start();
    SetName("regalo");
}

// A star who is recording or editing a video by hand, or has an unfinished unboxing video, can open the
// parcel only while standing idle.
static Refusal WhyNotOpen(VideoMaker* video) {
    using enum VideoMaker::EState;
    if (!video) return {};
    const bool busyWithIt =
        video->data->Automatic != 1 && (video->status == Recording || video->status == Editing);
    if (!busyWithIt && video->videoType != VideoType::Game_Unboxing) return {};
    const Character maker = video->PlayerManager();
    if (maker && maker->currentStateEnum == EPlayerStates::PS_Idle) return {};
    return maker && maker->vidstar && maker->currentOrder != EOrderActions::OA_CreateVideo
               ? Refusal{"refused_busy", maker->vidstar->name()}
               : Refusal{"refused_video"};
}
static bool IsWorthFilming() {
    const auto& delivered = Engine::Get()->deliverySystem->currentItem;
    return Engine::GetChannelType() == ChannelType::Gaming && delivered &&
           delivered->type == DeliverySystem::Item::TYPE::GAME &&
           VideoRules::CanMake(KindOf(VideoType::Game_Unboxing));
}

std::vector<MenuData> TBoxGift::Offer() {
    if (Engine::Get()->deliverySystem->state != 0) return {};  // the parcel is open already
    const auto video = Engine::Get()->GetMyVidstarWorkingVideo();
    std::vector<MenuData> options{Option("OA_BoxOpen", openBox).Unless(WhyNotOpen(video.get()))};
    if (IsWorthFilming())
        options.push_back(
            Option("video_type_game_unboxing", filmUnboxing)
                .Unless(RefuseIf(video && !VideoMaker::CanCreateNewVideo(video->status), "refused_video"))
                .Unless(HouseRules::WhyNotBeforeOuting()));
    return options;
}

void TBoxGift::OnActionClicked(int action) {
    NotClickedObject();
    if (action == openBox) Game::instance->box->Open();
    if (action == filmUnboxing)
        VideoOrder::AskToReplace(HouseRules::GetPlayer(), [self = platform::Ref(this)] {
            if (self) self->FilmUnboxing();
        });
}

void TBoxGift::FilmUnboxing() {
    const auto engine = Engine::Get();
    if (!engine->deliverySystem->currentItem) return;
    const auto game = GamingGameLibraryDAO::GetGameForID(engine->deliverySystem->currentItem->reference);
    PlayerStateManager& player = HouseRules::GetPlayer();
    VideoOrder::DropVideo(player);
    VideoOrder::Begin(player,
                      std::make_shared<VideoMakerGaming>(VideoType::Game_Unboxing,
                                                         ChannelDAO::getChannel(ChannelType::Gaming)->Id,
                                                         engine->vidstar->GetID(), game),
                      *this);
}

platform::Ref<CameraWebCamRealtimeRT> TBoxGift::GetCameraWebcamController() const {
    return cameraWebUnboxing;
}
