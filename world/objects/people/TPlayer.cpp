#include "world/objects/people/TPlayer.h"

#include <algorithm>

#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "characters/people/guests/AI_ConcertPlay.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/HouseRules.h"
#include "world/objects/people/Workload.h"

COMPONENT_FROM(TPlayer, TActionObject)

void TPlayer::Start() {
    TActionObject::Start();
    if (targetPlayer && targetPlayer->vidstar) literalName = targetPlayer->vidstar->name();
}

void TPlayer::OnDestroy() {
    Ui::CloseMenuOf(*this);
    TActionObject::OnDestroy();
}

bool TPlayer::IsOwn() const {
    return targetPlayer->vidstarID == Engine::Get()->vidstar->GetID();
}

// The star can take a break from a video for a talk, but not from a duet, in town, or once the player has to
// cut the video.
static Refusal WhyNotWhileFilming() {
    const bool isDuet = Engine::Get()->GetMyVidstarWorkingVideo()->videoType == VideoType::Duet;
    const bool isBreakEnough = Loader::IsInHouse() && !isDuet && !HouseRules::HasVideoToCut();
    return {isBreakEnough ? "refused_filming" : "refused_video"};
}
static Refusal WhyNotOrderTwice(const PlayerStateManager& other) {
    const auto isAboutThem = [&](const auto& order) { return order->targetPlayer == &other; };
    return RefuseIf(std::ranges::any_of(HouseRules::GetPlayer().actionQueue, isAboutThem), "refused_planned");
}
static Refusal WhyNotTalk(const PlayerStateManager& visitor) {
    if (HouseRules::IsPlayerFilming()) return WhyNotWhileFilming();
    const Refusal planned = WhyNotOrderTwice(visitor);
    return planned ? planned : HouseRules::WhyNotMeetGuests();
}
Refusal TPlayer::WhyNotFilm() {
    // A vlog or an interview that was filmed outside has to be finished at home before the next one.
    const Engine::Video video = Engine::Get()->GetMyVidstarWorkingVideo();
    if (video && video == Engine::Get()->pendingWorkingVideoMaker && IsAboutStar(video->videoType))
        return {"refused_video_at_home"};
    return VideoOrder::WhyNotBegin(HouseRules::GetPlayer());
}
bool TPlayer::IsFromCompany() const {
    const auto& vidstar = targetPlayer->vidstar;
    return vidstar && vidstar->data &&
           vidstar->data->Is_professional == std::int64_t(VidstarDAO::Profesionality::CompanyRepresentant);
}
static bool MayTalk(const PlayerStateManager& character, const AI_Talk& talk) {
    if (!Tutorial::IsRunning() || talk.isNarrativa) return true;
    return Tutorial::IsActiveObjective(EObjective::SeleccionarColaborador_Video) && character.isCollaborator;
}

bool TPlayer::CheckOutline() const {
    return TActionObject::CheckOutline() && (!targetPlayer || !IsOwn() || !OwnOptions().empty());
}

std::vector<MenuData> TPlayer::Offer() {
    if (!IsPlayerFree() || !targetPlayer || targetPlayer->isTechnician ||
        Game::instance->currentActiveFloor < targetPlayer->currentFloor)
        return {};
    items_.clear();
    const platform::SceneObject& body = targetPlayer->GetObject();
    if (body.GetComponent<AI_ConcertPlay>()) return {};
    if (IsOwn()) return OwnOptions();
    if (const auto before = Engine::Get()->vidstar->currentFriendInteraction) before->Save();
    friendRow = FriendData::GetByVidstar(targetPlayer->vidstarID);
    const AI_Talk* talk = body.GetComponent<AI_Talk>();

    if (targetPlayer->seller) {
        CreateSellerMenu();
        // Refuse a second order, because the seller would begin the task anew after having sold the thing.
        items_ = AllUnless(WhyNotOrderTwice(*targetPlayer), std::move(items_));
    } else if (targetPlayer->isStoryNPC)
        Add("OA_Talk", talkToStoryNpc, true, WhyNotTalk(*targetPlayer));
    else if (!friendRow && IsFromCompany()) {
        if (!talk)
            CreateCompanyNPCMenu();
        else if (!talk->once && talk->isNarrativa)
            Add("OA_Talk", startTalk);
    } else if (friendRow && !talk)
        CreateNormalVidstarMenu();
    else if (friendRow) {
        const Workload work(*targetPlayer);
        if (work.isLeaving)
            Add("OA_Talk", startTalk, true, work.whyNotMeet);
        else if (!talk->once)
            Add("OA_Talk", startTalk, MayTalk(*targetPlayer, *talk), WhyNotTalk(*targetPlayer));
    }
    return items_;
}

void TPlayer::Add(std::string_view key, int action, bool enabled, const Refusal& refusal) {
    items_.push_back(Option(key, action, enabled).Unless(refusal));
}

void TPlayer::OnActionClicked(int action) {
    NotClickedObject();
    if (!targetPlayer) return;
    if (IsOwn())
        ClickedPlayerChar(action);
    else
        Choose(action);
}
