// The HUD over the real house: what it shows is true, and every click gets an answer.
#include <doctest/doctest.h>

#include <set>

#include "characters/camera/CameraMove.h"
#include "characters/camera/MousePick.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/guests/HouseParty.h"
#include "characters/people/visitors/AI_Mom.h"
#include "data/DAOExcel.h"
#include "data/WhenAnotherGameBegins.h"
#include "data/tables/Channel.h"
#include "data/tables/Collaborator_contract.h"
#include "data/tables/Company_data.h"
#include "data/tables/Event.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Jobs_data.h"
#include "data/tables/Mission.h"
#include "data/tables/Mission_data.h"
#include "data/tables/Mission_life_data.h"
#include "data/tables/Notificaciones.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "platform/input/Input.h"
#include "platform/input/Pointer.h"
#include "platform/scene/World.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Focus.h"
#include "platform/ui/draw/TextBlock.h"
#include "platform/ui/widgets/Alert.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/Follower.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "platform/ui/widgets/Notification.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/Portrait.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/interface/Bubble.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/engine/WeeklyExpenses.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/market/Courses.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/people/FriendData.h"
#include "simulation/people/Visits.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/stories/EStoryType.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/LifeObjectivesDAO.h"
#include "simulation/stories/MissionDAO.h"
#include "simulation/stories/Missions.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/cards/CardsDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "tests/characters/Company.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/simulation/video/Videos.h"
#include "tests/ui/HudShare.h"
#include "tests/world/GoingOut.h"
#include "ui/channel/UIChannelSectionCompanies.h"
#include "ui/framework/CardNews.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIGenericScreen.h"
#include "ui/framework/UIWindowScreen.h"
#include "ui/hud/HoverFold.h"
#include "ui/hud/UIGame.h"
#include "ui/hud/UIGameCollaboratorButton.h"
#include "ui/hud/UIRec.h"
#include "ui/hud/UIUserInfo.h"
#include "ui/hud/actions/UIGameBoxAction.h"
#include "ui/hud/effects/MissionBanner.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/hud/people/StandsFor.h"
#include "ui/hud/videos/UIGameBoxVideo.h"
#include "ui/hud/videos/UIGameBoxVideosControl.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/missions/BoxMissionData.h"
#include "ui/missions/UIAssignEncargo.h"
#include "ui/missions/UIAssignEncargoCollaboratorButton.h"
#include "ui/missions/UIHUDMissions.h"
#include "ui/missions/UIHUDMissionsBox.h"
#include "ui/missions/UIHUDMissionsBoxRewards.h"
#include "ui/missions/UIMissionDetails.h"
#include "ui/missions/UIMissionHover.h"
#include "ui/missions/UIMissions.h"
#include "ui/notifications/UINotificationBox.h"
#include "ui/notifications/UINotificationsManager.h"
#include "ui/phone/ByPhone.h"
#include "ui/phone/PhoneApp.h"
#include "ui/phone/PhoneComposer.h"
#include "ui/phone/PhoneNewPost.h"
#include "ui/phone/PhoneNotifications.h"
#include "ui/phone/PhoneWall.h"
#include "ui/phone/UIMobileAgenda.h"
#include "ui/phone/UIMobileDevice.h"
#include "ui/phone/UIMobileNotificationBox.h"
#include "ui/phone/UIMobileWallBox.h"
#include "ui/popups/UIGenericPopupLevelup.h"
#include "ui/popups/UIMenuConfirmation.h"
#include "ui/video/VideoScreens.h"
#include "ui/video/cards/UICardBox.h"
#include "ui/video/cards/UINewCard.h"
#include "ui/video/comments/UIBoxCommentsHintsLearned.h"
#include "world/objects/FindThing.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/people/TPlayer.h"
#include "world/objects/ways/TDoor.h"

using namespace platform;

namespace {

// News that wait for others to be read are folded.
bool IsShown(UINotification::EType news) {
    const auto& boxes = UIController::instance->uiNotificationsManager->notification->ActiveNotifications;
    return std::ranges::any_of(
        boxes, [news](const auto& box) { return box->data.type == news && !box->IsFolded(); });
}

bool IsTold(UINotification::EType news) {
    return UIController::instance->uiNotificationsManager->notification->IsNotificationActive(news);
}

UIGame& TheHud() {
    return *UIController::instance->uiGame;
}
template <class Kind>
Kind& Part(std::string_view name) {
    return TheHud().GetObject().Need(name).NeedComponent<Kind>();
}

// Checks the HUD after its numbers have stopped counting.
void CheckIsTrue(LivingHouse& house, float seconds = 3) {
    house.LiveSeconds(seconds);
    const Engine& engine = house.engine();
    const VidstarController& player = *engine.vidstar;
    CHECK(Part<Label>("Money").text.Get() == LocaleManager::formatMoney(engine.Money(), 0));
    CHECK(Part<Alert>("Level").count.Get() == player.mainLevel);
    const std::vector<ProgressBar*> needs = TheHud().GetObject().Need("Needs").FindComponents<ProgressBar>();
    REQUIRE(needs.size() >= 2);
    CHECK(std::abs(needs[0]->value * 100 - player.energy()) < 1);
    CHECK(std::abs(needs[1]->value * 100 - player.hunger()) < 1);
    CHECK(Part<Counter>("Subscribers").text.Get() == Join(ChannelDAO::total_subscribers));
    CHECK(
        Part<Label>("Date").text->ends_with(LocaleManager::formatDate(engine.current_day, "default", true)));
    const int hour = int(std::fmod(engine.current_day, 1.f) * 24);
    CHECK(Part<Label>("Hour").text->starts_with(engine.game_paused ? "Paused" : Join(hour, ":")));
    const float speed = engine.game_paused ? 0 : engine.SpeedFactor();
    for (const auto& [mark, factor] : {std::pair("StopMark", 0.f), {"PlayMark", 1.f}, {"FastMark", 3.f}})
        CHECK((Part<Widget>(mark).alpha == 1) == (speed == factor));
}

template <class Box>
std::ptrdiff_t SeenOf() {
    return std::ranges::count_if(World::Get().FindComponents<Box>(), [](const Box* box) {
        return box->GetObject().template NeedComponent<Widget>().IsVisible();
    });
}

static std::ptrdiff_t WholeVideos() {
    return std::ranges::count_if(World::Get().FindComponents<UIGameBoxVideo>(),
                                 [](const UIGameBoxVideo* box) { return !box->brief->IsActive(); });
}

// A video that goes through its steps without views or rewards.
struct PlainVideo : VideoMaker {
    explicit PlainVideo(bool isAutomatic = false)
        : VideoMaker(VideoType::Gameplay, ChannelDAO::getChannel()->Id, Engine::Get()->vidstar->GetID()) {
        data->Automatic = isAutomatic;
        data->Save();
        status = EState::Pending;
    }
    void finishPublish(float) override { status = EState::Rendering; }
};

}  // namespace

TEST_SUITE_BEGIN("hud");

TEST_CASE("the options menu comes back after what was opened from it, and after nothing else") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14", "team=1", "quiet=1"});
    UIGame& hud = TheHud();
    const auto openAndClose = [&](auto open, EPopup screen = EPopup::Stats) {
        open();
        REQUIRE(house.LiveUntil([&] { return Ui::IsScreenActive(screen); }, 10));
        house.LiveSeconds(.5f);
        InputEventManager::OnCancel.Raise();
        house.LiveSeconds(.5f);
        return hud.IsBoxOptionsOpen();
    };
    hud.ShowBoxOptions();
    CHECK(openAndClose([&] { hud.buttonBoxOptions.front()->Click(); }));
    hud.OnCancelHUD();
    CHECK_FALSE(
        openAndClose([&] { Ui::ShowProfile(house.engine().collaborators->collaborators.at(0).Get()); }));

    // The phone doesn't lead back to the menu. What is opened afterwards doesn't either.
    const auto openChannel = [] { Ui::ShowScreen(ChannelPage{}); };
    hud.ShowBoxOptions();
    CHECK_FALSE(openAndClose([&] { hud.buttonBoxOptions[phoneEntry]->Click(); }, EPopup::Mobile));
    CHECK_FALSE(openAndClose(openChannel, EPopup::Channel));

    // Nor does what is opened after the player has left a screen for something else, such as a chat.
    hud.ShowBoxOptions();
    hud.buttonBoxOptions.front()->Click();
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::Stats); }, 10));
    Ui::HideAllScreens();
    CHECK_FALSE(openAndClose(openChannel, EPopup::Channel));
}

TEST_CASE("a kind of screen that has no template stops nothing") {
    LivingHouse house(ChannelType::Gaming);
    UIController::instance->ShowScreen(EPopup::ProductionPhase);
    house.LiveSeconds(1);
    CHECK_FALSE(house.engine().game_paused);
    CHECK_FALSE(UIController::instance->IsThereSomePopupOrScreenVisible());
}

TEST_CASE("after a pause, the camera still stands still for an arcade game, and moves in the house") {
    LivingHouse house(ChannelType::Gaming);
    for (const bool mayMove : {false, true}) {
        CameraMove::instance->CanMoveCamera(mayMove);
        UIController::instance->ShowPause();
        CHECK_FALSE(CameraMove::instance->canMoveCamera);
        UIController::instance->HidePause();
        CHECK(CameraMove::instance->canMoveCamera == mayMove);
    }
}

