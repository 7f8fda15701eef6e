#include <doctest/doctest.h>
#include <unistd.h>

#include "data/DAOExcel.h"
#include "data/DatabaseVersionUpdater.h"
#include "data/OldSaveRepair.h"
#include "data/SaveGameDataManagerHelper.h"
#include "data/tables/Action_card_owned.h"
#include "data/tables/Avatar_piece.h"
#include "data/tables/Channel.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Cloth_item_old.h"
#include "data/tables/Cloth_item_old_converter.h"
#include "data/tables/Cloth_owned.h"
#include "data/tables/Course.h"
#include "data/tables/Event.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Music_song_owned.h"
#include "data/tables/Narrativa_pasos.h"
#include "data/tables/Player_data.h"
#include "data/tables/Royalty_data.h"
#include "data/tables/Savegame.h"
#include "data/tables/Situation_card_discovery.h"
#include "data/tables/Social_network_friend.h"
#include "data/tables/Technology_owned.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Files.h"
#include "tests/data/OldSave.h"

using namespace DAO;

namespace {

using Helper = SaveGameDataManagerHelper;

// Adds a row: Make(DAOExcel::Channel, [](Channel& row) { row.Type = 3; });
template <class Table, class Fill>
auto* Make(Link<Table>& table, const Fill& fill) {
    auto* row = table->New();
    fill(*row);
    row->Save();
    return row;
}

struct Folder {
    platform::Path path =
        std::filesystem::temp_directory_path() / ("home-on-air-" + std::to_string(getpid()));
    Folder() { std::filesystem::create_directories(path), Helper::currentSaveGamePath = path / "old.vsg"; }
    ~Folder() { std::filesystem::remove_all(path), Helper::currentSaveGamePath.clear(); }
};

}  // namespace

