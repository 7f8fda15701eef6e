// Videos about a person: vlogs and interviews.
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Channel.h"
#include "data/tables/Company.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/scene/Game.h"
#include "simulation/video/makers/VideoMakerGeneric.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/HouseRules.h"
#include "world/objects/people/TPlayer.h"

static PlayerStateManager& FreePlayer() {
    PlayerStateManager& player = HouseRules::GetPlayer();
    VideoOrder::DropVideo(player);
    VideoOrder::CancelFirst(player, EOrderActions::OA_PhotocallExit);
    return player;
}

// Begins a video without equipment, because that is chosen afterwards, at home.
static VideoMaker& BeginVideo(VideoType type) {
    Engine& engine = *Engine::Get();
    const auto video =
        std::make_shared<VideoMakerGeneric>(type, ChannelDAO::getChannel()->Id, engine.vidstar->GetID());
    video->CreateVideo(1, 1, -1, -1, -1, -1);
    engine.pendingWorkingVideoMaker = video;
    engine.videoMaker.push_back(video);
    video->NextStep();
    return *video;
}

void TPlayer::AddInterview(const Refusal& refusal) {
    constexpr float usual = 90;  // seconds that the player needs for one
    const Engine& engine = *Engine::Get();
    // Count the seconds at normal speed, because a film sets it. There are none while the clock stands.
    const float left = engine.vidstar->GetRemainingPartyTime() * engine.seconds_per_day * engine.speed_factor;
    Add("_record_interview", interview, true, refusal);
    if (!refusal && Game::instance->IsPartyOn() && !engine.isTimePaused && left > 0 && left < usual)
        items_.back().note = LocaleManager::getLiteral("interview_takes_all");
}

void TPlayer::RecordInterview() {
    OrderQueue order(EOrderActions::OA_CreateVideo, targetPlayer, platform::Ref<TObject>(this));
    order.playerIsActive = true;
    if (!FreePlayer().EnqueueAction(std::move(order))) return;
    VideoMaker& video = BeginVideo(VideoType::Interview);
    const VidstarController& guest = *targetPlayer->vidstar;
    video.collaborator = targetPlayer->vidstar;
    video.data->Id_interviewed = guest.GetID();
    if (guest.data->Is_professional != 2) return;
    for (const DAO::Company* company : CompanyDAO::UnlockedCompanies())
        if (company->Id_npc == guest.GetID()) {
            CompanyDAO::SetCompanyAction(CompanyDAO::CompanyAction::InterviewNPC, company->Id_company);
            return;
        }
}

void TPlayer::RecordVLog() {
    targetPlayer->hasDoneVlog = true;
    PlayerStateManager& player = FreePlayer();
    BeginVideo(VideoType::Vlog);
    player.EnqueueAction({EOrderActions::OA_CreateVideo, player, platform::Ref<TObject>(this)});
}

platform::Ref<CameraWebCamRealtimeRT> TPlayer::GetCameraWebcamController() const {
    const auto video = Engine::Get()->GetMyVidstarWorkingVideo();
    if (!targetPlayer || !video) return {};
    if (video->videoType == VideoType::Game_Unboxing) return targetPlayer->cameraWebUnboxing;
    return video->videoType == VideoType::Vlog ? targetPlayer->cameraWebVlog
                                               : targetPlayer->cameraWebInterview;
}
