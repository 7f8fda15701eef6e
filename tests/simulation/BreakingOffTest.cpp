// Interrupts what the player does in many ways. Afterwards the player must be free for new orders.
#include <doctest/doctest.h>

#include <glm/geometric.hpp>

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/guests/HouseParty.h"
#include "characters/people/guests/PartyGuests.h"
#include "data/DAOExcel.h"
#include "data/tables/Course.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_game_owned.h"
#include "data/tables/Jobs_data.h"
#include "data/tables/Notificaciones.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "platform/input/Input.h"
#include "platform/input/Pointer.h"
#include "platform/play/ThingFinder.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/market/Courses.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/market/DeliveryDataDAO.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/stories/EStoryType.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/characters/Company.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/simulation/video/Videos.h"
#include "tests/world/GoingOut.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIGenericScreen.h"
#include "ui/hud/actions/UIGameBoxAction.h"
#include "ui/info/UITime.h"
#include "ui/info/home/UIInfoHouse.h"
#include "ui/info/people/UIPartyScreen.h"
#include "ui/popups/UIGenericPopupBi.h"
#include "ui/popups/UIMenuConfirmation.h"
#include "world/furnishing/BoxPresent.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/furniture/TBoxGift.h"
#include "world/objects/furniture/TFreezer.h"
#include "world/objects/furniture/TShelvesBooks.h"
#include "world/objects/people/UnexpectedIntruders.h"
#include "world/objects/ways/TDoor.h"

using namespace platform;
using enum EOrderActions;

namespace {

struct Activity {
    const char* name;
    std::function<void(LivingHouse&)> begin;
};
struct Interruption {
    const char* name;
    std::function<void(LivingHouse&)> happen;
};

void Work(LivingHouse& house, std::int64_t job, float days = .1f) {
    OrderQueue order(OA_Job, house.player(), Ref<TObject>(FindThing<TDoor>()));
    order.jobData = std::make_shared<OrderQueue::JobData>(DAO::DAOExcel::Jobs_data->getByid(job), days);
    house.player().EnqueueAction(order);
}

const std::vector<Activity> activities{
    {"sleep", [](LivingHouse& house) { house.Order(OA_Rest, FindThing<TBed>()); }},
    {"job", [](LivingHouse& house) { Work(house, 1); }},
    {"parcel",
     [](LivingHouse& house) {
         house.engine().PurchaseDecoration(
             *DecorationDAO::GetOnlyItemsFromHouse(house.engine().current_house).front(), true);
         house.LiveUntil([&] { return house.engine().deliverySystem->isShowing; }, 60);
         house.Order(OA_BoxOpen, FindThing<TBoxGift>());
     }},
    {"evening out", [](LivingHouse& house) { house.engine().events->letsParty(Evening(garageFair)); }},
};

const std::vector<Interruption> interruptions{
    {"cancel", [](LivingHouse& house) { house.player().CancelCurrentAction(); }},
    {"pause and go on",
     [](LivingHouse& house) {
         const auto order = house.player().currentOrderQueue;
         if (!order) return;
         house.player().PauseCurrentAction();
         house.LiveSeconds(2);
         house.player().ResumAction(order->id);
     }},
    {"urgent", [](LivingHouse& house) { house.player().PauseAllOrders_CancelOthers(); }},
    {"hungry", [](LivingHouse& house) { house.engine().vidstar->SetHunger(1); }},
    {"tired", [](LivingHouse& house) { house.engine().vidstar->SetEnergy(1); }},
    {"mom", [](LivingHouse& house) { house.engine().unexpectedIntruders->MakeAppearence(201); }},
    {"another order", [](LivingHouse& house) { house.Order(OA_Rest, FindThing<TBed>()); }},
    {"lesson",
     [](LivingHouse& house) {
         Tutorial::StartPostTutorial(PostTutorial::Decoracion);
         house.LiveSeconds(3);
         if (Tutorial::IsRunning()) Tutorial::SkipTutorial();
     }},
    {"evening", [](LivingHouse& house) { house.engine().events->letsParty(Evening(garageFair)); }},
    {"move", [](LivingHouse&) { Game::instance->ChangeHouse(-1); }},
    {"phone",
     [](LivingHouse& house) {
         UIController::instance->ShowScreen(EPopup::Mobile);
         house.LiveSeconds(2);
     }},
    {"question", [](LivingHouse&) { UIController::instance->Say({.title = "Coming?", .no = "No"}); }},
    {"saved and loaded", [](LivingHouse& house) { house.GoOnFrom(house.Save()); }},
};

// Plays some frames, agrees to every question, closes the open screen and comes home from an outing. The
// screen that is shown during a job stays open.
void LiveOn(LivingHouse& house) {
    constexpr int frames = 10;
    for (int i = 0; i < frames; ++i) house.Frame(.09f);
    if (!Game::instance || !Game::instance->loaded || Game::instance->loading) return;
    if (Tutorial::IsRunning()) Tutorial::SkipTutorial();
    AgreeToAll();
    if (!Loader::IsInHouse()) return Game::instance->OnPartyOutsideFinished();
    const auto open = UIController::instance->activePopup;
    if (open && open->IsShown() && open->kind != EPopup::TimeWait) open->Out({});
}

bool LiveOnUntil(LivingHouse& house, const std::function<bool()>& isSo) {
    for (int tries = 0; tries < 200; ++tries) {
        if (IsAtHome() && !house.engine().game_paused && isSo()) return true;
        LiveOn(house);
    }
    return false;
}

}  // namespace