TEST_CASE("money, needs, level and date are true, whatever happens") {
    LivingHouse house(ChannelType::Gaming);
    Engine& engine = house.engine();
    CheckIsTrue(house);

    SUBCASE("paying and earning, in one frame and while the clock stands still") {
        engine.SpendMoney(30), engine.AddMoney(7), engine.SpendMoney(1000);
        CheckIsTrue(house);
        CHECK(Part<Label>("Money").tone.Get() == Style::good);
        UIController::instance->ShowPause();
        engine.SpendWithoutCheck(200);
        CheckIsTrue(house);
        CHECK(Part<Label>("Money").tone.Get() == Style::bad);
        UIController::instance->HidePause();
        CheckIsTrue(house);
    }
    SUBCASE("at every speed, over midnight, and with the menu open") {
        for (const std::string_view speed : {"Fast", "Stop", "Play", "Fast"}) {
            CAPTURE(speed);
            Part<Button>(speed).Click();
            CheckIsTrue(house, 11);
            TheHud().ShowBoxOptions();
            CheckIsTrue(house, .2f);
            CHECK(engine.game_paused);
            TheHud().HideBoxOptions(0);
            CheckIsTrue(house, .2f);
        }
        CHECK(engine.current_day > 1);
    }
    SUBCASE("five levels at once, then the last one of this house") {
        engine.vidstar->AddMainExp(float(VidstarController::getExperienciePerLevel(6) + 10));
        REQUIRE(engine.vidstar->mainLevel == 6);
        CheckIsTrue(house);
        CHECK(Part<ProgressBar>("Experience").value < .1f);
        engine.vidstar->AddMainExp(float(VidstarController::getExperienciePerLevel(7)));
        CheckIsTrue(house, 5);
        CHECK(Part<ProgressBar>("Experience").value == 1);
    }
    SUBCASE("after loading") {
        engine.AddMoney(1234);
        engine.vidstar->SetHunger(40);
        engine.vidstar->AddMainExp(float(VidstarController::getExperienciePerLevel(4)));
        ChannelDAO::IncreaseChannelSubscribers(*ChannelDAO::getChannel(), 77);
        house.GoOnFrom(house.Save());
        CheckIsTrue(house, 1);
        CHECK(Part<Label>("Money").text.Get() == "$1,334");
    }
}

TEST_CASE("while the clock stands, the play button pulses as soon as an order waits for it") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    const auto strongest = [&] {
        float most = 0;
        for (int frame = 0; frame < 60; ++frame) {
            house.Frame();
            most = std::max(most, Part<Widget>("PlayMark").alpha.Get());
        }
        return most;
    };
    Part<Button>("Stop").Click();
    CHECK(strongest() == 0);
    house.Order(EOrderActions::OA_Rest, FindThing<TBed>());
    CHECK(strongest() > .3f);
    Part<Button>("Play").Click();
    CHECK(strongest() == 1);
    CHECK(house.LiveUntil([&] { return house.player().actionQueue.empty(); }, 60));
}

TEST_CASE("the face of the fans shows their mood, once there are some") {
    LivingHouse house(ChannelType::Gaming);
    CHECK(Part<Icon>("Mood").alpha == 0);
    TheHud().uiRec->SetPauseSpeed();
    ChannelDAO::IncreaseChannelSubscribers(*ChannelDAO::getChannel(), 10);
    for (const auto& [status, face] : {std::pair(0, "angry"), {50, "calm"}, {100, "love"}}) {
        ChannelDAO::average_status = status;
        house.LiveSeconds(1.1f);
        CHECK(Part<Icon>("Mood").alpha == 1);
        CHECK(Part<Icon>("Mood").icon.Get() == face);
    }
}

TEST_CASE("news tells of a low need until something is done about it, and a click on it is the order") {
    const struct {
        void (VidstarController::*set)(float);
        EOrderActions order;
    } needs[] = {{&VidstarController::SetHunger, EOrderActions::OA_Eat},
                 {&VidstarController::SetEnergy, EOrderActions::OA_Rest}};
    for (const auto& need : needs) {
        CAPTURE(need.order);
        LivingHouse house(ChannelType::Gaming);
        (house.engine().vidstar.get()->*need.set)(15);
        house.LiveSeconds(.5f);
        const auto& panel = *UIController::instance->uiNotificationsManager->notification;
        REQUIRE(panel.IsNotificationActive(UINotification::EType::LOW_NEEDS));
        UINotificationBox& box = *panel.ActiveNotifications.front();
        CHECK(box.badge->GetObject().IsActive());  // a pin: it stays on top
        box.OnButtonClick();
        house.LiveSeconds(.5f);
        CHECK(house.player().IsOrderEnqueued(need.order));
        CHECK_FALSE(IsTold(UINotification::EType::LOW_NEEDS));
    }
}

TEST_CASE("a tired host is offered the bed only once the guests have left") {
    LivingHouse house(ChannelType::Gaming);
    VidstarController& star = *house.engine().vidstar;
    BeginParty(house.engine(), 3);
    star.SetEnergy(22);
    house.LiveSeconds(.5f);
    CHECK_FALSE(IsTold(UINotification::EType::LOW_NEEDS));
    star.partyRemainingTime = 0;
    CHECK(house.LiveUntil([] { return IsTold(UINotification::EType::LOW_NEEDS); }, 5));
}

TEST_CASE("cards, contracts and consoles make news, whatever else is told") {
    using enum UINotification::EType;
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=8", "team=1"});
    const float today = house.engine().current_day;
    const UINotification& panel = *UIController::instance->uiNotificationsManager->notification;
    const auto isTold = [&](UINotification::EType news) {
        house.LiveSeconds(.5f);
        return IsTold(news);
    };

    Ui::ShowLevelNotification();
    CHECK(isTold(NEW_CARDS));
    Ui::Withdraw(NEW_CARDS);
    CHECK_FALSE(isTold(NEW_CARDS));
    CHECK(IsTold(LEVEL_UP));
    Ui::ShowLevelNotification();  // another level, before the player has looked at the first
    CHECK(isTold(NEW_CARDS));

    Collaborators& team = *house.engine().collaborators;
    team.GetContract(team.collaborators.at(1)->GetID())->End_date = today + 10;
    Game::instance->StartRoutine(team.InitCollaboratorsAsync());  // as each scene does
    CHECK(isTold(END_CONTRACT));

    constexpr int lastCall = 280;  // the day of the news that the first consoles go off sale
    GamingGameLibraryDAO::UpdateConsoles(lastCall, lastCall, Engine::savegame);
    REQUIRE(isTold(NEWS));
    const auto& box =
        std::ranges::find(panel.ActiveNotifications, NEWS, [](const auto& one) { return one->data.type; });
    CHECK((*box)->subjectDescription->text->ends_with("goes off sale on " +
                                                      LocaleManager::formatDate(lastCall + 20)));
}

TEST_CASE("seven pieces of news that were read make room for the next one") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    const auto tell = [](std::string_view title) {
        News news(News::EType::NEWS);
        news.title = title;
        news.waitTime = 0;  // stays until it is closed
        Ui::Tell(std::move(news));
    };
    for (const char* title : {"1", "2", "3", "4", "5", "6", "7"}) tell(title);
    house.LiveSeconds(70);
    const UINotification& panel = *UIController::instance->uiNotificationsManager->notification;
    const auto titlesAt = [&](vec2 pointer) {
        Input::FeedPointer(pointer);
        Input::BeginFrame();
        Pointer::Update();
        house.LiveSeconds(2);
        std::string titles;
        for (const auto& box : panel.ActiveNotifications) titles += box->data.title;
        return titles;
    };
    titlesAt(panel.bell->GetScreenRect().Centre());
    REQUIRE(panel.fold->IsOpen());
    tell("8");
    CHECK(titlesAt(panel.bell->GetScreenRect().Centre()) == "1234567");  // the player reads them again
    CHECK(titlesAt({1, 1}) == "2345678");
    Pointer::Reset();
}

TEST_CASE("news that were read in the list under the bell don't come up again") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    for (int i = 0; i < 3; ++i) {
        News news(News::EType::NEWS);
        news.title = Join(i);
        Ui::Tell(std::move(news));
    }
    house.LiveSeconds(1);
    const UINotification& panel = *UIController::instance->uiNotificationsManager->notification;
    const auto point = [&](vec2 place, float seconds) {
        Input::FeedPointer(place);
        Input::BeginFrame();
        Pointer::Update();
        house.LiveSeconds(seconds);
    };
    point(panel.bell->GetScreenRect().Centre(), 10);
    REQUIRE(panel.fold->IsOpen());
    CHECK(panel.ActiveNotifications.size() == 3);  // nothing vanishes under the reader's eyes
    point({1, 1}, 2);
    CHECK(panel.ActiveNotifications.empty());
    Pointer::Reset();
}

TEST_CASE("a level reached at a fair is still news at home, but not in another game") {
    LivingHouse house(ChannelType::Gaming, 5, {"level=8"});
    Ui::ShowLevelNotification();
    UIController::instance->Reset();  // as the next scene does
    Ui::BeginGame();
    Ui::InitHud();
    house.LiveSeconds(.5f);
    CHECK(IsTold(UINotification::EType::LEVEL_UP));
    DAO::WhenAnotherGameBegins::Now();
    CHECK_FALSE(UIController::instance->hasleveledup);
}

TEST_CASE("who looks for the new level during a lesson reads afterwards what it brings") {
    LivingHouse house(ChannelType::Gaming, 5, {"level=8", "untaught=Trabajar"});
    Ui::ShowLevelNotification();
    house.LiveSeconds(1);
    REQUIRE(Tutorial::StartPostTutorial(PostTutorial::Trabajar));
    house.LiveSeconds(1);
    const auto look = [&] {
        Part<Control>("NewLevel").Click();
        house.LiveSeconds(.5f);
        return UIController::instance->popLevelup->isVisible;
    };
    CHECK_FALSE(look());
    Tutorial::SkipTutorial();
    house.LiveSeconds(1);
    CHECK(look());
    CHECK_FALSE(UIController::instance->hasleveledup);
}

