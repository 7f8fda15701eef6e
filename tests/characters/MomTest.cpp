// Mom's visits: she looks at studies and marks, pays for them, or takes the monitor away for a while.
#include <glm/geometric.hpp>

#include "characters/machine/CharacterMoveTo.h"
#include "characters/people/relations/CastigDAO.h"
#include "characters/people/visitors/MomSays.h"
#include "data/DAOExcel.h"
#include "data/tables/Castig.h"
#include "data/tables/Exam.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "platform/core/Log.h"
#include "platform/input/Input.h"
#include "platform/space/NavAgent.h"
#include "services/interface/Errands.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/stories/PlannedDay.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/vidstar/TalentTree.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "tests/characters/Company.h"
#include "tests/simulation/Listener.h"
#include "tests/world/GoingOut.h"
#include "ui/tutorial/UITutorial.h"
#include "world/objects/computer/TMonitor.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/furniture/TShelvesBooks.h"

using namespace platform;

namespace {

bool Visits(LivingHouse& house, float seconds = 60) {
    return LiveUndisturbedUntil(
               house, [] { return bool(Game::instance->momReference); }, seconds) &&
           LiveUndisturbedUntil(house, [] { return !Game::instance->momReference; }, seconds);
}

bool IsMonitorThere() {
    return FindThing<TMonitor>([](TMonitor& one) { return one.GetObject().IsActive(); });
}

}  // namespace

TEST_SUITE_BEGIN("mom");

TEST_CASE("a mark brings money, or costs the monitor") {
    struct Case {
        std::string mark;
        float money;
    };
    for (const Case& one : {Case{"mark=4", 0}, {"mark=5", 25}, {"mark=7", 25}, {"mark=8", 50}}) {
        INFO(one.mark);
        LivingHouse house(ChannelType::Gaming, 5, {one.mark});
        const float before = house.engine().Money();
        ForgetErrors();
        REQUIRE(Visits(house));
        CHECK(house.engine().Money() - before == one.money);
        CHECK(IsMonitorThere() == (one.money > 0));
        CHECK(CastigDAO::GetIsCastigActive(CastigDAO::monitorTaken) == (one.money == 0));
        CHECK(ErrorCount() == 0);
    }
}

TEST_CASE("whoever moves out while she comes with money for a mark gets it once") {
    using enum EPlayerStates;
    for (const EPlayerStates met : {PS_Walk, PS_Congratulate}) {
        CAPTURE(NameOf(met));
        LivingHouse house(ChannelType::Gaming, 5, {"mark=8"});
        const float before = house.engine().Money();
        REQUIRE(LiveUndisturbedUntil(
            house,
            [&] {
                return Game::instance->momReference && Game::instance->momReference->currentStateEnum == met;
            },
            60));
        Game::instance->ChangeHouse(-1);
        house.player().CancelAllOrders();  // the star stays at home for now
        LiveUndisturbedUntil(house, [] { return !Game::instance->momReference; }, 60);
        CHECK(house.engine().Money() - before == 50);
    }
}

TEST_CASE("whoever moves out before she has paid for the week gets that money at the door, once") {
    for (const bool isOnHerWay : {false, true}) {
        CAPTURE(isOnHerWay);
        LivingHouse house(ChannelType::Gaming, 5, {"day=6.5", "quiet=1"});
        AI_Mom::ComeForTheWeek(12, 0);
        REQUIRE(Visits(house, 20));
        const float before = house.engine().Money();
        if (isOnHerWay) {
            house.engine().current_day = 8.6f;
            REQUIRE(LiveUndisturbedUntil(house, [] { return bool(AI_Mom::Visiting()); }, 120));
        }
        Game::instance->ChangeHouse(-1);
        house.player().CancelAllOrders();  // the star stays at home for now
        LiveUndisturbedUntil(house, [&] { return house.engine().Money() > before + 10; }, 60);
        CHECK(house.engine().Money() - before == 10);
    }
}

