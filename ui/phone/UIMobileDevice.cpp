#include "ui/phone/UIMobileDevice.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/states/phone/PlayerMobileState.h"
#include "data/DAOExcel.h"
#include "data/tables/Social_network.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Technology_owned.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/Clock.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/UIGame.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/phone/PhoneApp.h"
#include "ui/phone/PhoneBody.h"
#include "ui/phone/PhoneComposer.h"
#include "ui/phone/PhoneFriends.h"
#include "ui/phone/PhoneHome.h"
#include "ui/phone/PhoneNewPost.h"
#include "ui/phone/PhoneNotifications.h"
#include "ui/phone/PhoneWall.h"
#include "ui/phone/UIMobileAgenda.h"
#include "ui/widgets/AllowUnless.h"
#include "world/objects/HouseRules.h"

using namespace platform;
using Model = TechnologyDAO::EMobiles;

COMPONENT_FROM(UIMobileDevice, UIWindowScreen, frames, apps, glass, textDate, textTime, backButton, home,
               wall, composer, newPost, friends, agenda, notifications)

static constexpr float opens = .1f;  // seconds until another screen may replace the phone

static bool HasHandsFree() {
    const PlayerStateManager* const player = HudRules::Player();
    return player && player->currentAction == EPlayerActions::PA_None;
}

UIMobileDevice& UIMobileDevice::Of(const Component& part) {
    return *part.GetObject().FindComponentAbove<UIMobileDevice>();
}

void UIMobileDevice::Awake() {
    for (int app = 0; app < std::ssize(apps); ++app)
        Listen(apps[std::size_t(app)]->clicked, [this, app] {
            isFromPipper = false;
            ShowMobile(ScreenType(app));
        });
    Listen(backButton->clicked, [this] { HideMobile(); });
    Listen(Engine::eventSocialNetworkPost, [this](std::int64_t id) { OnPost(id); });
}

void UIMobileDevice::In(delegate_InFinished callback) {
    UIController::instance->uiGame->EnableHUD(false);
    UIWindowScreen::In({});
    const auto turnsWall = [this](int by) {
        if (wall->IsActive() && !wall->ShowsHighlights()) wall->StepTab(by);
    };
    ListenToKey(InputEventManager::OnTabLeft, [=] { turnsWall(-1); });
    ListenToKey(InputEventManager::OnTabRight, [=] { turnsWall(1); });
    Tutorial::CompleteObjective(EObjective::AbrirMobil);
    if (callback) callback();
}

void UIMobileDevice::FillData() {
    if (!newPost->HasSelfie()) newPost->resetScreen();  // only a selfie waits until it is posted
    const auto model = std::size_t(TechnologyDAO::GetBestMobile());
    for (std::size_t i = 0; i < frames.size(); ++i) Show(frames[i], i == model);
    frames[model]->Hold(*glass);
    SetAllButtonsActive();
    shownMinute_ = -1;
    UpdateClock();

    if (const auto* post = FindGiven<PreparedPost>()) {
        if (newPost->HasSelfie()) ShowWall(wall->tab);  // so that the player sees what the question is about
        LeavePost([this, post = *post] {
            newPost->PrepareNewMessage(post);
            ShowWall(wall->tab);
        });
    } else if (const auto* person = FindGiven<FriendOnPhone>()) {
        TurnTo(*friends, ScreenType::Friends);
        friends->ShowInfo(*person->vidstar);
        isOpenForPerson_ = true;
    } else {
        isFromPipper = false;
        const ScreenType page = Errands::Get().screenToOpen;
        ShowMobile(page == ScreenType::Main && newPost->HasSelfie() ? ScreenType::Wall : page);
    }
    given.reset();  // don't show the same again when the player comes back from another screen
}

void UIMobileDevice::Out(delegate_OutFinished callback) {
    if (!IsShown()) return UIWindowScreen::Out(std::move(callback));
    CancelCalls();
    UIController::instance->uiGame->EnableHUD(true);
    Tutorial::CompleteObjective(EObjective::CerraraMobil);
    UIWindowScreen::Out(std::move(callback));
}

void UIMobileDevice::OnButtonClose() {
    const auto close = [this] {
        isFromPipper = false;
        if (!UIController::instance->HideAndActiveLastScreen()) Out({});
    };
    isOpenForPerson_ ? close() : LeavePost(close);  // a selfie isn't lost by a look at somebody's page
}

std::string UIMobileDevice::Work() const {
    return newPost->HasSelfie() ? "selfie" : "";
}
void UIMobileDevice::LeavePost(std::function<void()> leave) {
    LeaveWork(
        [this, leave = std::move(leave)] {
            newPost->resetScreen();
            leave();
        },
        "_confirm_drop_selfie");
}

void UIMobileDevice::Update() {
    if (!HudRules::RunningGame()) return;
    UpdateClock();
    SetAllButtonsActive();
    if (PlayerStateManager* player = HudRules::Player()) PlayerMobileState::EnterIfIdle(*player);
}

void UIMobileDevice::UpdateClock() {
    const float now = Engine::Get()->current_day;
    const int minute = Clock::Minutes(now), sinceBeginning = int(now) * 24 * 60 + minute;
    if (std::exchange(shownMinute_, sinceBeginning) == sinceBeginning) return;
    textTime->text = Clock::Text(minute);
    textDate->text = LocaleManager::formatDate(now, "default");
    home->ShowTime(textTime->text);
}

// ---- Pages