TEST_CASE("what a new level brings comes again if the view was flying to a page") {
    LivingHouse house(ChannelType::Gaming, 5, {"level=8", "quiet=1"});
    const auto isRead = [] { return UIController::instance->popLevelup->isVisible; };
    Ui::ShowLevelNotification();
    house.LiveSeconds(1);
    const auto video = Videos::OfNewestGame(VideoType::Gameplay);
    video->status = VideoMaker::EState::Thinking;
    house.engine().videoMaker.push_back(video);
    house.engine().vidstar->nextAction = VidstarAction::Thinking;
    house.engine().vidstar->JumpState(VidstarAction::Thinking);
    house.LiveSeconds(.5f);
    REQUIRE_FALSE(Ui::IsThereScreenVisible());  // the camera is on its way
    Part<Control>("NewLevel").Click();
    CHECK(isRead());
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::Creativity); }, 5));
    house.LiveSeconds(1);
    CHECK_FALSE(isRead());
    Ui::HideAllScreens();
    CHECK(house.LiveUntil(isRead, 10));
}

TEST_CASE("the phone remembers the last twenty news, read or not") {
    const LivingHouse house(ChannelType::Gaming);
    constexpr int told = 25;
    for (int i = 1; i <= told; ++i) {
        News news(News::EType::NEWS);
        news.title = std::to_string(i);
        Ui::Tell(std::move(news));
    }
    std::set<int> kept;
    for (const DAO::Notificaciones* row : DAO::DAOExcel::Notificaciones->fill())
        kept.insert(std::stoi(row->Title));
    CHECK(kept.size() == 20);
    CHECK(*kept.begin() == 6);
    CHECK(*kept.rbegin() == told);
}

TEST_CASE("the phone's line about a present unwraps it as its note does, and then says so") {
    LivingHouse house(ChannelType::Gaming, 5, {"level=2", "quiet=1"});
    UIController& screens = *UIController::instance;
    const auto line = [&]() -> UIMobileNotificationBox& {
        Ui::ShowScreen(EPopup::Mobile);
        REQUIRE(house.LiveUntil([&] { return screens.IsScreenActive(EPopup::Mobile); }, 5));
        auto& phone = dynamic_cast<UIMobileDevice&>(*screens.GetScreen(EPopup::Mobile));
        phone.ShowMobile(UIMobileDevice::ScreenType::Notifications);
        house.Frame();
        return *phone.GetObject().FindComponent<UIMobileNotificationBox>();
    };
    const auto click = [](const UIMobileNotificationBox& row) {
        row.GetObject().NeedComponent<ListRow>().Click();
    };
    TellOfCardPresent();
    house.LiveSeconds(.5f);
    const std::string asks = line().descripcion->text;
    click(line());
    REQUIRE(house.LiveUntil([&] { return screens.IsScreenActive(EPopup::NewCard); }, 5));
    CHECK_FALSE(IsTold(UINotification::EType::NEW_PRODUCT));

    for (const DAO::Action_card* card : CardPresent()) CardsDAO::BuyCard(*card);
    Ui::HideScreen(EPopup::NewCard);
    CHECK(line().descripcion->text.Get() != asks);
    click(line());
    house.LiveSeconds(1);
    CHECK(screens.IsScreenActive(EPopup::Mobile));
}

TEST_CASE(
    "who goes home unheard stands in the news once, at the side and on the phone, until they are back") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1", "hour=10"});
    DAO::Vidstar* const visitor = VidstarDAO::GetOtherVidstars()[0];
    for (int evening = 0; evening < 3; ++evening) {
        Visits::TellGone(*VidstarDAO::GetVidstarController(visitor->Id), "visitor_tomorrow");
        house.LiveSeconds(evening);
    }
    const auto& shown = UIController::instance->uiNotificationsManager->notification->ActiveNotifications;
    CHECK(shown.size() == 1);
    CHECK(DAO::DAOExcel::Notificaciones->fill().size() == 1);

    Game::instance->StartRoutine(Game::instance->SpawnPlayer(visitor, "AI_Talk", -1, -1, {}));
    house.LiveSeconds(1);
    CHECK(shown.empty());
    CHECK(DAO::DAOExcel::Notificaciones->fill().empty());
}

TEST_CASE("news that nobody has read are at the side again after coming back") {
    using enum News::EType;
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    const auto tell = [](News::EType type) {
        News news(type);
        news.title = NameOf(type);
        if (type == COMPANY) news.icon = "door";
        Ui::Tell(std::move(news));
    };
    tell(COMPANY), tell(MONEY), tell(TALENT_POINT);
    News state(NEWS);
    state.UpdateCallback = [](ShownNews&) {};  // would close the news once they are untrue
    Ui::Tell(std::move(state));
    house.LiveSeconds(.5f);
    Ui::Withdraw(MONEY);
    const auto rows = DAO::DAOExcel::Notificaciones->fill().size();
    for (int times = 0; times < 2; ++times) {
        house.GoOnFrom(house.Save());
        house.LiveSeconds(.5f);
        CHECK(IsTold(COMPANY));
        CHECK(IsTold(TALENT_POINT));
        CHECK_FALSE(IsTold(MONEY));
        CHECK_FALSE(IsTold(NEWS));
        const auto& shown = UIController::instance->uiNotificationsManager->notification->ActiveNotifications;
        CHECK(std::ranges::any_of(
            shown, [](const auto& box) { return box->subjectDescription->icon.Get() == "door"; }));
        // The phone has each piece of news only once.
        CHECK(DAO::DAOExcel::Notificaciones->fill().size() == rows);
    }
    house.LiveSeconds(4);
    house.GoOnFrom(house.Save());
    house.LiveSeconds(.5f);
    CHECK_FALSE(IsTold(TALENT_POINT));  // the player has seen this news
    CHECK(IsTold(COMPANY));             // this news still waited for its turn
    house.LiveSeconds(60);
    CHECK_FALSE(IsTold(COMPANY));
}

TEST_CASE(
    "a bill is news for a day, or until the player looks at the expenses; then only the phone lists it") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "money=9000", "quiet=1", "hour=10"});
    Engine& engine = house.engine();
    const auto isBillShown = [] { return IsShown(News::EType::MONEY); };
    engine.weeklyexpenses->UpdateMonth(2);
    house.LiveSeconds(1);
    CHECK(isBillShown());
    SUBCASE("other news come before it") {
        engine.SetSpeedFactor(3);
        const float tomorrow = engine.current_day + 1;
        while (engine.current_day < tomorrow) {
            Ui::Tell(News(News::EType::NEWS));
            house.LiveSeconds(3);
        }
        CHECK_FALSE(house.LiveUntil(isBillShown, 60));
    }
    SUBCASE("the player looks at the expenses") {
        Ui::ShowScreen(EPopup::WeeklyExpenses);
        house.LiveSeconds(1);
        CHECK_FALSE(IsTold(News::EType::MONEY));
    }
    CHECK(DAO::DAOExcel::Notificaciones->fillByType(int(News::EType::MONEY)).size() == 1);
}

TEST_CASE("that a party is over is told in the same night, or not at all") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "quiet=1", "hour=22"});
    for (const int newsBefore : {4, 0}) {
        CAPTURE(newsBefore);
        News pinned(News::EType::NEWS);
        pinned.on_top = true;
        for (int i = 0; i < newsBefore; ++i) Ui::Tell(pinned);
        HouseParty::TellItIsOver();
        CHECK(house.LiveUntil([] { return IsShown(News::EType::AGENDA); }, 60) == (newsBefore == 0));
    }
}

TEST_CASE("news of a last day leave the side when it is over, also after coming back") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1", "hour=10"});
    News news(News::EType::NEWS);
    news.waitTime = 0;  // stays until it is closed
    news.until = house.engine().current_day + .3f;
    Ui::Tell(std::move(news));
    house.GoOnFrom(house.Save());
    house.Live(.2f);
    CHECK(IsTold(News::EType::NEWS));
    house.Live(.2f);
    CHECK_FALSE(IsTold(News::EType::NEWS));
}

TEST_CASE("after an evening out, unread news are at the side again, and in town there are none") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1", "invited=10"});
    News news(News::EType::NEWS);
    news.waitTime = 0;  // stays until it is closed
    Ui::Tell(std::move(news));
    house.LiveSeconds(.5f);
    const UINotification& panel = *UIController::instance->uiNotificationsManager->notification;
    REQUIRE(panel.GetObject().IsActive());
    const auto goTo = [&](std::string_view scene) {
        Game::currentEngine = Game::instance->engine;
        Game::instance = nullptr;
        Loader::LoadScene(scene);
        REQUIRE(house.LiveUntil([] { return Game::instance && Game::instance->loaded; }, 60));
        house.LiveSeconds(1);
    };
    const std::string home = World::Get().GetSceneName();
    EventController& evening = *house.engine().eventController;
    evening.SetEvent(*EventDAO::GetNoAssistedIncomingEvents().front(), *house.engine().vidstar->data);
    goTo("barco");
    CHECK_FALSE(panel.GetObject().IsActive());
    goTo(home);
    CHECK(panel.GetObject().IsActive());
    CHECK(IsTold(News::EType::NEWS));
}

TEST_CASE("of one friend only the latest step is told at the side") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    const auto tell = [](std::int64_t vidstar, std::string step) {
        News news(News::EType::RELATION_CHANGE);
        news.vidstar = vidstar;
        news.des = std::move(step);
        Ui::Tell(std::move(news));
    };
    tell(2, "Now: Familiar face"), tell(3, "Now: Familiar face"), tell(2, "Now: Friend");
    house.GoOnFrom(house.Save());
    house.LiveSeconds(.5f);
    const UINotification& panel = *UIController::instance->uiNotificationsManager->notification;
    std::vector<std::string> told;
    for (const auto& box : panel.ActiveNotifications)
        if (box->data.vidstar == 2) told.push_back(box->data.des);
    CHECK(told == std::vector<std::string>{"Now: Friend"});
    CHECK(panel.IsNotificationActive(News::EType::RELATION_CHANGE, 3));
}

