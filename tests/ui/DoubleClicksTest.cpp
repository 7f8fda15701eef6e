// If a click closes or changes a page, the second click of a double click must not hit what appears there.
#include <doctest/doctest.h>

#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Event.h"
#include "data/tables/Video_comment.h"
#include "data/tables/Vidstar.h"
#include "platform/input/Input.h"
#include "platform/input/Pointer.h"
#include "platform/play/ThingFinder.h"
#include "platform/render/Screen.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/DropDown.h"
#include "services/interface/Errands.h"
#include "services/interface/Ui.h"
#include "simulation/channel/EventBooking.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/simulation/video/Videos.h"
#include "ui/framework/UIController.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/info/talents/UITalent.h"
#include "ui/info/talents/UITalentTree.h"
#include "ui/info/talents/UITalents.h"
#include "ui/video/VideoScreens.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/ways/TDoor.h"

using namespace platform;

static void DoubleClick(LivingHouse& house, std::string_view name) {
    house.LiveSeconds(1);
    CAPTURE(name);
    std::string problem;
    const std::optional<vec2> spot = ThingFinder::FindSpot(name, problem);
    INFO(problem);
    REQUIRE(spot);
    Input::FeedPointer(*spot);
    for (const bool down : {true, false, true, false}) {
        Input::FeedMouseButton(Input::MouseButton::Left, down);
        house.Frame();
        Pointer::Update();
    }
}

TEST_CASE("a double click answers a popup, and the star stays where they are") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    int answers = 0;
    const auto count = [&](bool) { ++answers; };
    const auto answerTwice = [&](std::string_view button) {
        answers = 0;
        DoubleClick(house, button);
        CHECK(answers == 1);
        CHECK(Pointer::IgnoresPress());
    };
    Ui::ShowConfirmPopup("Sell it?", "Yes", "No", count);
    answerTwice("QuestionYes");
    Ui::Say({.title = "Valter", .text = "Have you a minute?", .answered = count, .isAtOnce = true});
    answerTwice("MessageYes");
}

TEST_CASE("a double click in the agenda books and invites nobody unseen") {
    LivingHouse house(ChannelType::Gaming, 5,
                      {"quiet=1", "house=3", "level=25", "money=9000", "later=20.4", "phone=3",
                       "good_friends=6", "invited=10"});
    DAO::Event& fair = *DAO::DAOExcel::Event->fill().front();
    const auto guests = [&] {
        const EventBooking::Friends friends = EventBooking::FriendsOf(fair);
        return std::ranges::count_if(friends, [](std::int64_t id) { return id != 0; });
    };
    Ui::OpenPhone(PhonePage::Agenda);
    DoubleClick(house, "How");
    CHECK(Pointer::IgnoresPress());
    CHECK(fair.Payed == 0);
    DoubleClick(house, "GetTicket");
    REQUIRE(fair.Payed == 1);
    DoubleClick(house, "Guest1");
    CHECK(guests() == 0);
    DoubleClick(house, "Candidates/Friend");
    CHECK(guests() == 1);
    CHECK(ThingFinder::Find("Guest1"));  // the event's page is back, and stays
}

TEST_CASE("a double click on \"Next\" shows the whole last comment, and doesn't close the comments") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    DAO::Video& video = *Videos::Edited(Videos::OfNewestGame(VideoType::Gameplay))->data;
    video.Save();
    DAO::Video_comment& comment = *DAO::DAOExcel::Video_comment->New();
    comment.Id_video = video.Id;
    comment.Comment = "My aunt, my cousin and the driver of the tram watched this twice, and all want more.";
    comment.Save();
    Ui::ShowScreen(CommentsToRead{&video});
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::VideoComments); }, 3));
    DoubleClick(house, "NextComment");
    house.LiveSeconds(.1f);
    CHECK(Ui::IsScreenActive(EPopup::VideoComments));
    CHECK(ThingFinder::Find("CommentsRead"));
}

TEST_CASE("a double click on \"Next\" books no restaurant and no hall") {
    struct Plan {
        ChannelType channel;
        EPopup screen;
        std::vector<std::string> steps;
    };
    for (const Plan& plan :
         {Plan{ChannelType::Cocina, EPopup::DesafioCocina, {"Date", "Slot1", "Dish5"}},
          Plan{ChannelType::Music,
               EPopup::Concert,
               {"Genre", "Song", "Date", "Ticket", "Next", "Loud Plank", "Next", "AnyName", "Back"}}}) {
        LivingHouse house(plan.channel, 5,
                          {"quiet=1", "house=3", "level=20", "money=9000", "instrument=6", "song=1"});
        Ui::ShowScreen(plan.screen);
        REQUIRE(house.LiveUntil([&] { return Ui::IsScreenActive(plan.screen); }, 3));
        for (const std::string& step : plan.steps) {
            house.LiveSeconds(1);
            CAPTURE(step);
            SceneObject* const thing = ThingFinder::Find(step);
            REQUIRE(thing);
            if (auto* const list = thing->GetComponent<DropDown>())
                list->chosen = 0, list->picked.Raise(0);
            else
                Pointer::Click(*thing);
        }
        CAPTURE(plan.channel);
        DoubleClick(house, "Next");
        CHECK(Ui::IsScreenActive(plan.screen));
        CHECK(house.engine().Money() == 9000);
    }
}