TEST_CASE("whoever has paid for the first move hears no more about the school week") {
    enum Mom { StaysAway, Comes, WalksToTheStar };
    for (const Mom mom : {StaysAway, Comes, WalksToTheStar}) {
        CAPTURE(int(mom));
        LivingHouse house(ChannelType::Gaming, 5, {mom == StaysAway ? "day=6.1" : "day=6.5", "quiet=1"});
        AI_Mom::ComeForTheWeek(2, 0);  // at night, she waits until the morning
        const auto isThere = [mom] {
            const Game::Character& body = Game::instance->momReference;
            return AI_Mom::Visiting() &&
                   (mom == Comes || body->currentAction == EPlayerActions::PA_Bronca_Interaction);
        };
        if (mom != StaysAway) REQUIRE(LiveUndisturbedUntil(house, isThere, 40));
        Game::instance->ChangeHouse(-1);
        house.player().CancelAllOrders();  // the star stays at home for now
        CHECK_FALSE(LiveUndisturbedUntil(
            house, [&] { return house.player().currentStateEnum == EPlayerStates::PS_Bronca; }, 60));
    }
}

TEST_CASE("two days after she has looked at the week she pays for it, the more the more was studied") {
    struct Case {
        float hours, money;
        int lessons = 0;  // 3 in a week are enough, however few hours they took
    };
    for (const Case& one : {Case{2, 5}, {10, 10}, {16, 15}, {2, 10, 3}}) {
        CAPTURE(one.hours);
        CAPTURE(one.lessons);
        LivingHouse house(ChannelType::Gaming, 5, {"day=6.5", "quiet=1"});
        AI_Mom::ComeForTheWeek(one.hours, one.lessons);
        REQUIRE(Visits(house, 20));
        house.GoOnFrom(house.Save());
        const float before = house.engine().Money();
        house.engine().current_day = 8.6f;
        REQUIRE(Visits(house, 120));
        CHECK(house.engine().Money() - before == one.money);
        CHECK_FALSE(LiveUndisturbedUntil(house, [] { return bool(Game::instance->momReference); }, 10));
    }
}

TEST_CASE("she also pays for a week that ends while the player dances") {
    LivingHouse house(ChannelType::Gaming, 5, {"day=5.9", "quiet=1", "level=4", "event=1"});
    REQUIRE(LiveUntilScene(house, "discoteca"));
    ExamDAO::nextExam->Hours_study_week = 16;
    REQUIRE(house.LiveUntil([&] { return house.engine().last_week == 1; }, 900));
    house.LiveSeconds(1);
    CHECK(DAO::SavedNumber("week_mom_pays_for") == 16000);
}

TEST_CASE("she never says the same two weeks running, also if the game was left in between") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    using Speech = void (*)();
    for (const Speech speak : {Speech([] { MomSays::AboutTheWeek(false, false); }),
                               Speech([] { MomSays::HereIsYourAllowance(10, 10); })}) {
        std::vector<std::string> before;
        for (int week = 0; week < 12; ++week) {
            Listener player(house);
            speak();
            player.Listen();
            CHECK(player.heard != before);
            before = player.heard;
            if (week == 6) house.GoOnFrom(house.Save());
        }
    }
}

TEST_CASE("an idle week is scolded, also after the first lesson of the next one, but not after a pass") {
    using enum EPlayerStates;
    for (const bool hasPassed : {false, true}) {
        CAPTURE(hasPassed);
        LivingHouse house(ChannelType::Gaming, 5, {"day=6.5", "quiet=1"});
        AI_Mom::ComeForTheWeek(0, 0);
        ExamDAO::nextExam->Times_study_week = 1;
        if (hasPassed) {
            ExamDAO::nextExam->Done = 1, ExamDAO::nextExam->Mark = 7;
            ExamDAO::nextExam->Day = 6.4f;
            ExamDAO::ScheduleNewExam(house.engine(), house.engine().current_day);
        }
        const auto isIn = [&](EPlayerStates scene) { return house.player().currentStateEnum == scene; };
        REQUIRE(LiveUndisturbedUntil(house, [&] { return isIn(PS_Bronca) || isIn(PS_Congratulate); }, 60));
        CHECK(isIn(hasPassed ? PS_Congratulate : PS_Bronca));
        REQUIRE(LiveUndisturbedUntil(house, [] { return !Game::instance->momReference; }, 60));
        CHECK_FALSE(LiveUndisturbedUntil(house, [&] { return isIn(PS_Bronca); }, 20));
    }
}