TEST_CASE("news about a company lead to its page, also from the phone") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1", "sponsors=3"});
    const auto known = std::ranges::find_if(CompanyDAO::Companies(), [](const DAO::Company_data* company) {
        return bool(CompanyDAO::getUnlockedCompanyById(company->Id));
    });
    REQUIRE(known != CompanyDAO::Companies().end());
    const DAO::Company_data* const liked = *known;
    for (int i = 0; i < 50 && DAO::DAOExcel::Notificaciones->fill().empty(); ++i)
        CompanyDAO::SetCompanyAction(CompanyDAO::CompanyAction::AcceptOrder, liked->Id);
    house.GoOnFrom(house.Save());  // the news must lead on after loading, too
    // There may also be news about the company's rival.
    const auto rows = DAO::DAOExcel::Notificaciones->fill();
    const auto news = std::ranges::find(rows, liked->Id, &DAO::Notificaciones::About);
    REQUIRE(news != rows.end());
    REQUIRE(UINotificationsManager::LeadsOn(**news));
    REQUIRE(
        LiveUndisturbedUntil(house, [] { return UIController::instance->uiGame->canShowHudOptions(); }, 20));
    UIController::instance->uiNotificationsManager->Follow((*news)->Id);
    house.LiveSeconds(1);
    REQUIRE(Ui::IsScreenActive(EPopup::Networks));
    const auto* const page = UIController::instance->GetScreen(EPopup::Networks)
                                 ->GetObject()
                                 .FindComponent<UIChannelSectionCompanies>();
    CHECK(page->companyName->text.Get() == CompanyDAO::GetCompanyName(liked));
}

TEST_CASE("news that fans miss videos lead to the computer, also if it stands on another floor") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "subs=90000", "quiet=1"});
    Game::instance->SetCurrentFloor(1);
    DAO::Channel& channel = *ChannelDAO::getChannel();
    channel.ContentDesire = 5;
    ChannelDAO::UpdateMoral(channel, 0, 0, 0, 0);
    house.LiveSeconds(1);
    const auto& boxes = UIController::instance->uiNotificationsManager->notification->ActiveNotifications;
    const auto box = std::ranges::find_if(
        boxes, [](const auto& one) { return one->data.type == News::EType::LOW_MORALE_CONTENT; });
    REQUIRE(box != boxes.end());
    (*box)->OnButtonClick();
    CHECK(Game::instance->currentActiveFloor == 0);
}

TEST_CASE("whose hands are busy shows it when the player clicks news or the portrait") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    News news(News::EType::MONEY);
    news.title = "The bill";
    Ui::Tell(std::move(news));
    house.LiveSeconds(1);
    house.player().currentStateEnum = EPlayerStates::PS_ConsoleUse;
    const UIController& screens = *UIController::instance;
    SUBCASE("news") {
        screens.uiNotificationsManager->notification->ActiveNotifications.front()->OnButtonClick();
    }
    SUBCASE("the portrait") {
        screens.uiGame->userInfo->buttonAvatar->Click();
    }
    CHECK(house.player().uiBubble->IsVisible(Bubble::SPRITE_VIDEO_WORKING));
    CHECK_FALSE(screens.IsSomeScreenOpen());
}

TEST_CASE("a new radio station is told on its first day, and not again when the game is continued") {
    LivingHouse house(ChannelType::Music, 5, {"day=29.95", "quiet=1"});
    const auto newsAt = [&](float day) {
        CHECK(LiveUndisturbedUntil(house, [&] { return house.engine().current_day > day; }, 60));
        const std::string title = LocaleManager::getLiteral("_notification_radio_new_title");
        return DAO::DAOExcel::Notificaciones->fillByTitle(title).size();
    };
    CHECK(newsAt(29.96f) == 0);
    CHECK(newsAt(30.05f) == 1);
    house.GoOnFrom(house.Save());
    CHECK(newsAt(30.1f) == 1);
}

TEST_CASE("the little phone over its button is the new one, with the Wall, as soon as that is unpacked") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    const auto hasWall = [&] {
        house.LiveSeconds(1);
        return Part<Control>("PhoneWall").interactable.Get();
    };
    const Panel& phone = Part<Panel>("PhoneBox");
    CHECK_FALSE(hasWall());
    const Tone before = phone.edge;
    TechnologyDAO::AddPurchaseTech(*TechnologyDAO::GetMobile(TechnologyDAO::EMobiles::Blackberry), 0, true);
    CHECK(hasWall());
    CHECK_FALSE(phone.edge.Get() == before);
}

TEST_CASE("an app for a better phone says where that phone is, once it is bought") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    Ui::ShowScreen(EPopup::Mobile);
    const auto whyNoSelfie = [&] {
        house.LiveSeconds(.5f);
        using enum UIMobileDevice::ScreenType;
        return World::Get().FindComponent<UIMobileDevice>()->apps[std::size_t(Selfie)]->tooltip.Get();
    };
    CHECK(whyNoSelfie() == LocaleManager::getLiteral("refused_phone_selfie_title"));
    const DAO::Technology_item& phone = *TechnologyDAO::GetMobile(TechnologyDAO::EMobiles::Iphone);
    TechnologyDAO::AddPurchaseTech(phone, 0, false);
    CHECK(whyNoSelfie() == "On its way to you");
    TechnologyDAO::SetTechOwnedState(phone.Id, PuchaseState::Delivered, 0);
    CHECK(whyNoSelfie() == "Open the parcel: " + TechnologyDAO::GetItemName(phone));
}

TEST_CASE("the phone opens on the Wall again after a look at who wrote there, but only on the way back") {
    LivingHouse house(ChannelType::Gaming, 5, {"phone=1", "quiet=1"});
    const auto opens = [&](EPopup screen) {
        return house.LiveUntil([&] { return UIController::instance->IsScreenActive(screen); }, 5);
    };
    house.engine().socialNetworkDAO->CreateNewRow(house.engine().vidstar->GetID(), "Hello!", {}, 0,
                                                  Socialmedia_Type::own);
    Ui::OpenPhone(PhonePage::Wall);
    REQUIRE(opens(EPopup::Mobile));
    auto& phone = dynamic_cast<UIMobileDevice&>(*UIController::instance->GetScreen(EPopup::Mobile));
    const auto lookAtAuthor = [&] {
        phone.ShowWall(PhoneWall::ownPosts);
        house.LiveSeconds(.5f);
        phone.wall->GetObject().FindComponent<UIMobileWallBox>()->ButtonOpenProfile();
        REQUIRE(opens(EPopup::Stats));
    };
    lookAtAuthor();
    InputEventManager::OnCancel.Raise();
    REQUIRE(opens(EPopup::Mobile));
    CHECK(phone.wall->IsActive());

    // From then on, back leads to the page that the player left.
    phone.ShowMobile(PhonePage::Notifications);
    Ui::ShowScreen(ChannelPage{});
    REQUIRE(opens(EPopup::Channel));
    house.LiveSeconds(.5f);
    InputEventManager::OnCancel.Raise();
    REQUIRE(opens(EPopup::Mobile));
    CHECK(phone.notifications->IsActive());

    lookAtAuthor();
    Ui::HideAllScreens();
    house.LiveSeconds(1);
    Ui::OpenPhone(PhonePage::Agenda);
    REQUIRE(opens(EPopup::Mobile));
    CHECK(phone.agenda->IsActive());
}

TEST_CASE("a selfie waits to be posted when another screen takes the phone's place") {
    LivingHouse house(ChannelType::Gaming, 5, {"phone=2", "quiet=1"});
    const auto opens = [&](EPopup screen) {
        return house.LiveUntil([&] { return UIController::instance->IsScreenActive(screen); }, 5);
    };
    Ui::ShowScreen(PreparedPost{"Look at me!", nullptr, true});
    REQUIRE(opens(EPopup::Mobile));
    Ui::ShowScreen(EPopup::Talents);
    REQUIRE(opens(EPopup::Talents));
    auto& phone = dynamic_cast<UIMobileDevice&>(*UIController::instance->GetScreen(EPopup::Mobile));
    const auto isAsked = [&] {
        house.LiveSeconds(.5f);
        return UIController::instance->globalAlertPopup->isVisible();
    };
    SUBCASE("the phone") {
        Ui::ShowScreen(EPopup::Mobile);
        REQUIRE(opens(EPopup::Mobile));
        CHECK(phone.GetObject().Need("Send").IsActive());
    }
    SUBCASE("a friend's page, which may be left without a question") {
        Ui::ShowScreen(
            FriendOnPhone{VidstarDAO::GetVidstarController(VidstarDAO::GetOtherVidstars()[0]->Id).Get()});
        REQUIRE(opens(EPopup::Mobile));
        CHECK_FALSE(isAsked());
        phone.HideMobile();
        CHECK_FALSE(isAsked());
        CHECK_FALSE(phone.IsShown());
    }
    SUBCASE("another post, which takes its place after a question") {
        Ui::ShowScreen(PreparedPost{"Watch my new video!"});
        REQUIRE(opens(EPopup::Mobile));
        CHECK(isAsked());
        CHECK(phone.newPost->newWallText->text.Get() == "Look at me!");
        house.LiveSeconds(1);  // the question ignores the first moment
        UIController::instance->globalAlertPopup->OnButtonAccept();
        house.LiveSeconds(.5f);
        CHECK(phone.newPost->newWallText->text.Get() == "Watch my new video!");
    }
}

TEST_CASE("a post that promotes a video is gone in the next scene, even if the phone was open until then") {
    LivingHouse house(ChannelType::Gaming, 5, {"phone=2", "quiet=1"});
    const auto hasPost = [&] {
        REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::Mobile); }, 5));
        UIGenericScreen* const phone = UIController::instance->GetScreen(EPopup::Mobile);
        return dynamic_cast<UIMobileDevice&>(*phone).newPost->IsActive();
    };
    Ui::ShowScreen(PreparedPost{"Watch my new video!"});
    CHECK(hasPost());
    UIController::instance->Reset();  // as in every new scene
    house.Frame();
    Ui::OpenPhone(PhonePage::Wall);
    CHECK_FALSE(hasPost());
}

