#include "ui/missions/UIHUDMissions.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Network.h"
#include "data/tables/Network_user.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/Widget.h"
#include "services/messages/Messages.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/missions/UIHUDMissionsBox.h"

using namespace platform;

COMPONENT(UIHUDMissions, column, kinds)

namespace {

std::vector<DAO::Network_user*> OwnMemberships() {
    const auto engine = Engine::Get();
    std::vector<DAO::Network_user*> own;
    for (DAO::Network_user* const member : NetworkDAO::GetAllNetworkUsers())
        if (member->Id_vidstar == engine->vidstar->GetID() && member->Id_savegame == Engine::GetSavegame() &&
            !member->Banned)
            own.push_back(member);
    return own;
}

}  // namespace

std::vector<UIHUDMissionsBox*> UIHUDMissions::BoxesOf(BoxType type) const {
    std::vector<UIHUDMissionsBox*> boxes;
    for (const auto& box : missionBoxes)
        if (box->type == type) boxes.push_back(box.Get());
    return boxes;
}

void UIHUDMissions::Awake() {
    for (const BoxType kind : kinds) {
        missionBoxes.push_back(World::Get()
                                   .Instantiate("Prefabs/MissionBox", &column->GetObject())
                                   .FindComponent<UIHUDMissionsBox>());
        missionBoxes.back()->type = kind;
        missionBoxes.back()->Hide();
    }
}

void UIHUDMissions::Init() {
    for (const auto& box : missionBoxes) box->Init();
    initialized_ = true;
    UNBUILT;  // missions of the week, life objectives, stories, the story line
    RefreshNetwork();
    for (UIHUDMissionsBox* const box : BoxesOf(BoxType::Exam)) box->InitExam();
}

// ---- The column comes and goes

void UIHUDMissions::Show() {
    column->ignoresPointer = false;
    column->FadeTo(1);
    column->MoveTo(vec2(0));
}
void UIHUDMissions::Hide() {
    column->ignoresPointer = true;
    column->FadeTo(0);
    column->MoveTo(vec2(-column->GetSize().x / 4, 0));
}

void UIHUDMissions::EvaluateVisibility() {
    const PlayerStateManager* const player = HudRules::OpenGame() ? HudRules::Player() : nullptr;
    const bool isSewing = player && Engine::GetChannelType() == ChannelType::Moda &&
                          player->currentStateEnum == EPlayerStates::PS_HouseModa;
    isSewing || UIController::instance->IsThereScreenVisible() ? Hide() : Show();
}

// ---- Networks

void UIHUDMissions::RefreshNetwork() {
    if (!initialized_) return;
    const std::vector<DAO::Network_user*> members = OwnMemberships();
    const std::vector<UIHUDMissionsBox*> boxes = BoxesOf(BoxType::Network);
    for (std::size_t i = 0; i < std::min(members.size(), boxes.size()); ++i)
        if (const auto network = NetworkDAO::GetNetwork(members[i]->Id_network))
            boxes[i]->InitNetwork(*network, *members[i]);
    if (!members.empty()) return;
    for (UIHUDMissionsBox* const box : boxes)
        if (box->isActive) StartRoutine(HideNetworkBox(box));
}

Routine UIHUDMissions::HideNetworkBox(Ref<UIHUDMissionsBox> box) {
    box->DoAnimationOut_Normal();
    co_await Seconds(animationtimes.exitNormal);
    if (box) box->Hide();
}

// ---- What is new

void UIHUDMissions::OnRefreshStory() {
    if (initialized_) UNBUILT;
}
void UIHUDMissions::OnStoryEnded(const EventStoryEnded&) {
    if (initialized_) UNBUILT;
}
void UIHUDMissions::OnRefreshMissions(const EventMissionRefresh& message) {
    if (!initialized_) return;
    for (const auto& box : missionBoxes) box->OnMissionRefresh();
    if (message.weekrefresh) UNBUILT;  // the missions of the week change
}
void UIHUDMissions::OnCompleteMissions(const EventMissionComplete&) {
    if (initialized_) UNBUILT;
}
void UIHUDMissions::OnRefreshNarrativa(const EventNarrativaObjectivesRefresh&) {
    if (initialized_) UNBUILT;
}

void UIHUDMissions::OnEnable() {
    using Bus = EventMessagingManager;
    const auto each = [this](void (UIHUDMissionsBox::*tell)()) {
        for (const auto& box : missionBoxes) (box.Get()->*tell)();
    };
    heard_.push_back(Bus::AddListener<EventUpdateNewNetwork>([this](const auto&) { RefreshNetwork(); }));
    heard_.push_back(Bus::AddListener<EventChannelSubsChange>(
        [each](const auto&) { each(&UIHUDMissionsBox::OnChannelSubsChange); }));
    heard_.push_back(Bus::AddListener<EventChannelViewsChange>(
        [each](const auto&) { each(&UIHUDMissionsBox::OnChannelViewsChange); }));
    for (auto* const event :
         {&Engine::eventVideoStateChanged, &Engine::eventVideoCompleted, &Engine::eventSocialNetworkPost})
        heard_.push_back(event->Subscribe([each](std::int64_t) { each(&UIHUDMissionsBox::OnVideoOrPost); }));
    heard_.push_back(Bus::AddListener<EventStoryRefresh>([this](const auto&) { OnRefreshStory(); }));
    heard_.push_back(
        Bus::AddListener<EventStoryEnded>([this](const auto& message) { OnStoryEnded(message); }));
    heard_.push_back(
        Bus::AddListener<EventMissionRefresh>([this](const auto& message) { OnRefreshMissions(message); }));
    heard_.push_back(
        Bus::AddListener<EventMissionComplete>([this](const auto& message) { OnCompleteMissions(message); }));
    heard_.push_back(Bus::AddListener<EventNarrativaObjectivesRefresh>(
        [this](const auto& message) { OnRefreshNarrativa(message); }));
}
void UIHUDMissions::OnDisable() {
    heard_.clear();
}