TEST_CASE("whatever comes in between, the player is free again afterwards, and takes orders") {
    for (const Activity& activity : activities) {
        LivingHouse house(ChannelType::Gaming, 5,
                          {"quiet=1", "good_friends=2", "untaught=Decoracion", "house=2"});
        for (const Interruption& interruption : interruptions) {
            INFO(std::string(activity.name), ", interrupted by ", std::string(interruption.name));
            house.engine().vidstar->SetMaxStats();
            house.engine().vidstar->SetEnergy(40);
            house.engine().SetMoney(5000);
            activity.begin(house);
            house.LiveSeconds(3);
            interruption.happen(house);
            house.LiveSeconds(.1f);
            CHECK(LiveOnUntil(house, [&] { return IsFree(house.player()); }));
            CHECK(house.player().GetObject().IsActive());
            house.engine().vidstar->SetEnergy(40);
            CHECK(LiveOnUntil(house, [&] {
                if (house.player().actionQueue.empty()) house.Order(OA_Rest, FindThing<TBed>());
                return house.player().currentStateEnum == EPlayerStates::PS_BedUse;
            }));
            house.player().CancelAllOrders();
            CHECK(LiveOnUntil(house, [&] { return IsFree(house.player()); }));
        }
    }
}

TEST_CASE("the hour of an event doesn't end a job: one comes home with the pay, and time runs normally") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    Work(house, 1);
    REQUIRE(house.LiveUntil([] { return Ui::ActiveScreen() == EPopup::TimeWait; }, 20));
    house.engine().SetSpeedFactor(3);
    Ui::ShowScreen(EPopup::MissionPopup);  // the player reads the goals during the job
    REQUIRE(house.LiveUntil([] { return Ui::ActiveScreen() == EPopup::MissionPopup; }, 5));
    for (int more = 0; more < 2; ++more) house.Order(OA_Rest, FindThing<TBed>());
    const float before = house.engine().Money();
    DAO::Event& fair = Evening(garageFair);
    house.engine().events->letsParty(fair);
    CHECK(house.player().IsOrderEnqueued(OA_Job));
    Ui::HideActiveScreen();
    CHECK(house.LiveUntil([] { return Ui::ActiveScreen() == EPopup::TimeWait; }, 5));
    CHECK(house.LiveUntil([&] { return house.engine().Money() > before; }, 60));
    CHECK(house.engine().SpeedFactor() == 1);
    house.engine().events->letsParty(fair);
    CHECK(house.player().IsOrderEnqueued(OA_GoParty));
}