TEST_CASE("the phone says that the star writes only while that is true, not while Mom is to be heard first") {
    LivingHouse house(ChannelType::Gaming, 5, {"phone=2", "quiet=1", "hour=10"});
    bool isMomHere = false;
    SUBCASE("the star is free") {}
    SUBCASE("Mom waits beside the star") {
        isMomHere = true;
        AI_Mom::ComeForTheWeek(12, 0);
        REQUIRE(house.LiveUntil([] { return AI_Mom::Visiting() && AI_Mom::SpeaksFirst(); }, 90));
    }
    Ui::ShowScreen(EPopup::Mobile);
    REQUIRE(house.LiveUntil([] { return UIController::instance->IsScreenActive(EPopup::Mobile); }, 5));
    auto& phone = dynamic_cast<UIMobileDevice&>(*UIController::instance->GetScreen(EPopup::Mobile));
    phone.OnClickOpenPostScreen();
    house.LiveSeconds(.5f);
    phone.composer->PublicshButton->Click();
    for (int frame = 0; frame < 60; ++frame) {
        house.Frame();
        CHECK(phone.composer->posting->IsActive() != isMomHere);
        CHECK(phone.composer->waiting->IsActive() == isMomHere);
    }
}

TEST_CASE("a course that ends while the player reads the phone ends once, afterwards") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1", "house=1", "goal=8"});
    const auto opens = [&](EPopup screen) {
        return house.LiveUntil([&] { return UIController::instance->IsScreenActive(screen); }, 5);
    };
    VidstarController& star = *house.engine().vidstar;
    Courses& courses = *house.engine().courses;
    DAO::Mission& goal = *house.engine().missions->activeMission;
    goal.Milestone = 9;  // courses
    goal.Progress = 0;
    courses.StartCourse(*courses.coursesDAO.front(), star.GetID());
    courses.Update(100, 1, star.GetID());
    Ui::ShowScreen(EPopup::Mobile);
    REQUIRE(opens(EPopup::Mobile));
    star.setAction(VidstarAction::Coursing);
    house.LiveSeconds(2);
    CHECK(UIController::instance->IsScreenActive(EPopup::Mobile));
    Ui::HideScreen(EPopup::Mobile);
    CHECK(opens(EPopup::CourseResults));
    CHECK(goal.Progress == 1);
}

TEST_CASE("a present of cards that was only looked at can be unwrapped later") {
    LivingHouse house(ChannelType::Gaming, 5, {"level=2"});
    UIController& screens = *UIController::instance;
    Ui::ShowScreen(CardsOnOffer{CardsDAO::getNewCardsIfAvailable(2, 3)});
    REQUIRE(house.LiveUntil([&] { return screens.IsScreenActive(EPopup::NewCard); }, 5));
    CHECK_FALSE(IsTold(UINotification::EType::NEW_PRODUCT));
    dynamic_cast<UIWindowScreen&>(*screens.GetScreen(EPopup::NewCard)).OnButtonClose();
    const auto isTold = [] { return IsTold(UINotification::EType::NEW_PRODUCT); };
    CHECK(house.LiveUntil(isTold, 5));

    DAO::SaveNumber("card_present", 1);
    house.GoOnFrom(house.Save());
    CHECK(house.LiveUntil(isTold, 5));
    CHECK(std::ranges::count(DAO::DAOExcel::Notificaciones->fill(), int(News::EType::NEW_PRODUCT),
                             &DAO::Notificaciones::Type) == 1);                   // only once on the phone
    for (const DAO::Action_card* card : CardPresent()) CardsDAO::BuyCard(*card);  // as in the album
    CHECK(house.LiveUntil([&] { return !isTold(); }, 5));
}

TEST_CASE("a present of cards that is unwrapped late holds no cards of later levels") {
    LivingHouse house(ChannelType::Gaming, 5, {"level=1", "quiet=1"});
    UIController& screens = *UIController::instance;
    screens.ShowLevelNotification();
    house.engine().vidstar->ForceMaxLevel(10);
    house.engine().vidstar->UpdateMainLevel();
    Ui::ShowScreen(CardsOnOffer{CardPresent()});
    REQUIRE(house.LiveUntil([&] { return screens.IsScreenActive(EPopup::NewCard); }, 5));
    REQUIRE(house.LiveUntil(
        [&] {
            if (!screens.IsScreenActive(EPopup::NewCard)) return true;
            UICardBox& card =
                *dynamic_cast<UINewCard&>(*screens.GetScreen(EPopup::NewCard)).cardBoxes.front();
            if (card.interactable) card.Click();
            return false;
        },
        120));
    CHECK(CardsDAO::getNewCardsIfAvailable(2, 1).empty());
    CHECK_FALSE(CardsDAO::getNewCardsIfAvailable(10, 1).empty());
}

TEST_CASE("the album asks ideas only for cards that cost some, and warns of borrowed ones") {
    LivingHouse house(ChannelType::Gaming, 5, {"level=20", "quiet=1"});
    CardsDAO::GivePresents(19, 20);
    Ui::ShowScreen(EPopup::CardsAlbum);
    house.LiveSeconds(1);
    UICardBox& box =
        *UIController::instance->GetScreen(EPopup::CardsAlbum)->GetObject().FindComponent<UICardBox>();
    const auto tipOf = [&](const auto& isMeant) {
        for (const DAO::Action_card* card : CardsDAO::actionCards) {
            if (card->Min_level > 20 || CardsDAO::GetIfCardOwned(*card) || !isMeant(*card)) continue;
            box.FillForAlbum(*card, 1);
            return box.tooltip.Get();
        }
        return std::string("no such card");
    };
    CHECK(tipOf([](const auto& card) { return !card.Copyright && !CardsDAO::PriceOf(card); }) == "");
    CHECK(tipOf([](const auto& card) { return card.Copyright && CardsDAO::PriceOf(card); }) ==
          LocaleManager::getLiteral("card_borrowed_tip"));
}

TEST_CASE("published videos get a box, three at most; one that made itself waits") {
    LivingHouse house(ChannelType::Gaming);
    auto& videos = house.engine().videoMaker;
    for (const bool isAutomatic : {false, false, true, false, false})
        videos.push_back(std::make_shared<PlainVideo>(isAutomatic));
    house.Frame();
    std::vector<bool> hasBox;
    for (const auto& video : videos) hasBox.push_back(TheHud().uiBoxVideos->FindBoxVideo(video->data->Id));
    CHECK(hasBox == std::vector{false, true, false, true, true});
    const std::int64_t shown = videos[1]->data->Id;
    CHECK(videos[0]->status == VideoMaker::EState::Rendering);
    CHECK(videos[2]->status == VideoMaker::EState::Pending);
    videos.clear();

    DAO::WhenAnotherGameBegins::Now();  // videos of another game may have the same ids
    CHECK_FALSE(TheHud().uiBoxVideos->FindBoxVideo(shown));
}

TEST_CASE("a teammate gets a button beside the player's") {
    LivingHouse house(ChannelType::Gaming);
    Engine& engine = house.engine();
    const auto& buttons = TheHud().userInfo->collaboratorButtons;
    CHECK_FALSE(buttons[0]->IsActive());
    // Without a team, the keys for choosing a person still find the star.
    const auto findsStar = [&](const auto& press) {
        CameraMove& camera = *CameraMove::instance;
        camera.target->SetPosition(vec3(50));
        press();
        house.LiveSeconds(3);
        return glm::distance(camera.GetView().center, house.player().GetObject().GetPosition()) < 3;
    };
    CHECK(findsStar([] { InputEventManager::OnPlayerToggle.Raise(); }));
    CHECK(findsStar([] { InputEventManager::OnPlayerChange.Raise(0); }));
    engine.current_house = 2;
    DAO::Friend_data& mate = *FriendData::GetAll().front();
    mate.Relation = int(EFriendRelation::Colaborator);
    Game::instance->StartRoutine(engine.collaborators->InitCollaboratorsAsync());
    REQUIRE(house.LiveUntil([&] { return buttons[1]->IsActive(); }, 10));
    CHECK_FALSE(buttons[2]->IsActive());
    CHECK(buttons[1]->button->interactable.Get());
    CHECK(buttons[0]->selectedImage->alpha == 1);
    CHECK(buttons[1]->selectedImage->alpha == 0);
}

TEST_CASE("the phone says that a teammate is here only while that is true") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14", "team=1", "quiet=1"});
    const VidstarController& mate = *house.engine().collaborators->collaborators.at(1);
    const auto why = [&] { return ByPhone::WhyNotChat(mate).Title(); };
    CHECK(why() == mate.name() + " is here");
    Game::instance->GetPlayerInSceneWithId(mate.GetID())->GetObject().SetActive(false);
    CHECK(why() == mate.name() + " isn't here");
}

TEST_CASE("a new month marks the bills until they are read, also if one leaves before") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "day=30.95", "quiet=1"});
    const auto isMarked = [&] {
        house.LiveSeconds(.5f);
        TheHud().UpdateBoxOptionsAlerts();
        return Part<Widget>("BarMoney").GetObject().FindComponent<Alert>()->alpha == 1;
    };
    CHECK_FALSE(isMarked());
    REQUIRE(LiveUndisturbedUntil(house, [&] { return house.engine().current_day > 31; }, 60));
    CHECK(isMarked());
    house.GoOnFrom(house.Save());
    CHECK(isMarked());
    TheHud().userInfo->OnButtonWeeklyExpensesClicked();
    CHECK_FALSE(isMarked());
}