TEST_CASE("nobody is visited by her at night: she comes in the morning") {
    LivingHouse house(ChannelType::Gaming, 5, {"day=6.9", "quiet=1"});
    SUBCASE("to look at the week") {
        AI_Mom::ComeForTheWeek(12, 0);
    }
    SUBCASE("with pocket money") {
        PlannedDay{"day_mom_pays"}.Plan(6.5f);
    }
    REQUIRE(LiveUndisturbedUntil(house, [] { return bool(Game::instance->momReference); }, 120));
    CHECK(house.engine().current_day > 7 + 8.f / 24);
}

TEST_CASE("she gets through to somebody who has just begun to think about a video") {
    LivingHouse house(ChannelType::Gaming, 5, {"mark=2"});
    REQUIRE(house.LiveUntil([&] { return house.player().currentStateEnum == EPlayerStates::PS_Bronca; }, 90));
    house.player().AnimatorSetTrigger("stand_think");
    CHECK(house.LiveUntil([&] { return house.player().currentStateEnum != EPlayerStates::PS_Bronca; }, 30));
}

TEST_CASE("when she takes the monitor, the lesson about shopping with it is over") {
    LivingHouse house(ChannelType::Gaming, 5, {"mark=2", "lesson=Decoracion"});
    REQUIRE(house.LiveUntil([] { return Tutorial::IsRunning(PostTutorial::Decoracion); }, 5));
    UITutorial::Get()->ButtonPopupOK();
    REQUIRE(LiveUndisturbedUntil(house, [] { return !IsMonitorThere(); }, 90));
    CHECK(house.LiveUntil([] { return !Tutorial::IsRunning(); }, 2));
    CHECK(Tutorial::IsPostTutorialfinished(PostTutorial::Decoracion));
}

TEST_CASE("the monitor stays away through a save, and she brings it back; the lesson in shopping waits") {
    LivingHouse house(ChannelType::Gaming, 5, {"mark=2", "untaught=Decoracion"});
    ForgetErrors();
    REQUIRE(Visits(house));
    house.GoOnFrom(house.Save());
    CHECK_FALSE(IsMonitorThere());
    CHECK_FALSE(Tutorial::StartPostTutorial(PostTutorial::Decoracion));
    REQUIRE(
        LiveUndisturbedUntil(house, [] { return IsMonitorThere() && !TechnologyDAO::GetTechHasMom(); }, 200));
    CHECK(LiveUndisturbedUntil(house, [] { return Tutorial::IsRunning(PostTutorial::Decoracion); }, 60));
    Tutorial::SkipTutorial();
    CHECK(LiveUndisturbedUntil(
        house, [] { return !CastigDAO::GetIsCastigActive(CastigDAO::monitorTaken); }, 60));
    CHECK(LiveUndisturbedUntil(
        house, [&] { return !Game::instance->momReference && IsFree(house.player()); }, 30));
    CHECK(ErrorCount() == 0);
}

TEST_CASE("she brings the monitor back once, also if the game is left while she does, or just after") {
    for (const bool hasBroughtIt : {false, true}) {
        CAPTURE(hasBroughtIt);
        LivingHouse house(ChannelType::Gaming, 5, {"mark=2"});
        const auto isHere = [] { return bool(AI_Mom::Visiting()); };
        REQUIRE(Visits(house));
        REQUIRE(LiveUndisturbedUntil(house, isHere, 200));
        if (hasBroughtIt)
            REQUIRE(LiveUndisturbedUntil(house, [] { return !TechnologyDAO::GetTechHasMom(); }, 60));
        else
            house.LiveSeconds(1);
        house.GoOnFrom(house.Save());
        REQUIRE(LiveUndisturbedUntil(house, IsMonitorThere, 60));
        REQUIRE(LiveUndisturbedUntil(house, [&] { return !isHere(); }, 60));
        CHECK_FALSE(LiveUndisturbedUntil(house, isHere, 20));
        CHECK_FALSE(CastigDAO::GetIsCastigActive(CastigDAO::monitorTaken));
    }
}