TEST_CASE("who calls off work or school at its order comes in again, from the doorstep and from outside") {
    for (const std::int64_t job : {1, 8})
        for (const bool isOutside : {false, true}) {
            CAPTURE(job);
            CAPTURE(isOutside);
            LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
            Work(house, job);
            REQUIRE(house.LiveUntil(
                [&] {
                    return isOutside ? Ui::ActiveScreen() == EPopup::TimeWait
                                     : house.player().currentStateEnum == EPlayerStates::PS_ExitHouse;
                },
                20));
            house.LiveSeconds(.8f);
            for (auto* box : World::Get().FindComponents<UIGameBoxAction>())
                if (!box->IsFree()) box->OnButtonCancelOrderClicked();
            house.LiveSeconds(1);
            if (isOutside) UIController::instance->globalAlertPopup->OnButtonAccept();
            CHECK(house.LiveUntil([&] { return IsFree(house.player()); }, 20));
            const vec3 outside = FindThing<TDoor>()->trEndPosition->GetPosition();
            CHECK(glm::distance(house.player().GetObject().GetPosition(), outside) > 1.5f);
        }
}

TEST_CASE("a series of clicks at one place doesn't end a shift, but the answer to a question does") {
    for (const auto& [button, aside] : {std::pair(std::string("ComeHome"), 80.f), {"Order0", 0.f}}) {
        CAPTURE(button);
        LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
        Work(house, 1, 1);
        REQUIRE(house.LiveUntil([] { return Ui::ActiveScreen() == EPopup::TimeWait; }, 20));
        const auto isAtWork = [&] { return house.engine().vidstar->action() == VidstarAction::DoingJob; };
        const auto click = [&](std::string_view name, int times, float right) {
            house.LiveSeconds(.5f);
            std::string problem;
            const std::optional<vec2> spot = ThingFinder::FindSpot(name, problem);
            INFO(problem);
            REQUIRE(spot);
            Input::FeedPointer(*spot + vec2(right, 0));
            for (int step = 0; step < 2 * times; ++step) {
                Input::FeedMouseButton(Input::MouseButton::Left, step % 2 == 0);
                house.Frame();
                Pointer::Update();
                house.LiveSeconds(.3f);
            }
        };
        click(button, 5, aside);
        CHECK(isAtWork());
        click("QuestionYes", 1, 0);
        CHECK_FALSE(isAtWork());
    }
}

TEST_CASE("a chat by phone or a look into a shop waits until the exam is over") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1", "exam=12"});
    const auto isAtExam = [&] { return house.engine().vidstar->action() == VidstarAction::Exam; };
    REQUIRE(house.LiveUntil(isAtExam, 30));
    UITime::CallStar([] { HouseRules::OpenWebShop(HouseRules::Store::Games); });
    house.LiveSeconds(.3f);
    CHECK(isAtExam());
    CHECK(house.player().IsOrderEnqueued(OA_Shop));
}

TEST_CASE("what the star still has to do when an evening begins is done afterwards, saved or not") {
    for (const bool isLeft : {false, true}) {
        CAPTURE(isLeft);
        LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14", "quiet=1"});
        house.engine().events->letsParty(Evening(garageFair));
        house.Order(OA_Eat, FindThing<TFreezer>());
        REQUIRE(LiveUntilScene(house, "convenciones1"));
        CHECK_FALSE(house.player().IsOrderEnqueued(OA_Eat));
        if (isLeft)
            house.GoOnFrom(house.Save());
        else
            Game::instance->OnPartyOutsideFinished();
        REQUIRE(LiveUntilScene(house, "habitacio_tavo_house2"));
        CHECK(house.player().IsOrderEnqueued(OA_Eat));
    }
}