TEST_CASE("a request stays on the HUD until it ends, and leaves as it ended") {
    for (const bool goes : {true, false}) {
        INFO((goes ? "gone to" : "missed"));
        LivingHouse house(ChannelType::Music, 5, {"level=8"});
        StoryFactory& stories = *house.engine().storyFactory;
        Story* const offer = stories.createStory(*StoryDAO::GetStoryData(EStoryType::ConcertPublico), -1,
                                                 Narrativa::GetVidstarController().Get(), true);
        REQUIRE((offer && offer->data));
        offer->AcceptStory();
        const auto& boxes = World::Get().FindComponent<UIHUDMissions>()->missionBoxes;
        const auto shows = [&](const auto& box) { return box->data.story.Get() == offer; };
        REQUIRE(std::ranges::count_if(boxes, shows) == 1);
        UIHUDMissionsBox& box = **std::ranges::find_if(boxes, shows);

        DAO::Event& evening = *DAO::DAOExcel::Event->getByid(offer->data->Param3);
        (goes ? evening.Assisted : evening.Canceled) = 1;
        stories.CheckStories(Story::StoryEvent::HourlyUpdate, {}, false);
        CHECK_FALSE(box.isActive);
        CHECK(box.rewards->GetObject().IsActive() == goes);
        CHECK(house.LiveUntil([&] { return box.IsFree(); }, 12));

        stories.LoadOldStories();
        CHECK(std::ranges::count(BoxMissionData::Completed(), BoxType::Story, &BoxMissionData::type) == goes);
    }
}

TEST_CASE("goals come, end and are paid while a screen hides the HUD") {
    LivingHouse house(ChannelType::Gaming);
    const auto& boxes = World::Get().FindComponent<UIHUDMissions>()->missionBoxes;
    TheHud().EnableHUD(false);
    house.engine().missions->ReloadMissions(true);
    const auto isOpenGoal = [](const auto& box) {
        return box->isActive && box->data.mission && !box->data.mission->Claimed;
    };
    CHECK(std::ranges::count_if(boxes, isOpenGoal) == 2);

    LifeObjectivesDAO& dreams = *house.engine().lifeObjectives;
    REQUIRE_FALSE(dreams.myObjectives.empty());
    const std::string dream = dreams.myObjectives.begin()->first;
    const int tier = dreams.GetObjectiveTier(dream);
    dreams.SetValueObjective(dream, float(dreams.getMilestone(*dreams.GetObjective(dream))));
    DAO::Mission& goal = *(*std::ranges::find_if(boxes, isOpenGoal))->data.mission;
    goal.Completed = 1;
    EventMessagingManager::TriggerEvent(EventMissionComplete(goal.Id_mission));
    house.LiveSeconds(3);
    TheHud().EnableHUD(true);
    house.LiveSeconds(4);
    CHECK(dreams.GetObjectiveTier(dream) == tier + 1);
    for (const auto& box : boxes) CHECK(box->IsFree() != box->isActive);
}

TEST_CASE("no goal of the week and no request has a name that is cut off") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    std::vector<std::string> titles;
    for (const DAO::Mission_data* goal : DAO::DAOExcel::Mission_data->fill())
        titles.push_back(LocaleManager::getLiteral(goal->Objective + "_title"));
    Story* const request =
        house.engine().storyFactory->createStory(*StoryDAO::GetStoryData(EStoryType::MakeVideoGaming), -1,
                                                 Narrativa::GetVidstarController().Get(), true);
    REQUIRE((request && request->data));
    for (const VideoKind& kind : videoKinds) {
        if (kind.request == VideoKind::Request::Never) continue;
        request->data->Param2 = int(kind.type);
        titles.push_back(BoxMissionData{.type = BoxType::Story, .story = request}.GetTitle());
    }

    house.engine().missions->ReloadMissions(true);
    house.LiveSeconds(3);
    const auto& boxes = World::Get().FindComponent<UIHUDMissions>()->missionBoxes;
    const auto isGoal = [](const auto& box) { return box->isActive && box->data.mission; };
    const Label& name = *(*std::ranges::find_if(boxes, isGoal))->descriptionText;
    const Style::Type& type = Style::TypeOf(name.style);
    for (const std::string& title : titles) {
        TextBlock line;
        line.Set(title, {.size = type.size, .bold = type.bold, .wraps = false, .maxLines = 1});
        line.Fit(name.GetSize().x);
        CHECK_MESSAGE(!line.IsShortened(), title);
    }
}

TEST_CASE("the week's goals and lessons are written out, in an order that outlasts a break") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    const auto written = [] {
        std::vector<std::string> titles;
        for (const auto& box : World::Get().FindComponent<UIHUDMissions>()->missionBoxes)
            if (!box->IsFree() && !box->IsChip()) titles.push_back(box->descriptionText->text);
        return titles;
    };
    for (int week = 0; week < 4; ++week) {
        house.engine().missions->ReloadMissions(true);
        house.LiveSeconds(week % 2 ? 3 : 1);  // the old goals may still be moving out
    }
    house.LiveSeconds(3);
    const std::vector<std::string> before = written();
    for (DAO::Mission* goal : MissionDAO::GetActiveMissions()) {
        const BoxMissionData shown{.type = BoxType::Mission, .mission = goal};
        CHECK(std::ranges::count(before, shown.GetTitle()) == 1);
    }
    house.GoOnFrom(house.Save());
    house.LiveSeconds(1);
    CHECK(written() == before);
}

TEST_CASE("however much goes on, four fifths of the picture stay free, and folded boxes open at once") {
    LivingHouse house(ChannelType::Moda, 5, {"house=4", "level=40", "subs=900000", "team=4"});
    for (const EOrderActions one :
         {EOrderActions::OA_Rest, EOrderActions::OA_ChangeAppearance, EOrderActions::OA_Study})
        house.Order(one, FindThing<TBed>());
    for (int i = 0; i < 5; ++i) {
        News news(News::EType::END_CONTRACT);
        news.title = "A contract ends soon";
        news.des = "Ada would like to know how things go on.";
        news.waitTime = 0;
        Ui::Tell(std::move(news));
    }
    for (int i = 0; i < 3; ++i) house.engine().videoMaker.push_back(std::make_shared<PlainVideo>());
    house.engine().videoMaker.front()->data->Subscribers = -1;  // this video costs the channel a subscriber
    house.LiveSeconds(4);
    const auto subscribers = [](const UIGameBoxVideo* box) { return box->briefSubs->text.Get(); };
    CHECK(std::ranges::count(World::Get().FindComponents<UIGameBoxVideo>(), "-1", subscribers) == 1);
    CHECK(SeenOf<UIGameBoxAction>() == 3);
    CHECK(SeenOf<UIGameBoxVideo>() == 3);
    CHECK(WholeVideos() == 1);
    for (const UIGameBoxVideo* box : World::Get().FindComponents<UIGameBoxVideo>()) {
        if (!box->brief->IsActive()) continue;
        const Rect face = box->owner->GetScreenRect(), cover = box->briefCover->GetScreenRect();
        CHECK(face.x + face.width - cover.x < cover.width / 5);
    }
    CHECK(SeenOf<UINotificationBox>() == 1);
    TheHud().OnFocusVideos();
    house.LiveSeconds(.4f);
    CHECK(WholeVideos() == 3);
    TheHud().OnFocusNews();
    house.LiveSeconds(.4f);
    CHECK(WholeVideos() == 1);
    CHECK(SeenOf<UINotificationBox>() == 5);

    // While the gamepad is used, the mouse pointer may be on the news, but must not open them.
    UINotificationBox& news = *World::Get().FindComponent<UINotificationBox>();
    Input::FeedPointer(news.GetObject().NeedComponent<Widget>().GetScreenRect().Centre());
    Input::BeginFrame();
    Pointer::Update();
    TheHud().LeavePanels();
    house.LiveSeconds(.4f);
    CHECK(SeenOf<UINotificationBox>() == 1);
    Pointer::Reset();

    for (const auto& box : World::Get().FindComponent<UIHUDMissions>()->missionBoxes) {
        box->isActive = true;
        box->Show("Get 500 views", {"130/500", .3f});
    }
    Focus::ShowRing(false);  // With the names of keys, the HUD covers a little more than the limit.
    house.LiveSeconds(.1f);
    CHECK(HudShare() <= .2f);
}

TEST_CASE(
    "in a list opened by a key there is always one to press; only letters move the house, under a message "
    "nothing") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "quiet=1", "news=3", "online=3"});
    house.LiveSeconds(4);
    const auto chosen = [] { return Focus::Get() ? Focus::Get()->GetObject().GetParent() : nullptr; };
    const auto push = [&house](Key arrow) {
        const vec3 before = CameraMove::instance->target->GetPosition();
        Input::FeedKey(arrow, true);
        house.LiveSeconds(.3f);
        Input::FeedKey(arrow, false);
        house.LiveSeconds(.5f);
        return glm::distance(before, CameraMove::instance->target->GetPosition());
    };

    TheHud().OnFocusNews();
    house.LiveSeconds(.4f);
    CHECK(Focus::IsRingShown());
    const Ref<Control> first = Focus::Get();
    REQUIRE((first && first->GetObject().GetComponent<UINotificationBox>()));
    first->GetObject().GetComponent<UINotificationBox>()->HideNotification(0);
    house.LiveSeconds(1);
    CHECK((Focus::Get() && Focus::Get()->GetObject().GetComponent<UINotificationBox>()));
    CHECK(push(Key::Down) == 0);
    CHECK(push(Key::S) > .1f);

    TheHud().OnFocusVideos();
    house.LiveSeconds(.4f);
    CHECK(Focus::IsRingShown());
    REQUIRE((chosen() && chosen()->GetComponent<UIGameBoxVideo>()));
    chosen()->GetComponent<UIGameBoxVideo>()->Disable();
    house.LiveSeconds(.4f);
    CHECK((chosen() && chosen()->GetComponent<UIGameBoxVideo>()));
    CHECK(push(Key::Left) == 0);

    TheHud().LeavePanels();
    house.LiveSeconds(.4f);
    CHECK(push(Key::Left) > .1f);

    house.LiveSeconds(1);  // until the view is at rest
    Ui::Say({.title = "Mom", .text = "Tea?", .isAtOnce = true});
    CHECK(push(Key::S) == 0);
    UIController::instance->HideAllPopups();
    CHECK(push(Key::S) > .1f);
    Focus::ShowRing(false);
}

