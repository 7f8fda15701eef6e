// Which parts of the HUD each scene shows, and the channel's status. Menu and keys are in UIGameMenu.cpp.
#include "ui/hud/UIGame.h"

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Control.h"
#include "platform/ui/Interface.h"
#include "services/messages/Messages.h"
#include "services/startup/Loader.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/IntroStartHouseController.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/stories/Tonight.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/CardNews.h"
#include "ui/framework/UIController.h"
#include "ui/hud/ChannelBar.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/UIRec.h"
#include "ui/hud/UITopEventCounter.h"
#include "ui/hud/UIUserInfo.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/hud/videos/UIGameBoxVideosControl.h"
#include "ui/missions/UIHUDMissions.h"
#include "ui/notifications/UINotificationsManager.h"
#include "ui/widgets/ChannelAccent.h"

using namespace platform;

COMPONENT(UIGame, signs, goBoxActions, goBoxVideos, goBoxMissions, userInfo, uiRec, uiTopEvents, uiBoxVideos,
          uiBoxMissions, uiBoxOptions, uiControlsInfo, uiActionsPanel, uiVideosPanel, uiLevelBox, uiMoneyBox,
          contentslider, publicationslider, eventslider, BonusUp, BonusDown, iconTutorialMobile,
          buttonBoxOptions, buttonBoxOptionsBar)

namespace {

// Returns the concert that the player plays or visits, if there is one.
const DAO::Event* OwnOrVisitedConcert() {
    const DAO::Event* const party = Tonight::GetEvent();
    if (!party) return nullptr;
    const auto kind = DAO::DAOExcel::Event_data->getByid(party->Id_event);
    constexpr int firstConcert = 11, lastConcert = 13;
    return kind && kind->Type >= firstConcert && kind->Type <= lastConcert ? party : nullptr;
}

bool IsPostingUnlocked() {
    using enum TechnologyDAO::EMobiles;
    return TechnologyDAO::IsMobileOwned(Blackberry) || TechnologyDAO::IsMobileOwned(Iphone) ||
           TechnologyDAO::IsMobileOwned(Samsung);
}

}  // namespace

// ---- Which parts of the HUD are shown

void UIGame::Init() {
    const Game& game = *Game::instance;
    Style::SetAccent(AccentOf(Engine::GetChannelType()));
    Show(goBoxMissions, true), Show(goBoxVideos, true), Show(goBoxActions, true);
    Show(uiBoxOptions, false), Show(uiControlsInfo, false);
    if (uiBoxMissions) uiBoxMissions->Init(), uiBoxMissions->Show();

    const SceneKind& here = Loader::Here();
    if (!game.place) {
        EnableHUD(true);
    } else if (!here.hud) {
        EnableHUD(false);
    } else if (here.isConcertHall) {
        if (const DAO::Event* const concert = OwnOrVisitedConcert()) {
            if (concert->Is_game)
                EnableHUD(false);
            else
                Show(goBoxVideos, false);
        }
    } else {
        EnableHUD(true);
        if (!here.orders) Show(goBoxActions, false);
        Show(goBoxVideos, false);
    }
    if (uiTopEvents) uiTopEvents->CheckHasToShow();
    if (IntroStartHouseController::IsAnyPlaying())
        HideForArrival(true);
    else
        signs->FadeTo(1, 0);  // the signs are still hidden if the last arrival was interrupted

    UpdateChannelStatus(nullptr);
    if (const auto channel = ChannelDAO::getChannel()) {
        contentslider->Begin(channel->ContentDesire);
        publicationslider->Begin(channel->PublicationDesire);
        eventslider->Begin(channel->ExposureDesire);
        UpdateBuf(EventBufChange(channel->Bufduration, channel->Bufmodificator));
    }
    heard_.clear();
    heard_.push_back(EventMessagingManager::AddListener<EventChangeChannelStatus>(
        [this](const EventChangeChannelStatus& message) { UpdateChannelStatus(&message); }));
    heard_.push_back(EventMessagingManager::AddListener<EventBufChange>(
        [this](const EventBufChange& message) { UpdateBuf(message); }));
    if (UIController::instance) UIController::instance->RemindOfLevel();
    RemindOfCardPresent();
    UpdateBoxOptionsAlerts();
    ShowWhatOpensHere();
}

// Hides the HUD while the game shows a new house to the player, and shows it again afterwards.
void UIGame::HideForArrival(bool hidden) {
    EnableHUD(!hidden);
    signs->FadeTo(hidden ? 0 : 1, hidden ? 0 : Style::screenFades);
}

void UIGame::EnableHUD(bool enable) {
    const auto& screens = UIController::instance;
    if (!screens) return;
    enable ? screens->ShowCanvasHUD() : screens->HideCanvasHUD();
    if (uiBoxMissions) enable ? uiBoxMissions->Show() : uiBoxMissions->Hide();
    ShowNotifications(enable);
}

void UIGame::ShowNotifications(bool show) {
    const auto& screens = UIController::instance;
    if (screens && screens->uiNotificationsManager)
        screens->uiNotificationsManager->GetObject().SetActive(show && Loader::IsInHouse());
}

// ---- The channel's status

void UIGame::UpdateChannelStatus(const EventChangeChannelStatus* message) {
    contentslider->SetUnlocked(ChannelDAO::total_subscribers >= 1);
    publicationslider->SetUnlocked(IsPostingUnlocked());
    eventslider->SetUnlocked(HudRules::CanVisitFairs());
    if (!message) return;

    const auto change = [&](const Ref<ChannelBar>& bar, float total, float delta, FXType type) {
        if (!message->fx || delta == 0 || !bar->IsUnlocked() || !bar->IsActive()) return bar->SetValue(total);
        bar->WaitForParticle();
        const Ref<SceneObject> place = bar->GetObject();
        const auto arrived = [bar, total, delta, type, place] {
            if (!bar) return;
            bar->ParticleArrived(total, delta);
            UISpawner::TextUpFX({}, type, place, std::int64_t(delta), false);
        };
        UISpawner::StartExpFX(message->object3Position + vec3(0, .6f, 0), arrived, type, place, false, {});
    };
    change(contentslider, message->totalcontent, message->content, FXType::content);
    change(publicationslider, message->totalpublications, message->publications, FXType::publish);
    change(eventslider, message->totalevents, message->events, FXType::exposure);
}

void UIGame::UpdateBuf(const EventBufChange& message) {
    const bool runs = message.duration > 0;
    Show(BonusUp, runs && message.mod > 0);
    Show(BonusDown, runs && message.mod <= 0);
}

// ---- The arrow over something in the house

void UIGame::ShowIconTutorialMobile() {
    const Camera* const camera = Camera::Main();
    if (!iconTutorialMobile || !targetIconTutorialMobile || !camera) return;
    iconTutorialMobile->GetObject().SetActive(true);
    const vec3 seen = camera->WorldToScreen(targetIconTutorialMobile->GetPosition());
    iconTutorialMobile->alpha = seen.z > 0 ? 1 : 0;
    iconTutorialMobile->offset =
        vec2(seen) / Interface::GetScale() - iconTutorialMobile->GetSize() * vec2(.5f, 1);
}

void UIGame::HideIconTutorialMobile() {
    if (!iconTutorialMobile) return;
    iconTutorialMobile->GetObject().SetActive(false);
    targetIconTutorialMobile = nullptr;
}