TEST_CASE("who quits during a party at home finds the same guests there, without those who were sent home") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14", "good_friends=3", "day=.8", "event=9"});
    REQUIRE(house.LiveUntil([&] { return house.player().IsOrderEnqueued(OA_PartyInvite); }, 10));
    HouseParty::Begin();
    house.player().CancelAllOrders();
    OpenTheDoor(house);
    house.LiveSeconds(8);
    const auto guests = [] {
        std::vector<int> all;
        for (const Game::Character& one : Game::instance->friends) all.push_back(one->vidstarID);
        std::ranges::sort(all);
        return all;
    };
    const std::size_t came = guests().size();
    Game::instance->friends.front()->currentAI->exitNow = true;
    REQUIRE(house.LiveUntil([&] { return guests().size() < came; }, 20));
    const std::vector<int> before = guests();
    const float left = house.engine().vidstar->partyRemainingTime;
    CHECK(before.size() >= 3);
    // The next hour begins as soon as the house is open again.
    house.engine().current_day = std::floor(house.engine().current_day * 100) / 100 + .0099f;
    house.GoOnFrom(house.Save());
    house.LiveSeconds(3);
    CHECK(Game::instance->IsPartyOn());
    CHECK(guests() == before);
    CHECK(house.engine().vidstar->partyRemainingTime == doctest::Approx(left).epsilon(.1));
    CHECK_FALSE(house.player().IsOrderEnqueued(OA_PartyInvite));
}

TEST_CASE("a party goes on although the player turned to another program while the house was opened") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14", "day=.8", "event=9"});
    REQUIRE(house.LiveUntil([&] { return house.player().IsOrderEnqueued(OA_PartyInvite); }, 10));
    HouseParty::Begin();
    const std::string saved = house.Save();
    const Subscription turnsAway = Game::eventSceneChangeFloor.Subscribe([] {
        if (Game::instance->loaded && !Game::instance->isHouseReady) World::Get().TellFocus(false);
    });
    house.GoOnFrom(saved);
    house.LiveSeconds(1);
    CHECK(Game::instance->IsPartyOn());
}

TEST_CASE(
    "those whom the host has chosen come, and nobody else, also after leaving at the open list or later") {
    LivingHouse house(ChannelType::Gaming, 5,
                      {"house=2", "level=14", "good_friends=12", "day=.8", "event=9"});
    REQUIRE(house.LiveUntil([&] { return house.player().IsOrderEnqueued(OA_PartyInvite); }, 10));
    HouseParty::Begin();
    house.player().CancelAllOrders();
    const auto list = [] {
        return dynamic_cast<UIPartyScreen*>(UIController::instance->GetScreen(EPopup::PartyGuests));
    };
    const auto isAsked = [] { return Ui::IsScreenActive(EPopup::PartyGuests); };
    REQUIRE(house.LiveUntil(isAsked, 20));
    house.GoOnFrom(house.Save());
    REQUIRE(house.LiveUntil(isAsked, 20));

    const PartyGuests guests = *std::any_cast<PartyGuests>(&list()->given);
    REQUIRE(guests.known.size() > guests.room + 2);
    std::vector<std::int64_t> wanted(guests.known.begin(),
                                     guests.known.begin() + std::ptrdiff_t(guests.room));
    list()->Choose(guests.known.back());  // has no place yet
    list()->Choose(wanted.back());
    list()->Choose(guests.known.back());
    wanted.back() = guests.known.back();
    list()->OnCancel();
    const auto& friends = Game::instance->friends;
    REQUIRE(house.LiveUntil([&] { return friends.size() == 2; }, 20));
    house.GoOnFrom(house.Save());
    house.LiveSeconds(12);
    std::vector<std::int64_t> came;
    for (const Game::Character& one : Game::instance->friends) came.push_back(one->vidstarID);
    std::ranges::sort(came);
    std::ranges::sort(wanted);
    CHECK(came == wanted);
}

TEST_CASE("who moves during a party leaves it behind, and is free in the next house") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14", "good_friends=3", "day=.8", "event=9"});
    REQUIRE(house.LiveUntil([&] { return house.player().IsOrderEnqueued(OA_PartyInvite); }, 10));
    HouseParty::Begin();
    house.player().CancelAllOrders();
    OpenTheDoor(house);
    CHECK(HouseRules::HasPlans());
    Game::instance->ChangeHouse(-1);
    REQUIRE(LiveUntilScene(house, "habitacio_tavo_house3"));
    CHECK_FALSE(HouseRules::HasPlans());
    CHECK(house.engine().vidstar->base_energy_speed == 0);
}