TEST_CASE("however long the gamepad's key for it is held, the sheet of controls opens once") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=1", "quiet=1"});
    InputEventManager::IsGamePadControlled = true;
    for (const bool isOpen : {true, false}) {
        Input::FeedPadButton(PadButton::Down, true);
        house.LiveSeconds(.3f);
        Input::FeedPadButton(PadButton::Down, false);
        house.LiveSeconds(.3f);
        CHECK(TheHud().uiControlsInfo->IsActiveSelf() == isOpen);
    }
    InputEventManager::IsGamePadControlled = false;
}

TEST_CASE("in the news, a gamepad's up and down only lead from one to the next") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "quiet=1", "news=3", "phone=1"});
    house.LiveSeconds(4);
    InputEventManager::IsGamePadControlled = true;
    const auto press = [&](PadButton button) {
        Input::FeedPadButton(button, true);
        house.LiveSeconds(.1f);
        Input::FeedPadButton(button, false);
        house.LiveSeconds(.4f);
        return Focus::Get();
    };
    const auto first = press(PadButton::Y);
    CHECK(press(PadButton::Down) != first);
    CHECK_FALSE(TheHud().uiControlsInfo->IsActiveSelf());
    CHECK(press(PadButton::Up) == first);
    CHECK_FALSE(Ui::IsScreenActive(EPopup::Mobile));
    TheHud().LeavePanels();
    Focus::ShowRing(false);
    InputEventManager::IsGamePadControlled = false;
}

TEST_CASE("in the news, the keyboard's key for the phone opens it, and closes the list") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "quiet=1", "news=3", "phone=1"});
    house.LiveSeconds(4);
    const auto press = [&house](Key key) {
        Input::FeedKey(key, true);
        house.LiveSeconds(.1f);
        Input::FeedKey(key, false);
        house.LiveSeconds(.6f);
    };
    press(Key::B);
    CHECK(GamepadGUIController::instance->WasAnyPanelOpen());
    press(Key::M);
    CHECK(Ui::IsScreenActive(EPopup::Mobile));
    press(Key::M);
    CHECK_FALSE(GamepadGUIController::instance->WasAnyPanelOpen());
    Focus::ShowRing(false);
}

TEST_CASE("a click on the bell closes a round menu, and opens the news that had made room for it") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "quiet=1", "news=3"});
    house.LiveSeconds(4);
    CHECK(SeenOf<UINotificationBox>() == 1);
    UISpawner::CreateMenu(vec3(0), std::vector<std::string>{"Sit", "Sleep"}, {}, nullptr, {true, true});
    house.LiveSeconds(.5f);
    Input::FeedPointer(
        UIController::instance->uiNotificationsManager->notification->bell->GetScreenRect().Centre());
    const auto movePointer = [&house](float seconds) {
        house.Frame();
        Pointer::Update();
        house.LiveSeconds(seconds);
    };
    movePointer(1);
    CHECK(UISpawner::IsMenuOpen());
    Input::FeedMouseButton(PointerEvent::Button::Left, true);
    movePointer(0);
    Input::FeedMouseButton(PointerEvent::Button::Left, false);
    movePointer(1);
    CHECK_FALSE(UISpawner::IsMenuOpen());
    CHECK(SeenOf<UINotificationBox>() > 1);
    Pointer::Reset();
}

TEST_CASE("long totals leave the last button at the top in the picture") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=5", "team=4"});
    const UIRec& totals = *TheHud().uiRec;
    const Widget& panel = totals.buttonPause->GetObject().GetParent()->GetParent()->NeedComponent<Widget>();
    TheHud().uiRec->SetPauseSpeed();
    EventMessagingManager::TriggerEvent(EventBufChange(1, 1));
    struct Totals {
        std::int64_t subscribers, views;
        std::string_view shown;
    };
    for (const Totals& now : {Totals{88'888, 888'888, "888,888"},
                              {2'070'075, 43'349'694, "43,349,694"},
                              {88'888'888, 888'888'888, "888,888,888"},
                              {888'888'888, 144'356'010'468, "144,356,010,468"}}) {
        ChannelDAO::total_subscribers = now.subscribers;
        ChannelDAO::total_views = now.views;
        house.LiveSeconds(1.1f);
        CHECK(totals.views->text.Get() == now.shown);
        CHECK(panel.GetRect().Right() <= panel.GetCanvas()->GetCanvasSize().x - 16);
    }
}

TEST_CASE("the phone's ruler shows the day at any hour") {
    LivingHouse house(ChannelType::Gaming);
    World::Get().Instantiate("New_GUI/UIMobile/Home", &UIController::instance->canvasExtra->GetObject());
    for (const float hour : {0.f, 12.f, 23.f}) {
        CAPTURE(hour);
        house.engine().current_day = 10 + hour / 24;
        house.Frame();
        CHECK(World::Get().Find("Ruler")->NeedComponent<Widget>().IsVisible());
    }
}

TEST_CASE("whatever comments teach is seen to its end, and the same isn't shown twice in a row") {
    LivingHouse house(ChannelType::Gaming);
    SceneObject& box =
        World::Get().Instantiate(UISpawner::instance->commentsBox, &UISpawner::instance->GetObject());
    box.Need("Shown").SetActive(true);
    auto& hints = *box.FindComponent<UIBoxCommentsHintsLearned>();
    const auto showAll = [&] {
        for (const bool isGood : {true, true, false}) hints.ShowHint({.isGood = isGood});
    };
    for (const float speed : {1.f, 3.f}) {
        CAPTURE(speed);
        house.engine().SetSpeedFactor(speed);
        std::map<std::string, float> seen;  // game seconds
        const auto areOver = [&] {
            if (hints.IsActive()) seen[hints.hintResult->icon] += speed * LivingHouse::step;
            return !hints.IsActive();
        };
        showAll();
        CHECK(house.LiveUntil(areOver, 20));
        CHECK(seen["like"] == doctest::Approx(4.4).epsilon(.1));
        CHECK(seen["dislike"] == doctest::Approx(4.4).epsilon(.1));
    }
    showAll();
    box.Need("Shown").SetActive(false);  // another floor is looked at
    box.Need("Shown").SetActive(true);
    hints.ShowHint({.isGood = false});
    CHECK(hints.hintResult->icon.Get() == "dislike");
}

TEST_CASE("the bubble over a head takes clicks for its person, as long as there is something to choose") {
    LivingHouse house(ChannelType::Cocina, 5, {"quiet=1"});
    VidstarController& star = *house.engine().vidstar;
    star.SetCreateRecipeInfo({"Soup", 1});
    star.hasRecetaReady = true;
    const Widget* bubble = nullptr;
    REQUIRE(house.LiveUntil(
        [&] {
            const auto* const sign = UISpawner::instance->GetObject().FindComponent<StandsFor>();
            bubble = sign ? &sign->GetObject().NeedComponent<Widget>() : nullptr;
            return bubble && bubble->IsVisible();
        },
        10));
    house.LiveSeconds(1);
    const auto isStarAtBubble = [&] {
        const auto hits = Pointer::HitsAt(bubble->GetScreenRect().Centre());
        const auto* const hit =
            hits.empty() ? nullptr : dynamic_cast<TPlayer*>(MousePick::ThingOf(hits.front()));
        return hit && hit->targetPlayer->vidstar.Get() == &star;
    };
    CHECK(isStarAtBubble());
    house.player().GetObject().FindComponent<TPlayer>()->canDoClick = false;
    CHECK_FALSE(isStarAtBubble());
}

TEST_CASE("the dial of the seasons covers no sign that hangs over a head") {
    LivingHouse house(ChannelType::Gaming);
    SceneObject& signs = UISpawner::instance->GetObject();
    World::Get().Instantiate(UISpawner::instance->commentsBox, &signs);
    const Widget& dial = Part<Widget>("Season");
    for (const Follower* const sign : signs.FindComponents<Follower>())
        if (sign->keepInside.top >= 0) CHECK(sign->keepInside.top >= dial.GetRect().Bottom());
}

TEST_CASE(
    "the banner of a finished goal waits behind a menu or a message, and comes back unless it was read") {
    LivingHouse house(ChannelType::Gaming);
    const auto isRead = [] { return UISpawner::instance->go_misison_complete->panel->IsVisible(); };
    const auto openMenu = [] {
        UISpawner::CreateMenu(vec3(0), std::vector<std::string>{"Sit", "Sleep"}, {}, nullptr, {true, true});
    };
    UISpawner::ShowMissionComplete("_mission_completed", {}, true, {}, "_mission_completed");
    REQUIRE(house.LiveUntil(isRead, 20));
    openMenu();
    house.LiveSeconds(6);
    CHECK_FALSE(isRead());
    Ui::Say({.title = "Mom", .text = "Tea?", .isAtOnce = true});
    UISpawner::RemoveMenu(-1);
    house.LiveSeconds(6);
    CHECK_FALSE(isRead());
    UIController::instance->HideAllPopups();
    house.LiveSeconds(2);
    CHECK(isRead());
    openMenu();
    house.LiveSeconds(1);
    UISpawner::RemoveMenu(-1);
    CHECK_FALSE(house.LiveUntil(isRead, 1));
    CHECK_FALSE(UISpawner::IsBannerShown());
}

TEST_CASE("a video pays although the banner of a finished goal has to wait") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    UISpawner::ForceCelebrationAnimation(&house.player(), "_mission_completed", true, "_mission_completed");
    house.LiveSeconds(1);
    UIController::instance->ShowScreen(EPopup::Mobile);
    bool hasArrived = false;
    UISpawner::TextUpFX([&] { hasArrived = true; }, FXType::xp, TheHud().uiLevelBox, 5, true);
    CHECK(house.LiveUntil([&] { return hasArrived; }, 20));
    CHECK(UISpawner::instance->go_misison_complete->IsActive());
}

