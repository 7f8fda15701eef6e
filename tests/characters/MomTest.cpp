// Mom comes about school, and leaves the house as her words say.
#include <glm/geometric.hpp>

#include "characters/machine/CharacterMoveTo.h"
#include "characters/people/relations/CastigDAO.h"
#include "data/DAOExcel.h"
#include "data/tables/Castig.h"
#include "data/tables/Exam.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Story.h"
#include "platform/core/Log.h"
#include "platform/space/NavAgent.h"
#include "services/interface/Errands.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/stories/PlannedDay.h"
#include "tests/characters/Company.h"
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
        DAO::Story& promised = *DAO::DAOExcel::Story->New();
        promised.Type = promised.Started = 1;
        promised.Id_savegame = Engine::GetSavegame();
        promised.Finish_date = 100;
        promised.Save();
        ForgetErrors();
        REQUIRE(Visits(house));
        CHECK(house.engine().Money() - before == one.money);
        CHECK(IsMonitorThere() == (one.money > 0));
        CHECK(CastigDAO::GetIsCastigActive(CastigDAO::monitorTaken) == (one.money == 0));
        CHECK((promised.Finish_date > 100) == (one.money == 0));  // no video can be made meanwhile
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
        house.player().CancelAllOrders();  // nobody has to go at once
        LiveUndisturbedUntil(house, [] { return !Game::instance->momReference; }, 60);
        CHECK(house.engine().Money() - before == 50);
    }
}

TEST_CASE("two days after she has looked at the week she pays for it, the more the more was studied") {
    struct Case {
        float hours, money;
        bool isFirstWeek = false;  // nobody has told what she expects
        int lastLook = 0;          // a late one spares the next
        int lessons = 0;           // three are enough for who was tired, too, and four are many
    };
    for (const Case& one : {Case{2, 5},
                            {10, 10},
                            {16, 15},
                            {2, 10, true},
                            {2, 10, false, 3},
                            {2, 10, false, 0, 3},
                            {2, 15, false, 0, 4}}) {
        CAPTURE(one.hours);
        CAPTURE(one.isFirstWeek);
        CAPTURE(one.lastLook);
        CAPTURE(one.lessons);
        LivingHouse house(ChannelType::Gaming, 5, {"day=6.5", "quiet=1"});
        DAO::SaveNumber("mom_told_what_she_expects", !one.isFirstWeek);
        DAO::SaveNumber("day_mom_looked_in", one.lastLook);
        AI_Mom::ComeForTheWeek(one.hours, one.lessons);
        REQUIRE(Visits(house, 20) == !one.lastLook);
        house.GoOnFrom(house.Save());
        const float before = house.engine().Money();
        house.engine().current_day = 8.6f;
        REQUIRE(Visits(house, 120));
        CHECK(house.engine().Money() - before == one.money);
        CHECK_FALSE(LiveUndisturbedUntil(house, [] { return bool(Game::instance->momReference); }, 10));
    }
}