TEST_CASE("a game night that is just over is forgotten, though its guests are still leaving") {
    LivingHouse house(ChannelType::Gaming, 5,
                      {"house=2", "level=14", "good_friends=3", "day=.75", "event=8"});
    REQUIRE(house.LiveUntil([&] { return house.player().IsOrderEnqueued(OA_PartyInvite); }, 10));
    HouseParty::Begin();
    house.player().CancelAllOrders();
    OpenTheDoor(house);
    house.LiveSeconds(8);
    const auto end = [&] {
        house.engine().vidstar->partyRemainingTime = 0;
        house.LiveSeconds(.1f);
        REQUIRE(Game::instance->friends.size() > 1);
    };
    SUBCASE("the star moves") {
        Game::instance->ChangeHouse(-1);
        const vec3 door = FindThing<TDoor>()->trEndPosition->GetPosition();
        const auto isAtDoor = [&] {
            return glm::distance(house.player().GetObject().GetPosition(), door) < .5f;
        };
        REQUIRE(LiveUndisturbedUntil(house, isAtDoor, 60));
        end();
        REQUIRE(LiveUntilScene(house, "habitacio_tavo_house3"));
    }
    SUBCASE("the game is left") {
        end();
        house.GoOnFrom(house.Save());
        house.LiveSeconds(3);
        CHECK(Game::instance->friends.empty());
    }
    CHECK_FALSE(HouseRules::HasPlans());
}

TEST_CASE("a course goes on in the next house if the game is left before the move") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "quiet=1"});
    const auto studies = [&] { return house.engine().vidstar->action() == VidstarAction::Coursing; };
    house.engine().vidstar->futureCourse = house.engine().courses->GetCourse(0);
    house.Order(OA_Course, FindThing<TShelvesBooks>());
    REQUIRE(house.LiveUntil(studies, 20));
    Game::instance->ChangeHouse(-1);
    house.GoOnFrom(house.Save());
    CHECK(Game::instance->num_house == 3);
    CHECK(LiveUndisturbedUntil(house, studies, 60));
}

TEST_CASE("who has much to do moves all the same") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "quiet=1"});
    while (house.Order(OA_Eat, FindThing<TFreezer>())) house.Frame();
    Game::instance->ChangeHouse(-1);
    CHECK(LiveUndisturbedUntil(
        house, [] { return Game::instance && Game::instance->loaded && Game::instance->num_house == 4; },
        60));
}

TEST_CASE("who leaves the flat can't do so again while the friend is asked to come along") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=1", "story=Casa2_Cambiar", "quiet=1"});
    const auto open = [&]() -> UIInfoHouse& {
        const auto screen = [] {
            return dynamic_cast<UIInfoHouse*>(UIController::instance->activePopup.Get());
        };
        Ui::ShowScreen(EPopup::InfoHouse);
        REQUIRE(house.LiveUntil([&] { return screen() && screen()->IsShown(); }, 5));
        return *screen();
    };
    UIInfoHouse& houses = open();
    REQUIRE(houses.move_button->IsActive());
    houses.move_button->Click();
    house.LiveSeconds(2);
    UIController::instance->globalAlertPopup->OnButtonAccept();
    house.LiveSeconds(.1f);
    CHECK_FALSE(open().move_button->IsActive());
    UIController::instance->HideActiveScreen();
    REQUIRE(LiveUntilScene(house, "habitacio_tavo_house2"));
}

TEST_CASE("a question that a screen covers is asked again") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    UIController& screens = *UIController::instance;
    int answers = 0;
    screens.Say({.title = "Coming?", .no = "No", .answered = [&](bool) { ++answers; }});
    const auto isAsked = [&] { return screens.popBi->isVisible; };
    REQUIRE(house.LiveUntil(isAsked, 5));
    screens.ShowScreen(EPopup::Mobile);
    house.LiveSeconds(2);
    CHECK_FALSE(isAsked());
    screens.HideActiveScreen();
    REQUIRE(house.LiveUntil(isAsked, 5));
    house.LiveSeconds(1);
    screens.popBi->OnButtonOk();
    house.LiveSeconds(2);
    CHECK_FALSE(isAsked());
    CHECK(answers == 1);
}

