// Loads thousands of damaged files: none may crash the game, or alarm the sanitizers in a build with them
// (SANITIZE=1 BUILD_DIR=build-san scripts/build.sh).
#include <doctest/doctest.h>
#include <unistd.h>

#include "data/CDAOList.h"
#include "data/DAOExcel.h"
#include "data/DatabaseVersionUpdater.h"
#include "data/SaveGameDataManagerHelper.h"
#include "data/TableStore.h"
#include "data/tables/Savegame.h"
#include "platform/core/Files.h"
#include "platform/core/Random.h"
#include "tests/data/OldSave.h"

using namespace DAO;

namespace {

#if __has_feature(address_sanitizer)
constexpr int thoroughness = 20;
#else
constexpr int thoroughness = 1;
#endif

std::string Damage(std::string text, platform::Random& chance) {
    static constexpr std::string_view bits[] = {"\t",
                                                "\n",
                                                "\r",
                                                "###",
                                                "\n###Savegame\n",
                                                "-",
                                                "9999999999999999999999",
                                                "1e999",
                                                std::string_view("\0", 1),
                                                "\xff",
                                                "nan",
                                                ",,",
                                                "\t\t\t\t\t\t\t\t"};
    for (int times = chance.Range(1, 6); times > 0; --times) {
        const std::size_t at = chance.Index(text.size() + 1), length = chance.Index(40);
        switch (chance.Range(0, 5)) {
            case 0:
                text.resize(at);
                break;
            case 1:
                text.erase(at, length);
                break;
            case 2:
                text.insert(at, bits[chance.Index(std::size(bits))]);
                break;
            case 3:
                text.insert(at, text.substr(chance.Index(text.size() + 1), length));
                break;
            case 4:
                if (at < text.size()) text[at] = char(chance.Next());
                break;
        }
    }
    return text;
}

const std::string whole =
    "###Player_data\nId\tName_field\tValue_field\n1\troyalty_level\t2\n2\tmotto\tStay a moment\n\n"
    "###Savegame\nId\tCurrent_date\tSave_date\tName\tMoney\tHouse\tDb_version\n1\t12.5\t2021-03-05T14:07:"
    "09\tNova\t1.5E+07\t0\t9999\n\n"
    "###Situation_card_discovery\nId\n4\n9\n\n";

}  // namespace

TEST_SUITE("damaged tables") {
    TEST_CASE("texts") {
        platform::Random chance(7);
        for (int round = 0; round < 3000 * thoroughness; ++round) {
            const std::string damaged = Damage(whole, chance);
            CDAOList list;
            try {
                list.parse(damaged, "damaged");
            } catch (const std::exception&) {
                continue;
            }
            // The rows that could be read must stay the same when they are written and read again.
            const std::string text = list.formatData();
            CDAOList again;
            again.parse(text, "again");
            REQUIRE_MESSAGE(again.formatData() == text, damaged);
        }
        for (int round = 0; round < 30 * thoroughness; ++round) DAOExcel::loadGame(Damage(whole, chance));
        DAOExcel::loadGame(whole);
        CHECK(SaveGameDataManagerHelper::problem == "");
        CHECK(DAOExcel::Savegame->getByid(1)->Db_version == DatabaseVersionUpdater::currentVersion);
    }

    TEST_CASE("databases") {
        const platform::Path file =
            std::filesystem::temp_directory_path() / ("home-on-air-damage-" + std::to_string(getpid()));
        SaveGameDataManagerHelper::currentSaveGamePath = file;
        MakeOldSave(
            file,
            "create table savegame (id integer primary key, house int, name text, money real);"
            "insert into savegame values (1, 2, 'Nova', 12.5);"
            "create table vidstar (id, name); insert into vidstar values (1, 'Nova'), (2, 'Biscuit');"
            "create table channel (id, id_vidstar, type); insert into channel values (1, 1, 4);"
            "create table video (id, title); insert into video values (1, 'Soup'), (2, 'More soup');");
        const std::string database = platform::Files::Read(file).value();
        platform::Random chance(8);
        for (int round = 0; round < 50 * thoroughness; ++round) {
            std::string damaged = database;
            for (int times = chance.Range(1, 30); times > 0; --times)
                damaged[chance.Index(damaged.size())] = char(chance.Next());
            if (round % 5 == 0) damaged.resize(chance.Index(damaged.size()));
            platform::Files::Write(file, damaged);
            DAOExcel::loadGame({}, {}, true);
        }
        SaveGameDataManagerHelper::currentSaveGamePath.clear();
        std::filesystem::remove(file);
    }
}