TEST_SUITE("loading tables") {
    TEST_CASE("a new game, its save and the game loaded from it are the same") {
        DAOExcel::loadGame(DAOExcel::getDefaultDinData());
        REQUIRE(Helper::problem == "");
        CHECK(DAOExcel::Course->size() > 0);
        DAOExcel::Savegame->getByid(1)->Name = "Nova\t&\nfriends";
        Savegame* left = DAOExcel::Savegame->getByid(1);
        const std::string text = DAOExcel::getSaveGameData();

        bool told = false;
        DAOExcel::loadGame(text, [&] { told = true; });
        CHECK(told);
        CHECK(DAOExcel::getSaveGameData() == text);
        CHECK(DAOExcel::Savegame->getByid(1)->Name == "Nova\t&\nfriends");

        // The scene of the previous game still runs for a moment. Its rows must not get into the loaded game.
        left->Name = "Late";
        left->Save();
        CHECK(DAOExcel::getSaveGameData() == text);

        DAOExcel::loadGame({});
        CHECK(DAOExcel::getSaveGameData() == "");
        CHECK(DAOExcel::Course->size() > 0);
    }

    TEST_CASE("a damaged save is refused, and the message says where") {
        const Folder folder;
        const std::string source = Helper::currentSaveGamePath + ":";
        const std::pair<std::string, std::string> damaged[] = {
            {"###Savegame\nId\tMoney\n1\t5", "3: the text ends in the middle of a table"},
            {"###Savegame\nId\tMoney\n1\tfive\n\n", "3: table Savegame: Money is not a number"},
            {"###Savegame\nMoney\n1\n\n", "2: table Savegame: the header names no column Id"},
            {"###Savegame\nId\n" + std::string(200, '\t') + "\n\n",
             "3: table Savegame: more fields than a row can have"},
            {"###Savegame\nId\n9223372036854775807\n\n", " No ids are left in Savegame"},
            {"Dear diary\n\n", " table Savegame: no row, so this is no save of this game"},
            {"###Savegame\nId\tDb_version\n1\t99999\n\n",
             " table Savegame: this save comes from a newer version of the game (99999; this one reads up "
             "to " +
                 std::to_string(DatabaseVersionUpdater::currentVersion) + ")"}};
        for (const auto& [text, problem] : damaged) {
            DAOExcel::loadGame(text);
            CHECK(Helper::problem == source + problem);
            CHECK(DAOExcel::Savegame->size() == 0);
            CHECK(Helper::isFromNewerGame == (problem.find("newer") != problem.npos));
        }
        DAOExcel::loadGame("");
        CHECK(Helper::problem == "");
    }

    TEST_CASE("in an older save, a column it lacks has the value that new rows begin with") {
        DAOExcel::loadGame("###Event\nId\n1\n\n###Savegame\nId\n1\n\n");
        REQUIRE(Helper::problem == "");
        CHECK(DAOExcel::Event->getByid(1)->Drescode_id_style == -1);
        CHECK(DAOExcel::Event->New()->Drescode_id_style == -1);
    }

    TEST_CASE("a save from before fashion gets today's clothes and licences") {
        DAOExcel::createEmpty();
        const auto cloth = [](std::int64_t id, std::int64_t type, std::int64_t model,
                              std::int64_t variation) {
            Make(DAOExcel::Cloth_item, [&](Cloth_item& row) {
                row.Id = id, row.Type = type, row.Model = model, row.Variation = variation;
                row.Color_1 = "one", row.Color_2 = "two";
            });
        };
        cloth(500, 5, 40, 1);
        cloth(501, 2, 41, 3);
        const auto old = [](std::int64_t id, std::int64_t type, const char* colour, std::int64_t becomes) {
            Make(DAOExcel::Cloth_item_old,
                 [&](Cloth_item_old& row) { row.Id = id, row.Type = type, row.Color_hex = colour; });
            Make(DAOExcel::Cloth_item_old_converter,
                 [&](Cloth_item_old_converter& row) { row.Id = id, row.New_fashion_id = becomes; });
        };
        old(1, 5, "331c00", 500);
        old(2, 5, "331C00", 500);
        old(3, 2, "331c00", 501);
        Make(DAOExcel::Royalty_data, [](Royalty_data& row) { row.Id = 2, row.Videos = 3; });
        for (const int id : {1, 2, 3, 77, 77, 0, 0})
            Make(DAOExcel::Cloth_owned, [&](Cloth_owned& row) { row.Id_cloth = id; });
        const auto piece = [](std::int64_t id, std::int64_t slot, std::int64_t model,
                              std::int64_t variation) {
            return Make(DAOExcel::Avatar_piece, [&](Avatar_piece& row) {
                row.Id_cloth = id, row.Enum_type = slot, row.Type = model, row.Variation = variation;
            });
        };
        const Avatar_piece *hair = piece(1, 5, 9, 9), *shirt = piece(3, 9, 9, 9), *alike = piece(0, 2, 41, 8),
                           *bare = piece(0, 9, 0, 0);
        const auto song = [](std::int64_t views, std::int64_t licence) {
            return Make(DAOExcel::Music_song_owned, [&](Music_song_owned& row) {
                row.Remaining_views = views, row.Id_royalty = licence;
            });
        };
        const Music_song_owned *licensed = song(5, 2), *unknown = song(5, 9), *spent = song(0, 2);
        Savegame& save = *Make(DAOExcel::Savegame, [](Savegame& row) { row.Db_version = 10001; });

        // For a save of version 10001, the step that converts clothes is skipped.
        DatabaseVersionUpdater::ChechdatabaseVersion(save);
        CHECK(save.Db_version == DatabaseVersionUpdater::currentVersion);
        CHECK(hair->Id_cloth == 1);
        CHECK((licensed->Remaining_videos == 3 && licensed->Remaining_views == 0));
        CHECK(unknown->Remaining_videos == 2);
        CHECK(spent->Remaining_videos == 0);

        save.Db_version = 10000;
        DatabaseVersionUpdater::ChechdatabaseVersion(save);
        std::vector<std::int64_t> wardrobe;
        for (const Cloth_owned* row : DAOExcel::Cloth_owned->fill()) wardrobe.push_back(row->Id_cloth);
        CHECK(wardrobe == std::vector<std::int64_t>{500, 501, 77, 0, 0});
        CHECK(DAOExcel::Cloth_owned->getByid(1)->Color_1 == "color_black_hair");
        CHECK((hair->Id_cloth == 500 && hair->Type == 40 && hair->Color_1 == "color_black_hair" &&
               hair->Color_2 == ""));
        CHECK((shirt->Id_cloth == 501 && shirt->Enum_type == 2 && shirt->Variation == 3 &&
               shirt->Color_2 == "two"));
        CHECK((alike->Id_cloth == 501 && alike->Variation == 3));
        CHECK(bare->Id_cloth == 0);  // nothing is worn at this place, which is no error
    }

    TEST_CASE("in an older save, whom the story has chosen becomes a friend, and nobody else does") {
        DAOExcel::loadGame(
            "###Friend_data\nId\tVidstar\tRelation\n1\t5\t0\n2\t6\t0\n\n"
            "###Savegame\nId\tDb_version\tId_archienemigo\n1\t10002\t5\n\n");
        REQUIRE(Helper::problem == "");
        CHECK(DAOExcel::Friend_data->getByid(1)->Relation == 2);
        CHECK(DAOExcel::Friend_data->getByid(2)->Relation == 0);
        REQUIRE(DAOExcel::Social_network_friend->size() == 1);
        CHECK(DAOExcel::Social_network_friend->fill().front()->Vidstar_id == 5);
    }

    TEST_CASE("a save of the oldest kind is a database") {
        const Folder folder;
        MakeOldSave(
            Helper::currentSaveGamePath,
            "create table savegame (id, house, money, name, db_version, unknown);"
            "insert into savegame values (1, 3, 2.5, null, 9000, 'x');"
            "create table vidstar (id, name); insert into vidstar values (1, 'Robert''); drop table vidstar; "
            "--');"
            "create table channel (id, id_vidstar, type, contentDesire, bufmodificator);"
            "insert into channel values (1, 1, 0, 'much', 4), (0, 5, 0, 1, 0);"
            "create table video (id, bufmodificator); insert into video values (7, 4);"
            "create table situation_card_discovery (id, id_situation); insert into situation_card_discovery "
            "values (3, 9);"
            "create table technology_owned (id, id_technology, active); insert into technology_owned values "
            "(1, 68, 1);"
            "create table action_card_owned (id, id_savegame, id_card); insert into action_card_owned values "
            "(1, 1, 999);"
            "create view player_data as with recursive n(id) as (select 1 union all select id + 1 from n) "
            "select id from n;");
        const auto before = platform::Files::Read(Helper::currentSaveGamePath);

        DAOExcel::loadGame({}, {}, true);
        REQUIRE(Helper::problem == "");
        CHECK(Helper::lastSlotWasSQLite);
        CHECK(platform::Files::Read(Helper::currentSaveGamePath) == before);
        const Savegame& save = *DAOExcel::Savegame->getByid(1);
        CHECK((save.Money == 2.5f && save.Name == "" &&
               save.Db_version == DatabaseVersionUpdater::currentVersion));
        CHECK(DAOExcel::Vidstar->getByid(1)->Name == "Robert'); drop table vidstar; --");
        const Channel& channel = *DAOExcel::Channel->getByid(1);
        CHECK((channel.ContentDesire == 0 && channel.Bufmodificator == 4));
        CHECK(DAOExcel::Channel->getByid(2)->Id_vidstar == 5);
        CHECK(DAOExcel::Video->getByid(7)->Bufmodificator == 0);
        CHECK(DAOExcel::Situation_card_discovery->getByid(9));
        CHECK(DAOExcel::Player_data->size() == 0);  // a view in the database isn't read as a table

        std::vector<std::int64_t> steps;
        for (const Narrativa_pasos* step : DAOExcel::Narrativa_pasos->fill()) steps.push_back(step->Paso);
        CHECK(steps == std::vector<std::int64_t>{7, 32, 12});
        CHECK(DAOExcel::Technology_owned->getById_technology(68)->Active == 0);
        CHECK(DAOExcel::Technology_owned->getById_technology(69)->Purchasestate == 4);
        CHECK(DAOExcel::Action_card_owned->size() > 0);
        CHECK_FALSE(DAOExcel::Action_card_owned->getById_card(999));
    }

    TEST_CASE("an old save without its star is refused, and a file that is no database leaves all empty") {
        const Folder folder;
        MakeOldSave(Helper::currentSaveGamePath,
                    "create table savegame (id); insert into savegame values (1);");
        DAOExcel::loadGame({}, {}, true);
        CHECK(Helper::problem == "There is no such row or table: Vidstar");
        CHECK(DAOExcel::Course->size() == 0);  // GameSaver refuses a game without courses

        platform::Files::Write(Helper::currentSaveGamePath, "no database");
        DAOExcel::loadGame({}, {}, true);
        CHECK(DAOExcel::Savegame->size() == 0);
    }

    TEST_CASE("a number is found in a list") {
        CHECK(DAOExcel::valueInList(5, "4,5,6"));
        CHECK_FALSE(DAOExcel::valueInList(5, "4, 5"));
        CHECK_FALSE(DAOExcel::valueInList(5, "15"));
        CHECK_FALSE(DAOExcel::valueInList(5, ""));
        CHECK(DAOExcel::valueInList(-3, "-3"));
    }
}