TEST_CASE("whoever is invited to film elsewhere waits for the monitor first, and goes afterwards") {
    LivingHouse house(ChannelType::Gaming, 5, {"mark=2", "quiet=1"});
    REQUIRE(Visits(house));
    VidstarController& star = *house.engine().vidstar;
    house.engine().talentController->talentTree->talentsData.at(TalentTree::TalentType::Capitulos).rank = 1;
    star.setAction(VidstarAction::Idle);  // the invitation was accepted before the waiting began
    house.engine()
        .storyFactory->createStory(*StoryDAO::GetStoryData(EStoryType::MakeVideoOutside), -1, nullptr, false)
        ->AcceptStory();
    const auto does = [&](VidstarAction action) { return star.action() == action; };
    REQUIRE(LiveUndisturbedUntil(house, [&] { return does(VidstarAction::Walking); }, 5));
    CHECK(LiveUndisturbedUntil(house, [&] { return does(VidstarAction::WaitingForPC); }, 5));
    CHECK(LiveUndisturbedUntil(house, [&] { return does(VidstarAction::VideoOutside); }, 200));
    CHECK(IsMonitorThere());
}

TEST_CASE("an evening waits for the monitor, also if the player is too busy to hear that she took it") {
    LivingHouse house(ChannelType::Gaming, 5, {"mark=2", "hour=12", "quiet=1"});
    int frames = 0;
    const auto isBusyUntil = [&](const std::function<bool()>& isSo, float seconds) {
        return house.LiveUntil(
            [&] {
                Input::FeedPointer({300.f + float(++frames % 60), 300});  // nothing opens under a moving hand
                return isSo();
            },
            seconds);
    };
    REQUIRE(isBusyUntil([] { return !IsMonitorThere(); }, 90));
    Evening(garageFair);
    const auto leaves = [&] {
        if (frames % 90 == 0 && IsAtHome()) AgreeToAll();  // at the wardrobe
        return !Loader::IsInHouse();
    };
    CHECK(isBusyUntil(leaves, 300));
    CHECK_FALSE(CastigDAO::GetIsCastigActive(CastigDAO::monitorTaken));
}

TEST_CASE(
    "an evening that has waited almost four days for the monitor takes place, whenever the game is left") {
    enum Left { Waiting, OnceItIsBack, AtTheFair };
    for (const Left left : {Waiting, OnceItIsBack, AtTheFair}) {
        CAPTURE(int(left));
        LivingHouse house(ChannelType::Gaming, 5, {"mark=2", "hour=12", "quiet=1"});
        REQUIRE(Visits(house));
        DAO::Event& evening = Evening(garageFair);
        CastigDAO::AddCastig(CastigDAO::monitorTaken, house.engine().current_day + .3f);
        evening.Day -= 3.6f;
        const std::int64_t id = evening.Id;
        const auto isBack = [] { return !CastigDAO::GetIsCastigActive(CastigDAO::monitorTaken); };
        if (left == OnceItIsBack) REQUIRE(LiveUndisturbedUntil(house, isBack, 200));
        if (left == AtTheFair) REQUIRE(LiveUntilScene(house, "convenciones1", 200));
        house.GoOnFrom(house.Save());
        CHECK(LiveUntilScene(house, "convenciones1", 200));
        CHECK(EventDAO::GetEvent(id)->Assisted == 1);
    }
}

TEST_CASE("a friend's evening that has waited almost four days for the monitor still takes place") {
    LivingHouse house(ChannelType::Gaming, 5, {"mark=2", "hour=18", "quiet=1", "good_friends=1"});
    REQUIRE(Visits(house));
    Engine& engine = house.engine();
    engine.vidstar->setAction(VidstarAction::Idle);  // the invitation was accepted before the waiting began
    const auto& invitation = *StoryDAO::GetStoryData(EStoryType::EventCinemaParty);
    engine.storyFactory->createStory(invitation, -1, nullptr, false)->AcceptStory();
    DAO::Story& accepted = *StoryDAO::GetLastStory(invitation.Id);
    DAO::Event& evening = *EventDAO::GetEvent(accepted.Param3);
    CastigDAO::AddCastig(CastigDAO::monitorTaken, engine.current_day + .3f);
    evening.Day = accepted.Finish_date = evening.Day - 3.6f;
    CHECK(LiveUntilScene(house, "discoteca", 200));
}