TEST_CASE("a double click on \"+\" asks whom to take along, and buys no ticket") {
    LivingHouse house(
        ChannelType::Gaming, 5,
        {"quiet=1", "house=3", "level=25", "money=9000", "later=20.4", "good_friends=6", "invited=10"});
    Ui::ShowScreen(EPopup::Party);
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::Party); }, 3));
    DoubleClick(house, "Friend3");
    house.LiveSeconds(.1f);
    CHECK(ThingFinder::Find("FriendList"));
    CHECK(house.engine().Money() == 9000);
}

TEST_CASE("a double click on a thing in the house opens its menu, and doesn't close it again") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    Input::FeedPointer(vec2(Screen::Size()) / 2.f);
    int changes = 0;
    for (const bool down : {true, false, true, false}) {
        Input::FeedMouseButton(Input::MouseButton::Left, down);
        house.Frame();
        Pointer::Update();
        if (++changes == 1) FindThing<TDoor>()->ClickedObject({});
        house.LiveSeconds(.25f);  // by slow hands
    }
    CHECK(UISpawner::IsMenuOpen());
}

TEST_CASE("a double click on a list opens it, and doesn't close it again") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    Ui::ShowScreen(EPopup::Friends);
    REQUIRE(house.LiveUntil([] { return ThingFinder::Find("ByRelation"); }, 3));
    DoubleClick(house, "ByRelation");
    CHECK(ThingFinder::Find("ByRelation")->NeedComponent<DropDown>().IsOpen());
}

TEST_CASE("a double click on a fashion house opens it, and buys nothing there") {
    LivingHouse house(ChannelType::Moda, 5, {"quiet=1", "money=900"});
    HouseRules::OpenWebShop(HouseRules::Store::Clothing);
    REQUIRE(house.LiveUntil([] { return ThingFinder::Find("Maison Pocket"); }, 30));
    DoubleClick(house, "Maison Pocket");
    house.LiveSeconds(.6f);
    CHECK(Pointer::IgnoresPress());  // also a slow second click
    CHECK(ThingFinder::Find("Reliable Shirt"));
}

TEST_CASE("a double click on a button of the HUD opens its page, and hits nothing there") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    const auto press = [&](bool down) {
        Input::FeedMouseButton(Input::MouseButton::Left, down);
        house.Frame();
        Pointer::Update();
    };
    std::string problem;
    Input::FeedPointer(ThingFinder::FindSpot("BarCards", problem).value());
    press(true), press(false);
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::CardsAlbum); }, .3f));
    CHECK(Pointer::IgnoresPress());
}

TEST_CASE("a double click on a talent learns one rank") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1", "level=12"});
    Ui::ShowScreen(EPopup::Talents);
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::Talents); }, 3));
    VidstarController& star = *house.engine().vidstar;
    star.data->Talent_points = star.talentPoints = 5;
    UITalentTree& tree = *dynamic_cast<UITalents&>(*UIController::instance->activePopup).activesTalent;
    tree.UpdateData();
    const auto& boxes = tree.talentBoxes;
    const auto twoRanks = std::ranges::find_if(
        boxes, [](const UITalent* box) { return box->CanBeBought() && box->talent->rankMax == 2; });
    REQUIRE(twoRanks != boxes.end());
    DoubleClick(house, (*twoRanks)->GetObject().name);
    CHECK((*twoRanks)->talent->rank == 1);
    CHECK(star.talentPoints == 4);
}

TEST_CASE("a double click in the editor moves one clip and one effect") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    const auto video = Videos::Edited(Videos::OfNewestGame(VideoType::Gameplay));
    house.engine().currentWorkingVideoMaker = video;
    Ui::ShowScreen(EPopup::CreateVideo);
    REQUIRE(house.LiveUntil([] { return ThingFinder::Find("Clips/Clip 1"); }, 3));
    DoubleClick(house, "Clips/Clip 0");
    CHECK(ThingFinder::Find("Clips/Clip 1"));
    DoubleClick(house, "Effects/Effect 0");
    CHECK(ThingFinder::Find("Effects/Effect 1"));
}