// Returns nothing if the player's phone is at least this model. Otherwise says what to buy, unless such a
// phone has been ordered.
static Refusal WhyNotWithout(Model least, std::string_view whatToBuy) {
    if (TechnologyDAO::GetBestMobile() >= least) return {};
    for (const DAO::Technology_owned* ordered : TechnologyDAO::GetAllOwneds()) {
        const auto phone = TechnologyDAO::GetTechById(ordered->Id_technology);
        if (phone && phone->Model == int(TechnologyDAO::PCParts::Mobile) && phone->Model_level >= int(least))
            return HouseRules::WhyNotUnpacked(PuchaseState(ordered->Purchasestate),
                                              TechnologyDAO::GetItemName(*phone));
    }
    return {whatToBuy};
}

void UIMobileDevice::SetAllButtonsActive() {
    AllowUnless(*apps[std::size_t(ScreenType::Wall)], WhyNotWithout(Model::Blackberry, "refused_phone_wall"));
    const Refusal noPhone = Tutorial::IsActiveObjective(EObjective::AbreSelfie)
                                ? Refusal()
                                : WhyNotWithout(Model::Iphone, "refused_phone_selfie");
    AllowUnless(*apps[std::size_t(ScreenType::Selfie)],
                noPhone ? noPhone : RefuseIf(!HasHandsFree(), "refused_selfie_busy"));
}

void UIMobileDevice::TurnTo(const Component& page, ScreenType app) {
    isOpenForPerson_ = false;
    Errands::Get().screenToOpen = app;  // another screen that is opened from here leads back to this page
    const SceneObject* const pages = home->GetObject().GetParent();
    if (page.GetObject().GetParent() != pages)
        LogError(page.Path(), " doesn't stand beside HomePage in UIMobile.xml, and stays hidden");
    const bool wasThere = page.IsActive();
    for (const auto& one : pages->GetChildren()) one->SetActive(one.get() == &page.GetObject());
    if (!wasThere) page.GetObject().NeedComponent<Widget>().Appear();
    for (std::size_t i = 0; i < apps.size(); ++i) apps[i]->isOpen = ScreenType(i) == app;
    Show(textTime, app != ScreenType::Main);
    if (!Focus::Get())
        GamepadGUIController::instance->SetFirstItem(
            apps[std::size_t(app < ScreenType::Main ? app : ScreenType::Agenda)].Get());
}

void UIMobileDevice::ShowMobile(ScreenType where) {
    if (where == ScreenType::Wall && !apps[std::size_t(where)]->interactable) where = ScreenType::Friends;
    switch (where) {
        case ScreenType::Wall:
        case ScreenType::Promote:
            return ShowWall(wall->tab);
        case ScreenType::Friends:
            TurnTo(*friends, where);
            return friends->ShowFriends();
        case ScreenType::Agenda:
            TurnTo(*agenda, where);
            return agenda->Show();
        case ScreenType::Notifications:
            TurnTo(*notifications, where);
            return notifications->LoadNotifications();
        case ScreenType::Selfie:
            CallLater(opens, [this] { LeavePost([this] { ShowSelfie(); }); });
            [[fallthrough]];
        case ScreenType::Main:
            TurnTo(*home, ScreenType::Main);
            return home->Fill();
    }
}

// Shows the wall. If a post waits to be sent, that is shown instead.
void UIMobileDevice::ShowWall(int tab) {
    if (newPost->hasPreparedMessage()) {
        newPost->Fill();
        return TurnTo(*newPost, ScreenType::Wall);
    }
    TurnTo(*wall, ScreenType::Wall);
    wall->loadTab(tab);
    Tutorial::CompleteObjective(EObjective::AbreMuro);
}

void UIMobileDevice::OpenDestacados() {
    TurnTo(*wall, ScreenType::Wall);
    wall->LoadHighlights();
}

void UIMobileDevice::OnClickOpenPostScreen() {
    TurnTo(*composer, ScreenType::Wall);
    composer->Open();
}

void UIMobileDevice::ShowFriend(VidstarController& vidstar) {
    const Engine& engine = *Engine::Get();
    if (&vidstar == engine.vidstar.get() || engine.collaborators->IsCollaborator(vidstar.GetID()))
        return Ui::ShowScreen(ProfileToShow{&vidstar, false});
    TurnTo(*friends, ScreenType::Friends);
    friends->ShowInfo(vidstar);
}

void UIMobileDevice::ShowSelfie() {
    if (!HasHandsFree() || !apps[std::size_t(ScreenType::Selfie)]->interactable) return;
    HudRules::Player()->ChangeState(EPlayerStates::PS_Selfie);
    Tutorial::CompleteObjective(EObjective::AbreSelfie);
}

void UIMobileDevice::OnPost(std::int64_t postId) {
    const DAO::Social_network* post = DAO::DAOExcel::Social_network->getByid(postId);
    if (!post || post->Vidstar_id != Engine::Get()->vidstar->GetID()) return;
    wall->upgradeLikeDislikesAsync = true;
    if (IsShown() && apps[std::size_t(ScreenType::Wall)]->isOpen)  // only if the player is still on the wall
        ShowWall(PhoneWall::ownPosts);
    else
        wall->tab = PhoneWall::ownPosts;
}

void UIMobileDevice::HideMobile() {
    const bool toWall = std::exchange(isFromPipper, false);
    if (home->IsActive() || isOpenForPerson_) return OnButtonClose();
    if (agenda->IsActive() && agenda->Back()) return;
    if (friends->ShowsInfo()) return toWall ? ShowWall(wall->tab) : friends->ShowFriends();
    if (newPost->IsActive()) return newPost->ButtonCancelMessageWall();
    if (composer->IsActive() || (wall->IsActive() && !wall->ShowsHighlights())) return OpenDestacados();
    ShowMobile(ScreenType::Main);
}