TEST_CASE("a game that is loaded just after her return is still punished, and gets its monitor back") {
    LivingHouse house(ChannelType::Gaming, 5, {"mark=2"});
    REQUIRE(Visits(house));
    const auto punished = house.Save();
    CastigDAO::RemoveCastig(CastigDAO::activeCastigs.at(0)->Id);
    house.GoOnFrom(punished);
    CastigDAO::Update(house.engine().current_day);
    REQUIRE(CastigDAO::GetIsCastigActive(CastigDAO::monitorTaken));
    CHECK(LiveUndisturbedUntil(house, IsMonitorThere, 200));
}

TEST_CASE("a punishment that runs out while the player is away leaves the monitor at home") {
    LivingHouse house(ChannelType::Gaming, 5, {"mark=2"});
    REQUIRE(Visits(house));
    std::erase_if(Game::instance->tObjects, [](const Ref<TObject>& thing) {
        return dynamic_cast<TMonitor*>(thing.Get());  // as in a hall, which has none
    });
    CastigDAO::Update(house.engine().current_day + 20);
    house.GoOnFrom(house.Save());
    CHECK(IsMonitorThere());
}

TEST_CASE("whenever the player turns away from her, she has her say and goes") {
    LivingHouse house(ChannelType::Gaming);
    ForgetErrors();
    for (float seconds = 0; seconds < 7; seconds += .7f) {
        CAPTURE(seconds);
        house.engine().vidstar->SetEnergy(90);
        house.engine().vidstar->SetHunger(100);
        REQUIRE(house.engine().unexpectedIntruders->MakeMomAppearence(AI_Mom::WhatToDo::MONITORING));
        house.LiveSeconds(seconds);
        house.Order(EOrderActions::OA_Rest, FindThing<TBed>());
        REQUIRE(LiveUndisturbedUntil(
            house, [&] { return !Game::instance->momReference && IsFree(house.player()); }, 90));
    }
    CHECK(ErrorCount() == 0);
}

TEST_CASE("whoever always has something to do hears her between two orders, and then goes on") {
    using enum EOrderActions;
    LivingHouse house(ChannelType::Gaming, 5, {"hour=9", "quiet=1", "energy=70"});
    PlayerStateManager& player = house.player();
    REQUIRE(house.Order(OA_Rest, FindThing<TBed>()));
    REQUIRE(house.LiveUntil([&] { return player.currentStateEnum == EPlayerStates::PS_BedUse; }, 20));
    REQUIRE(house.engine().unexpectedIntruders->MakeMomAppearence(AI_Mom::WhatToDo::WEEKLY_PAY));
    REQUIRE(house.Order(OA_Study, FindThing<TShelvesBooks>()));
    const float before = house.engine().Money();
    CHECK(LiveUndisturbedUntil(
        house,
        [&] {
            CHECK((player.currentOrder != OA_Study || house.engine().Money() > before));
            return player.currentOrder == OA_Study;
        },
        200));
    CHECK(house.engine().vidstar->energy() > 95);  // Mom didn't wake the star
}

TEST_CASE("an evening that begins while she scolds doesn't draw the scolding out") {
    LivingHouse house(ChannelType::Gaming, 5, {"studied=2"});
    const auto isScolded = [&] { return house.player().currentStateEnum == EPlayerStates::PS_Bronca; };
    REQUIRE(house.LiveUntil(isScolded, 60));
    house.engine().events->letsParty(Evening(garageFair));
    REQUIRE(house.player().IsOrderEnqueued(EOrderActions::OA_GoParty));
    CHECK(house.LiveUntil([&] { return !isScolded(); }, 10));
}

