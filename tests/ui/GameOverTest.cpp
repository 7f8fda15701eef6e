// A lost game leads back to its last save, or to the menu.
#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Exam.h"
#include "data/tables/Savegame.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "services/saving/GameSaver.h"
#include "services/saving/SaveThread.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/simulation/video/Videos.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UILoading.h"
#include "ui/popups/UIGenericPopupRival.h"

using namespace platform;

TEST_SUITE_BEGIN("screens");

TEST_CASE("after a lost game one plays on from the last save, unless that one is bankrupt itself") {
    struct Case {
        int unpaid, failed;
        const char* scene;
    };
    for (const auto& [unpaid, failed, scene] :
         {Case{1, 0, "habitacio_tavo_house0"}, Case{2, 0, "main"}, Case{0, 2, "habitacio_tavo_house0"},
          Case{0, 3, "habitacio_tavo_house0"}}) {
        CAPTURE(unpaid);
        CAPTURE(failed);
        LivingHouse house(ChannelType::Gaming);
        house.engine().savegameData->Unpayed = unpaid;
        house.engine().savegameData->Failed_exams = failed;
        GameSaver::SaveGameAuto({});
        house.LiveSeconds(.2f);
        SaveThread::Finish();

        UIController& screens = *UIController::instance;
        screens.ShowGameOver_Money();
        house.LiveSeconds(1);
        screens.popRival->buttonClose->Click();
        REQUIRE(house.LiveUntil([] { return UILoading::instance().IsShowing(); }, 5));
        REQUIRE(house.LiveUntil([] { return !UILoading::instance().IsShowing(); }, 60));
        CHECK(World::Get().GetSceneName() == scene);
        CHECK_FALSE(screens.uiGameOver->IsActive());
        if (!Game::instance) continue;
        CHECK(house.engine().savegameData->Unpayed == 0);
        CHECK(house.engine().savegameData->Failed_exams < 2);  // or the next exam would end it again
        CHECK_FALSE(house.engine().game_paused);
    }
}

TEST_CASE("however a lost game is left, its last good morning is there, and comes first in the menu") {
    LivingHouse house(ChannelType::Gaming);
    house.engine().savegameData->Unpayed = 1;
    auto& saves = SaveGameDataManager::Instance();
    const auto wait = [&] {
        house.LiveSeconds(.2f);
        SaveThread::Finish();
    };
    Game::instance->AutoSave();
    wait();
    const std::string morning = saves.GetSlots().front();
    Game::instance->Save();  // as at a later midnight
    wait();
    REQUIRE(saves.GetSlots().front() != morning);
    const Path file = SaveGameDataManagerPC::getFullFilename(morning);
    const std::string before = Files::Read(file).value();

    house.engine().savegameData->Failed_exams = 3;
    house.engine().CheckShowGameOver();
    CHECK(Game::instance->ForceAutoSave());  // as when the window is closed
    Game::instance->AutoSave();
    Game::instance->Save();
    wait();
    CHECK(Files::Read(file) == before);
    CHECK(saves.GetSlots().front() == morning);

    saves.LoadSlot(morning, [&](bool) { CHECK(GameSaver::StartGameLoaded(morning)); });
    CHECK(DAO::DAOExcel::Savegame->fill().front()->Unpayed == 0);  // as after reading the message
}

TEST_CASE("each good month is kept, also by who failed two exams before leaving school") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=1", "later=30.9", "money=900", "quiet=1"});
    DAO::Exam& last = *DAO::DAOExcel::Exam->New();
    last.Id_savegame = Engine::GetSavegame();
    last.Done = 1;
    last.Mark = 2;
    last.Save();
    house.engine().savegameData->Failed_exams = 2;
    const Path month = SaveGameDataManagerPC::getFullFilename(SaveGameDataManager::autoPrefix +
                                                              GameSaver::GetSaveGameName());
    REQUIRE_FALSE(Files::Exists(month));
    REQUIRE(house.LiveUntil([&] { return house.engine().current_day >= 31; }, 30));
    house.LiveSeconds(2);
    SaveThread::Finish();
    CHECK(Files::Exists(month));
}

TEST_CASE("a lost game waits for a video that the star is filming, but not for one that lies aside") {
    LivingHouse house(ChannelType::Gaming);
    const Engine::Video video = Videos::Edited(Videos::OfNewestGame(VideoType::Gameplay));
    REQUIRE(video->status == VideoMaker::EState::Editing);
    house.engine().savegameData->Unpayed = 2;
    PlayerStateManager& star = house.player();
    star.BeginNow({EOrderActions::OA_CreateVideo, star}, EPlayerStates::PS_Idle, EPlayerActions::PA_None);
    house.engine().CheckShowGameOver();
    CHECK_FALSE(UIController::instance->uiGameOver->IsActive());
    star.PauseCurrentAction();
    house.engine().CheckShowGameOver();
    CHECK(UIController::instance->uiGameOver->IsActive());
}

TEST_CASE("who opens a lost game is told so, and nothing goes on meanwhile") {
    LivingHouse house(ChannelType::Gaming);
    house.engine().savegameData->Unpayed = 2;
    house.GoOnFrom(house.Save());
    const UIController& screens = *UIController::instance;
    CHECK(screens.popRival->isVisible);
    CHECK(screens.uiGameOver->IsActive());
    CHECK(house.engine().game_paused);
    const float now = house.engine().current_day;
    house.LiveSeconds(2);
    CHECK(house.engine().current_day == now);
}  // closing the game while the message is open must work, too

TEST_SUITE_END();
