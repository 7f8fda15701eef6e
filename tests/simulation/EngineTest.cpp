// The engine with no scene around it: a new game, the clock and its ticks, money.
#include <doctest/doctest.h>

#include <chrono>
#include <fstream>

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Savegame.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Time.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Game.h"
#include "simulation/vidstar/VidstarDAO.h"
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
        }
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

        engine.money = 100;
        CHECK(engine.SpendMoney(60));
        CHECK(!engine.SpendMoney(60));
        CHECK(engine.money == 40);
    }

    TEST_CASE("a saved game goes on where it was") {
        NewGame newGame(ChannelType::Music);
        newGame.Run(1.3f);
        newGame.engine().money = 777;
        REQUIRE(newGame.engine().save({}));
        const float day = newGame.engine().current_day;
        const std::size_t people = VidstarDAO::GetOtherVidstars().size();
        const std::string saved = DAOExcel::getSaveGameData();

        newGame.game.StopAllRoutines();
        DAOExcel::loadGame(saved);
        newGame.game.engine = std::make_shared<Engine>();
        newGame.engine().load(Engine::savegame);
        CHECK(!newGame.engine().isBroken);
        CHECK(newGame.engine().current_day == day);
        CHECK(newGame.engine().money == 777);
        CHECK(VidstarDAO::GetOtherVidstars().size() == people);
        CHECK(ChannelDAO::getChannel());
        newGame.Run(1);
        CHECK(newGame.engine().current_day > day + 0.9f);
    }

    // build/unit-tests -tc='many years*' -ns
    TEST_CASE("many years go by as fast as the first" * doctest::skip()) {
        NewGame newGame(ChannelType::Gaming);
        newGame.engine().isBroken = true;  // isn't saved: packing takes longer than a day at this pace
        for (int year = 1; year <= 100; ++year) {
            const auto begin = std::chrono::steady_clock::now();
            newGame.engine().money = 100000;
            newGame.Run(365, 0.6f);
            const std::chrono::duration<double> seconds = std::chrono::steady_clock::now() - begin;
            std::ifstream memory("/proc/self/statm");
            long pages = 0, resident = 0;
            memory >> pages >> resident;
            if (year % 10 == 1)
                MESSAGE("year ", year, ": ", seconds.count() * 1000 / 365, " ms a day, ", resident / 256,
                        " MB");
        }
    }
}