TEST_CASE("she waits for who is in a talk or reads the phone") {
    LivingHouse house(ChannelType::Gaming, 5, {"hour=9", "quiet=1"});
    const auto isHeard = [] { return AI_Mom::Visiting() && AI_Mom::Visiting()->IsInScene(); };
    PlayerStateManager& guest = Invite(house, MakeFriend(EFriendRelation::Friend));
    guest.targetPlayer = &house.player();
    guest.BeginNow({EOrderActions::OA_None, guest}, EPlayerStates::PS_Idle,
                   EPlayerActions::PA_Talk_Interaction);  // the guest is coming for a talk
    REQUIRE(house.engine().unexpectedIntruders->MakeMomAppearence(AI_Mom::WhatToDo::MONITORING));
    CHECK_FALSE(LiveUndisturbedUntil(house, isHeard, 15));
    Ui::OpenPhone(PhonePage::Main);
    guest.EndAction();
    CHECK_FALSE(house.LiveUntil(isHeard, 15));
    UIController::instance->Reset();
    CHECK(LiveUndisturbedUntil(house, isHeard, 30));
}

TEST_CASE("she is still known to be here after a guest has gone home") {
    LivingHouse house(ChannelType::Gaming, 5, {"hour=9", "quiet=1"});
    const Ref<PlayerStateManager> guest = &Invite(house, MakeFriend(EFriendRelation::Friend));
    UnexpectedIntruders& visits = *house.engine().unexpectedIntruders;
    REQUIRE(visits.MakeMomAppearence(AI_Mom::WhatToDo::MONITORING));
    guest->BeginNow({EOrderActions::OA_None, guest}, EPlayerStates::PS_ExitHouse,
                    EPlayerActions::PA_ExitHouse);
    guest->ChangeState(EPlayerStates::PS_ExitHouse);
    REQUIRE(LiveUndisturbedUntil(house, [&] { return !guest; }, 30));
    REQUIRE(Game::instance->momReference);
    CHECK(visits.IsThereIntruder());
    CHECK(LiveUndisturbedUntil(house, [&] { return !visits.IsThereIntruder(); }, 120));
}

TEST_CASE("she walks round a visitor who stands between her and the player") {
    for (const float before : {.35f, .6f}) {  // metres between visitor and player
        CAPTURE(before);
        LivingHouse house(ChannelType::Moda, 5, {"quiet=1", "hour=9"});
        Game& game = *Game::instance;
        game.StartRoutine(game.SpawnPlayer(VidstarDAO::GetOtherVidstars()[0], "AI_Talk", -1, -1, {}));
        const auto waits = [&] { return game.friends.size() == 1 && IsFree(*game.friends[0]); };
        REQUIRE(house.LiveUntil(waits, 30));
        const SceneObject& visitor = game.friends[0]->GetObject();
        const vec3 star = house.player().GetObject().GetPosition();
        const vec3 way = glm::normalize(visitor.GetPosition() - star);
        game.friends[0]->chrMoveto->agent->Warp(star + before * way);
        REQUIRE(house.engine().unexpectedIntruders->MakeMomAppearence(AI_Mom::WhatToDo::MONITORING));
        const auto isHeard = [] { return AI_Mom::Visiting() && AI_Mom::Visiting()->IsInScene(); };
        REQUIRE(LiveUndisturbedUntil(house, isHeard, 60));
        house.LiveSeconds(1);
        CHECK(glm::distance(game.momReference->GetObject().GetPosition(), visitor.GetPosition()) > .5f);
    }
}

TEST_CASE("she cleans and goes; with something to say, she puts the sponge away first") {
    LivingHouse house(ChannelType::Gaming);
    const auto isIn = [](EPlayerStates state) {
        return [state] {
            return Game::instance->momReference && Game::instance->momReference->currentStateEnum == state;
        };
    };
    ForgetErrors();
    Game::instance->AppearMomClean();
    REQUIRE(house.LiveUntil(isIn(EPlayerStates::PS_Clean), 20));
    REQUIRE(Visits(house));
    Game::instance->AppearMomClean();
    REQUIRE(house.LiveUntil(isIn(EPlayerStates::PS_Clean), 20));
    AI_Mom::numHoursStudy = 10;
    REQUIRE(house.engine().unexpectedIntruders->MakeMomAppearence(AI_Mom::WhatToDo::MONITORING));
    CHECK(house.LiveUntil(isIn(EPlayerStates::PS_Congratulate), 30));
    CHECK(Visits(house));
    CHECK(ErrorCount() == 0);
}

TEST_SUITE_END();