TEST_CASE("nobody is scolded for a week after a pass, or after the first lesson of the next one") {
    using enum EPlayerStates;
    struct Case {
        std::string_view since;
        EPlayerStates scene;
    };
    for (const Case& one :
         {Case{"nothing", PS_Bronca}, {"a lesson", PS_Congratulate}, {"a pass", PS_Congratulate}}) {
        CAPTURE(one.since);
        LivingHouse house(ChannelType::Gaming, 5, {"day=6.5", "quiet=1"});
        DAO::SaveNumber("mom_told_what_she_expects", 1);
        AI_Mom::ComeForTheWeek(0, 0);
        if (one.since == "a lesson") ExamDAO::nextExam->Times_study_week = 1;
        if (one.since == "a pass") {
            ExamDAO::nextExam->Done = 1, ExamDAO::nextExam->Mark = 7;
            ExamDAO::nextExam->Day = 6.4f;
            ExamDAO::ScheduleNewExam(house.engine(), house.engine().current_day);
        }
        const auto isIn = [&](EPlayerStates scene) { return house.player().currentStateEnum == scene; };
        REQUIRE(LiveUndisturbedUntil(house, [&] { return isIn(PS_Bronca) || isIn(PS_Congratulate); }, 60));
        CHECK(isIn(one.scene));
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

TEST_CASE("if nobody is at home until night, she goes and brings the money by day") {
    struct Case {
        std::vector<std::string> settings;
        float money;
    };
    for (const Case& one : {Case{{"hour=20", "quiet=1", "mark=7"}, 25}, {{"hour=20", "quiet=1"}, 5}}) {
        CAPTURE(one.money);
        LivingHouse house(ChannelType::Gaming, 5, one.settings);
        house.player().GetObject().SetActive(false);
        if (one.money == 5) PlannedDay{"day_mom_pays"}.Plan(.1f);
        const float before = house.engine().Money();
        REQUIRE(house.LiveUntil([] { return bool(Game::instance->momReference); }, 60));
        REQUIRE(house.LiveUntil([] { return !Game::instance->momReference; }, 120));
        CHECK(house.engine().Money() == before);
        house.player().GetObject().SetActive(true);
        REQUIRE(Visits(house, 300));
        CHECK(house.engine().Money() - before == one.money);
        CHECK(std::fmod(house.engine().current_day, 1.f) * 24 > 8);
    }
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

TEST_CASE("she brings the monitor back once, also if the game is left while she does") {
    LivingHouse house(ChannelType::Gaming, 5, {"mark=2"});
    const auto isHere = [] { return bool(AI_Mom::Visiting()); };
    REQUIRE(Visits(house));
    REQUIRE(LiveUndisturbedUntil(house, isHere, 200));
    house.LiveSeconds(1);
    house.GoOnFrom(house.Save());
    REQUIRE(LiveUndisturbedUntil(house, IsMonitorThere, 60));
    REQUIRE(LiveUndisturbedUntil(house, [&] { return !isHere(); }, 60));
    CHECK_FALSE(LiveUndisturbedUntil(house, isHere, 20));
    CHECK_FALSE(CastigDAO::GetIsCastigActive(CastigDAO::monitorTaken));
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
        return dynamic_cast<TMonitor*>(thing.Get());  // a hall has none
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
    CHECK(house.engine().vidstar->energy() > 95);  // she didn't wake the star
}

TEST_CASE("she waits for who is in a talk or reads the phone") {
    LivingHouse house(ChannelType::Gaming, 5, {"hour=9", "quiet=1"});
    const auto isHeard = [] { return AI_Mom::Visiting() && AI_Mom::Visiting()->IsInScene(); };
    PlayerStateManager& guest = Invite(house, MakeFriend(EFriendRelation::Friend));
    guest.targetPlayer = &house.player();
    guest.currentOrderQueue = nullptr;
    guest.currentAction = EPlayerActions::PA_Talk_Interaction;  // on the way to say something
    REQUIRE(house.engine().unexpectedIntruders->MakeMomAppearence(AI_Mom::WhatToDo::MONITORING));
    CHECK_FALSE(LiveUndisturbedUntil(house, isHeard, 15));
    Ui::OpenPhone(PhonePage::Main);
    guest.currentAction = EPlayerActions::PA_None;
    CHECK_FALSE(house.LiveUntil(isHeard, 15));
    UIController::instance->Reset();
    CHECK(LiveUndisturbedUntil(house, isHeard, 30));
}

TEST_CASE("she doesn't wait for the end of a chat, which goes on afterwards, also if the game was left") {
    LivingHouse house(ChannelType::Gaming, 5, {"hour=9", "quiet=1"});
    PlayerStateManager& player = house.player();
    player.EnqueueAction(
        OrderQueue(EOrderActions::OA_ChatWithFriend, player, nullptr, &MakeFriend(EFriendRelation::Friend)));
    const auto isChatting = [&] {
        return house.player().currentOrder == EOrderActions::OA_ChatWithFriend &&
               house.player().currentStateEnum == EPlayerStates::PS_ComputerUse;
    };
    const auto isInterrupted = [&] {
        return house.player().actionQueue.size() == 1 && !house.player().actionQueue.front()->isActive;
    };
    for (const bool leavesGame : {false, true}) {
        CAPTURE(leavesGame);
        REQUIRE(LiveUndisturbedUntil(house, isChatting, 20));
        REQUIRE(house.engine().unexpectedIntruders->MakeMomAppearence(AI_Mom::WhatToDo::MONITORING));
        REQUIRE(LiveUndisturbedUntil(house, isInterrupted, 30));
        if (leavesGame) house.GoOnFrom(house.Save());
        CHECK(LiveUndisturbedUntil(house, [&] { return !Game::instance->momReference && isChatting(); }, 90));
    }

    house.player().PauseCurrentAction();  // by the player: it waits for a click
    house.GoOnFrom(house.Save());
    CHECK(isInterrupted());
}

TEST_CASE("she walks round a visitor who stands between her and the player") {
    for (const float before : {.35f, .6f}) {  // metres from the player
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