TEST_CASE("the banner of a finished goal waits while the star is at school") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    const auto isRead = [] { return UISpawner::instance->go_misison_complete->panel->IsVisible(); };
    const auto isAway = [&house] { return house.engine().vidstar->LetsTimePass(); };
    constexpr int school = 8;  // a row of Jobs_data
    OrderQueue order(EOrderActions::OA_Job, house.player(), Ref<TObject>(FindThing<TDoor>()));
    order.jobData = std::make_shared<OrderQueue::JobData>(DAO::DAOExcel::Jobs_data->getByid(school), .1f);
    house.player().EnqueueAction(order);
    REQUIRE(house.LiveUntil(isAway, 20));
    UISpawner::ForceCelebrationAnimation(&house.player(), "_mission_completed", true, "_mission_completed");
    CHECK_FALSE(house.LiveUntil([&] { return isAway() && isRead(); }, 1));
    REQUIRE(house.LiveUntil([&] { return !isAway(); }, 20));
    CHECK(house.LiveUntil(isRead, 1));
}

TEST_CASE("what was reached in one game isn't celebrated in the next") {
    LivingHouse house(ChannelType::Gaming);
    UISpawner::ShowMissionComplete("_mission_completed", {}, true, {}, "_mission_completed");
    SUBCASE("before the banner comes") {}
    SUBCASE("while the banner is there") {
        REQUIRE(house.LiveUntil(&UISpawner::IsBannerShown, 8));
    }
    DAO::WhenAnotherGameBegins::Now();
    CHECK_FALSE(house.LiveUntil(&UISpawner::IsBannerShown, 8));
}

TEST_CASE("the journal can be read on when a new day lets go of what is over") {
    LivingHouse house(ChannelType::Music, 5, {"level=8"});
    StoryFactory& stories = *house.engine().storyFactory;
    Story* const evening = stories.createStory(*StoryDAO::GetStoryData(EStoryType::ConcertPublico), -1,
                                               Narrativa::GetVidstarController().Get(), true);
    evening->AcceptStory();
    DAO::DAOExcel::Event->getByid(evening->data->Param3)->Assisted = 1;
    stories.CheckStories(Story::StoryEvent::HourlyUpdate, {}, false);

    UIController& screens = *UIController::instance;
    screens.HideAllPopups();
    screens.ShowScreen(EPopup::MissionPopup);
    REQUIRE(house.LiveUntil([&] { return screens.IsScreenActive(EPopup::MissionPopup); }, 5));
    auto& journal = dynamic_cast<UIMissions&>(*screens.GetScreen(EPopup::MissionPopup));
    journal.tabs->Pick(1);
    house.LiveSeconds(.2f);
    const std::string title = journal.details->title->text;
    stories.CheckCreateStories(Story::StoryEvent::DailyUpdate);
    journal.list->FindComponent<ListRow>()->Click();
    house.LiveSeconds(.2f);
    CHECK(journal.details->title->text.Get() == title);
}

TEST_CASE("a request can be handed over until its video is finished, and then asks to publish it") {
    using enum VideoMaker::EState;
    for (const auto& [step, isMakerAway] :
         {std::pair(Editing, false), {Pending, false}, {Pending, true}, {Rendering, false}}) {
        CAPTURE(platform::NameOf(step));
        CAPTURE(isMakerAway);
        LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14", "team=1", "quiet=1"});
        VidstarController& maker = *Game::instance->player.at(1)->vidstar;
        Story* const request =
            house.engine().storyFactory->createStory(*StoryDAO::GetStoryData(EStoryType::MakeVideoGaming), -1,
                                                     Narrativa::GetVidstarController().Get(), true);
        REQUIRE(request);
        request->data->Param1 = Videos::NewestGame().Id;
        request->data->Param2 = int(VideoType::Gameplay);
        request->AcceptStory();
        const Engine::Video video = Videos::Edited(Videos::OfNewestGame(VideoType::Gameplay, maker.GetID()));
        video->data->Automatic = 1;  // otherwise, a finished video is published by itself
        if (step != Editing) video->startPublish();
        if (step == Rendering) video->finishPublish(house.engine().current_day);
        if (isMakerAway) house.engine().collaborators->SendToVacation(maker);  // nobody can publish it then

        UIController& screens = *UIController::instance;
        screens.HideAllPopups();
        Ui::ShowScreen(JournalEntry{{.type = BoxType::Story, .story = request}});
        REQUIRE(house.LiveUntil([&] { return screens.IsScreenActive(EPopup::MissionPopup); }, 5));
        const auto& journal = dynamic_cast<UIMissions&>(*screens.GetScreen(EPopup::MissionPopup));
        CHECK(journal.collaboratorButton->GetObject().IsActive() == (step == Editing || isMakerAway));
        const auto rows = journal.list->FindComponents<ListRow>();
        const bool asksToPublish =
            std::ranges::count(rows, LocaleManager::getLiteral("_player_pending_video_to_publish"),
                               [](const auto& row) { return row->title.Get(); }) == 1;
        CHECK(asksToPublish == (step == Pending && !isMakerAway));
    }
}

TEST_CASE("nothing opens a page over the question who takes a friend's request on") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14", "team=1", "quiet=1"});
    Story* const request =
        house.engine().storyFactory->createStory(*StoryDAO::GetStoryData(EStoryType::MakeVideoGaming), -1,
                                                 Narrativa::GetVidstarController().Get(), true);
    REQUIRE(request);
    request->data->Param2 = int(VideoType::Gameplay);
    UIController& screens = *UIController::instance;
    screens.HideAllPopups();
    Ui::ShowMissionBrief(request);
    REQUIRE(house.LiveUntil([&] { return screens.IsScreenActive(EPopup::MissionBrief); }, 5));
    dynamic_cast<UIMissionHover&>(*screens.GetScreen(EPopup::MissionBrief)).boxAssign->Click();
    house.LiveSeconds(1);
    REQUIRE(screens.assignEncargo->IsActive());
    SUBCASE("a key") {
        Input::FeedKey(Key::J, true);
        house.Frame();
        Input::FeedKey(Key::J, false);
    }
    SUBCASE("a button of the HUD") {
        Part<Control>("BarMissions").Click();
    }
    SUBCASE("a goal") {
        for (const auto& box : World::Get().FindComponent<UIHUDMissions>()->missionBoxes)
            if (box->isActive) box->button->Click();
    }
    house.LiveSeconds(1);
    CHECK(screens.assignEncargo->IsActive());
    CHECK_FALSE(screens.IsThereScreenVisible());
}

TEST_CASE("a request names the teammate's film, and costs it if taken back, only if it asked for that film") {
    for (const bool isForRequest : {false, true}) {
        CAPTURE(isForRequest);
        LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14", "team=1", "games=3", "quiet=1"});
        const std::int64_t teammate = Game::instance->player.at(1)->vidstarID;
        Story* const request =
            house.engine().storyFactory->createStory(*StoryDAO::GetStoryData(EStoryType::MakeVideoGaming), -1,
                                                     Narrativa::GetVidstarController().Get(), true);
        REQUIRE(request);
        const auto games = GamingGameLibraryDAO::GetOwnedGames(0, 2);
        request->data->Param1 = games.at(isForRequest ? 0 : 1)->Id;
        request->data->Param2 = int(VideoType::Gameplay);
        request->AcceptStory();
        request->AssignStory(teammate);
        const Engine::Video film = Videos::Edited(std::make_shared<VideoMakerGaming>(
            VideoType::Gameplay, ChannelDAO::getChannel()->Id, teammate, games.at(0)));
        film->data->Title = "Crabs";

        UIController& screens = *UIController::instance;
        screens.HideAllPopups();
        screens.assignEncargo->Fill(*request, nullptr);
        CHECK((screens.assignEncargo->collaboratorButtons.front()->button->text.Get() == "Crabs") ==
              isForRequest);
        screens.assignEncargo->Close();
        Ui::ShowScreen(JournalEntry{{.type = BoxType::Story, .story = request}});
        REQUIRE(house.LiveUntil([&] { return screens.IsScreenActive(EPopup::MissionPopup); }, 5));
        dynamic_cast<UIMissions&>(*screens.GetScreen(EPopup::MissionPopup)).collaboratorButton->Click();
        CHECK((request->data->Id_colaborator == teammate) == isForRequest);  // then there is a question first
        CHECK(house.engine().GetCurrentWorkingVideo(teammate) == film);
    }
}

TEST_CASE("a dream that gets on while the journal is open stands in the list as on its page") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    UIController& screens = *UIController::instance;
    screens.ShowScreen(EPopup::MissionPopup);
    REQUIRE(house.LiveUntil([&] { return screens.IsScreenActive(EPopup::MissionPopup); }, 5));
    auto& journal = dynamic_cast<UIMissions&>(*screens.GetScreen(EPopup::MissionPopup));
    LifeObjectivesDAO& dreams = *house.engine().lifeObjectives;
    const auto [key, dream] = *dreams.myObjectives.begin();
    dreams.SetValueObjective(key, float(dream->Obj_1));
    REQUIRE(house.LiveUntil([&, &name = key] { return dreams.GetObjectiveTier(name) == 1; }, 8));
    const std::string title = LocaleManager::getLiteral(key + "_title");
    const auto rows = journal.list->FindComponents<ListRow>();
    ListRow& row = **std::ranges::find_if(rows, [&](const auto& one) { return one->title.Get() == title; });
    row.Click();
    house.LiveSeconds(.2f);
    CHECK(row.text.Get().ends_with(" " + journal.details->progress->text.Get()));
}
