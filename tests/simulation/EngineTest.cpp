// The engine with no scene around it: a new game, the clock and its ticks, money.
#include <doctest/doctest.h>

#include <map>

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Moda_shop_owned.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Savegame.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/WeeklyExpenses.h"
#include "simulation/scene/Game.h"
#include "simulation/video/makers/VideoMakerGeneric.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "tests/simulation/DifferenceOfSaves.h"
#include "tests/simulation/NewGame.h"

using DAO::DAOExcel;

TEST_SUITE("engine") {
    TEST_CASE("a new game has a header, a channel and rivals, whatever the channel is about") {
        for (const ChannelType type :
             {ChannelType::Gaming, ChannelType::Moda, ChannelType::Cocina, ChannelType::Music}) {
            CAPTURE(int(type));
            NewGame newGame(type);
            const DAO::Channel* channel = ChannelDAO::getChannel();
            REQUIRE(channel);
            CHECK(channel->Type == int(type));
            CHECK(channel->Subscribers == 0);
            CHECK(VidstarDAO::GetOtherVidstars().size() > 50);
            CHECK(DAOExcel::Savegame->getByid(Engine::savegame));
            for (const DAO::Moda_shop_owned* product : DAOExcel::Moda_shop_owned->fill())
                CHECK(product->Id_savegame == 0);
        }
    }

    TEST_CASE("in a new game, each channel has a name of its own, and none the one that the player chose") {
        const std::string chosen = [] {
            NewGame before(ChannelType::Cocina);
            return std::string(DAOExcel::Channel->fill().front()->Name);
        }();
        Game::newChannelName = chosen;  // which chance gives to a rival again
        NewGame newGame(ChannelType::Cocina);
        std::map<std::string, int> bearers;
        for (const DAO::Channel* channel : DAOExcel::Channel->fill()) ++bearers[channel->Name];
        CHECK(bearers.contains(chosen));
        for (const auto& [name, count] : bearers) CHECK_MESSAGE(count == 1, name);
    }

    TEST_CASE("nothing points at the channel of a game that was left") {
        {
            NewGame left(ChannelType::Music);
        }
        DAOExcel::loadGame({});
        CHECK_FALSE(ChannelDAO::getChannel());
    }

    TEST_CASE("a game that is loaded gets nothing of the channel that was chosen for another one") {
        NewGame newGame(ChannelType::Gaming);
        const std::string saved = newGame.Save();
        Engine::InitialChannelType = ChannelType::Moda;
        newGame.GoOnFrom(saved);
        CHECK(DAOExcel::Moda_shop_owned->fill().empty());
    }

    TEST_CASE("days go by; nobody spends what he doesn't have") {
        NewGame newGame(ChannelType::Gaming);
        Engine& engine = newGame.engine();
        const float begin = engine.current_day;
        int days = 0;
        const platform::Subscription heard = Engine::OnDayUpdated.Subscribe([&] { ++days; });
        newGame.Run(2);
        CHECK(engine.current_day > begin + 1.5f);
        CHECK(days >= 1);

        engine.SetMoney(100);
        CHECK(engine.SpendMoney(60));
        CHECK(!engine.SpendMoney(60));
        CHECK(engine.Money() == 40);
    }

    TEST_CASE("a saved game goes on where it was") {
        NewGame newGame(ChannelType::Music);
        newGame.Run(1.3f);
        newGame.engine().SetMoney(777);
        const float day = newGame.engine().current_day;
        const std::size_t people = VidstarDAO::GetOtherVidstars().size();

        newGame.GoOnFrom(newGame.Save());
        CHECK(!newGame.engine().isBroken);
        CHECK(newGame.engine().current_day == doctest::Approx(day));
        CHECK(newGame.engine().Money() == 777);
        CHECK(VidstarDAO::GetOtherVidstars().size() == people);
        CHECK(ChannelDAO::getChannel());
        newGame.Run(1);
        CHECK(newGame.engine().current_day > day + 0.9f);
    }

    TEST_CASE("a save that has lost its player is refused, and not written over") {
        NewGame newGame(ChannelType::Gaming);
        VidstarDAO::GetVidstarPlayer()->Delete();
        newGame.GoOnFrom(DAOExcel::getSaveGameData());
        CHECK(platform::ErrorCount() == 1);
        platform::ForgetErrors();
        CHECK(newGame.engine().isBroken);
        CHECK_FALSE(newGame.engine().save({}));
    }

    TEST_CASE(
        "rent is taken whatever there is; two months short in a row are counted, a good one clears it") {
        NewGame game(ChannelType::Gaming);
        Engine& engine = game.engine();
        engine.current_house = 1;
        struct Month {
            float firstDayAfter, before, after;
            int unpaid;
        };
        for (const Month& month : {Month{31, 80, 0, 0},
                                   {59, 79, -1, 1},
                                   {90, 200, 120, 0},
                                   {120, 0, -80, 1},
                                   {151, -80, -160, 2}}) {
            CAPTURE(month.firstDayAfter);
            CHECK(WeeklyExpenses::DayOfNextBill() == month.firstDayAfter);
            engine.SetMoney(month.before);
            game.RunUntil(month.firstDayAfter + .5f, 5);
            CHECK(engine.Money() == month.after);
            CHECK(engine.savegameData->Unpayed == month.unpaid);
        }
        CHECK_FALSE(engine.SpendMoney(1));
        CHECK(engine.SpendMoney(0));
    }

    TEST_CASE("whoever is in debt where there are no bills reads on which day that loses the game") {
        NewGame game(ChannelType::Gaming);
        game.engine().SetMoney(-20);
        const float last = WeeklyExpenses::DayDebtEndsGame();
        game.RunUntil(last - .5f, 5);
        CHECK(game.engine().savegameData->Unpayed == 1);
        CHECK(WeeklyExpenses::DayDebtEndsGame() == last);
        game.RunUntil(last + .5f, 5);
        CHECK(game.engine().savegameData->Unpayed == 2);
    }

    TEST_CASE(
        "clothes from the spouse, which the player pays for, are such as the shops sell at this level") {
        NewGame game(ChannelType::Gaming);
        Engine& engine = game.engine();
        engine.SetMoney(100'000);
        engine.vidstar->mainLevel = 10;
        int presents = 0;
        while (const auto present = engine.PurchaseRandomCloth()) {
            REQUIRE(present->Level <= engine.vidstar->GetLevel());
            ++presents;
        }
        CHECK(presents > 0);
    }

    TEST_CASE("a save in which the price of the move included the first rent has no bill before that day") {
        NewGame game(ChannelType::Gaming);
        Engine& engine = game.engine();
        engine.current_house = 1;
        engine.savegameData->Unpayed = 1;
        DAO::SaveNumber("first_bill", 59);
        CHECK(WeeklyExpenses::DayOfNextBill() == 59);
        engine.SetMoney(80);
        game.RunUntil(31.5f, 5);
        CHECK(engine.Money() == 80);
        CHECK(engine.savegameData->Unpayed == 0);
        game.RunUntil(59.5f, 5);
        CHECK(engine.Money() == 0);
        CHECK(WeeklyExpenses::DayOfNextBill() == 90);
    }

    TEST_CASE("the video that somebody works on is the newest that isn't done") {
        using enum VideoMaker::EState;
        NewGame game(ChannelType::Gaming);
        Engine& engine = game.engine();
        const auto video = [&](VideoMaker::EState state) {
            const Engine::Video made = std::make_shared<VideoMakerGeneric>();
            made->data = DAOExcel::Video->New();
            made->data->Id_vidstar = engine.vidstar->GetID();
            made->status = state;
            return made;
        };
        const Engine::Video rendering = video(Rendering), older = video(Editing), newer = video(Recording),
                            waiting = video(WaitingNeeds);
        struct Case {
            std::vector<Engine::Video> list;
            Engine::Video pending, found;
        };
        for (const Case& one :
             {Case{{rendering}, {}, {}}, Case{{older, nullptr, newer, rendering}, {}, newer},
              Case{{older, newer}, older, older}, Case{{}, waiting, {}}, Case{{waiting}, waiting, waiting},
              Case{{waiting, newer}, waiting, newer}}) {
            engine.videoMaker = one.list;
            engine.pendingWorkingVideoMaker = one.pending;
            CHECK(engine.GetMyVidstarWorkingVideo() == one.found);
        }
        engine.videoMaker = {rendering};
        CHECK(engine.IsPlayerVideoPostProducing());
        rendering->data->Id_vidstar += 1;  // now it is somebody else's video
        CHECK_FALSE(engine.IsPlayerVideoPostProducing());
    }

    // Saves around day 120, the midnight after 30 April, because an hour, a day and a month begin then.
    TEST_CASE("a save in the middle of the ticks loses nothing of them, and repeats nothing") {
        constexpr float step = 1 / 60.f, midnight = 120, morning = 120.30514f;
        for (const ChannelType type : {ChannelType::Gaming, ChannelType::Cocina}) {
            NewGame game(type);
            // The second house is the first one that costs rent.
            game.engine().savegameData->House = game.engine().current_house = 1;
            game.engine().SetMoney(1000);
            game.RunUntil(midnight - .5f, 3);
            const std::string evening = game.Save();
            const auto liveOn = [&](std::optional<int> savedAfter) {
                game.GoOnFrom(evening);
                game.RunUntil(midnight, step);
                for (int frame = 0; frame < savedAfter.value_or(0); ++frame) game.Frame(step);
                if (savedAfter) game.GoOnFrom(game.Save());
                game.RunUntil(morning, step);
                return game.Save();
            };
            const std::string unbroken = liveOn({});
            CHECK(game.engine().Money() == 1000 - 4 * 80);
            for (const int frames : {0, 1, 3, 7, 12, 30, 40, 70}) {
                CAPTURE(frames);
                CHECK(DifferenceOfSaves(unbroken, liveOn(frames)) == "");
            }
        }
    }

    TEST_CASE("late in a game, where a save's digits run out, every day still ends exactly once") {
        NewGame game(ChannelType::Gaming);
        game.Save();
        game.engine().savegameData->Current_date = 20000.5f;
        game.GoOnFrom(DAOExcel::getSaveGameData());
        int days = 0;
        const platform::Subscription heard = Engine::OnDayUpdated.Subscribe([&] { ++days; });
        game.RunUntil(20000.996f, .05f);
        game.GoOnFrom(game.Save());
        game.Run(2.5f);
        CHECK(days == 3);
    }
}