TEST_CASE("a lesson waits until the song has been thought over") {
    LivingHouse house(ChannelType::Music, 5, {"quiet=1", "untaught=Decoracion"});
    house.Order(OA_CreateMusic, nullptr);
    house.LiveSeconds(1);
    CHECK_FALSE(Tutorial::StartPostTutorial(PostTutorial::Decoracion));
    CHECK(house.player().IsOrderEnqueued(OA_CreateMusic));
    house.player().CancelAllOrders();
    CHECK(house.LiveUntil([] { return Tutorial::IsRunning(PostTutorial::Decoracion); }, 5));
}

TEST_CASE("what was lent is said to be gone once: when it leaves the shelf, though its video runs on") {
    const LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    const auto video = house.engine().videoMaker.emplace_back(Videos::OfNewestGame(VideoType::Gameplay));
    const std::int64_t lent = video->data->Extra_id;
    DAO::DAOExcel::Gaming_game_owned->getById_game(lent)->Borrowed = 1;
    for (const auto& [status, left] : {std::pair(VideoMaker::EState::Published, PuchaseState::Purchased),
                                       {VideoMaker::EState::Ended, PuchaseState::NotOwned}}) {
        video->status = status;
        GamingGamesOwnedDAO::FreeBorrowedGame(lent);
        CHECK(GamingGamesOwnedDAO::isGameOwned(lent) == left);
        const std::string said = LocaleManager::getLiteral("shelf_lent_gone");
        CHECK(DAO::DAOExcel::Notificaciones->fillByTitle(said).size() == 1);
    }
}

static const DAO::Gaming_game* SendGame(LivingHouse& house, bool isLent) {
    const DAO::Gaming_game* sent = nullptr;
    for (const DAO::Gaming_game* game : DAO::DAOExcel::Gaming_game->fill())
        if (GamingGamesOwnedDAO::isGameOwned(game->Id) == PuchaseState::NotOwned) sent = game;
    DeliveryDataDAO::AddGameDelivery(*sent, 0);
    GamingGamesOwnedDAO::AddPurchasedGame(sent->Id, PuchaseState::Delivering, isLent);
    house.engine().deliverySystem->SetDeliveries();
    return sent;
}

TEST_CASE("a parcel says whether the game in it is lent, whoever asks for a video about it") {
    for (const bool isLent : {false, true}) {
        CAPTURE(isLent);
        LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
        DAO::Story& request = *DAO::DAOExcel::Story->New();
        request.Id_savegame = Engine::GetSavegame();
        request.Type = StoryDAO::GetStoryData(EStoryType::MakeVideoGaming)->Id;
        request.Started = 1;
        request.Param1 = SendGame(house, isLent)->Id;
        request.Save();
        REQUIRE(house.LiveUntil([&] { return house.engine().deliverySystem->isShowing; }, 60));
        house.engine().deliverySystem->FinishDelivery();
        const std::string said = LocaleManager::getLiteral(isLent ? "unpacked_lent" : "unpacked_on_shelf");
        CHECK(std::ranges::count(DAO::DAOExcel::Notificaciones->fill(), said, &DAO::Notificaciones::Des) ==
              1);
    }
}

TEST_CASE("a lent game goes back with its parcel, also while somebody unpacks it") {
    for (const float openFor : {0.f, .04f, 1.f, 2.f}) {  // seconds
        CAPTURE(openFor);
        LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
        const DAO::Gaming_game* const lent = SendGame(house, true);
        const DeliverySystem& parcels = *house.engine().deliverySystem;
        REQUIRE(house.LiveUntil([&] { return parcels.isShowing; }, 60));
        if (openFor > 0) Game::instance->box->Open();
        house.LiveSeconds(openFor);
        const Node unpacked = Game::instance->box->goItem;
        CHECK(bool(unpacked) == (openFor >= 1));
        GamingGamesOwnedDAO::FreeBorrowedGame(lent->Id);
        house.LiveSeconds(3);
        CHECK_FALSE((unpacked && unpacked->IsActive()));
        CHECK_FALSE(parcels.isShowing);
        CHECK_FALSE(parcels.IsDeliveringAnyItem());
    }
}
