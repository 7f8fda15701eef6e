/*
 * Checks how a table stores its rows: the ids it gives, the places it fills again, the memory it
 * reuses, and how rows are chosen while others come and go. A row is made by New, enters the table
 * with Save and leaves it with Delete, after which it can be saved again. The cases share the
 * static tables of DAOExcel, so each starts with createEmpty.
 */
#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Gaming_game_owned.h"
#include "data/tables/Music_song.h"

using namespace DAO;

namespace {

// An id of 0 leaves the numbering to the table. Another id has to be set before Save, because a
// saved row refuses a change of id.
Gaming_game_owned* Add(std::int64_t id, std::int64_t game = 0) {
    Gaming_game_owned* row = DAOExcel::Gaming_game_owned->New();
    if (id) row->Id = id;
    row->Id_game = game;
    row->Save();
    return row;
}

}  // namespace

TEST_SUITE("tables") {
    TEST_CASE("a row gets the next id, and keeps it") {
        DAOExcel::createEmpty();
        Gaming_game_owned* first = Add(0);
        CHECK(first->Id == 1);
        CHECK(Add(10)->Id == 10);
        CHECK(Add(3)->Id == 3);
        // The next id follows the highest one so far, 10, not the last one added, 3. Clearing the
        // table doesn't start the count again, so 12 comes after it.
        CHECK(Add(0)->Id == 11);
        CHECK_THROWS_AS(first->Id = 1, std::invalid_argument);
        DAOExcel::Gaming_game_owned->clear();
        CHECK(Add(0)->Id == 12);
    }

    TEST_CASE("the place that was left last is taken first") {
        DAOExcel::createEmpty();
        for (int id = 1; id <= 6; ++id) Add(id);
        DAOExcel::Gaming_game_owned->getByid(3)->Delete();
        DAOExcel::Gaming_game_owned->getByid(5)->Delete();
        for (int id = 7; id <= 9; ++id) Add(id);
        // Deleting 3 and then 5 frees the third and fifth places. 7 takes the place of 5, 8 that
        // of 3, and 9 finds none free and goes to the end.
        CHECK(DAOExcel::Gaming_game_owned->GetIdsList() == std::vector<std::int64_t>{1, 2, 8, 4, 7, 6, 9});
        CHECK_FALSE(DAOExcel::Gaming_game_owned->getByid(3));
    }

    TEST_CASE("rows that come and go for years take no more memory; one that came back is left alone") {
        DAOExcel::createEmpty();
        Gaming_game_owned* back = Add(0, 7);
        back->Delete();
        // Saved again after its deletion, this row must no longer be handed out by New; otherwise
        // the loop below would put 9 in place of its 7.
        back->Save();
        std::set<const void*> places;
        for (int i = 0; i < 5000; ++i) {
            Gaming_game_owned* row = DAOExcel::Gaming_game_owned->New();
            // A place used before must come back blank, although the round before left 9 in it.
            REQUIRE(row->Id_game == 0);
            row->Id_game = 9;
            row->Save();
            row->Delete();
            places.insert(row);
        }
        CHECK(places.size() < 1100);
        CHECK(back->Id_game == 7);
    }

    TEST_CASE("rows can be saved and deleted while going through them") {
        DAOExcel::createEmpty();
        for (int id = 1; id <= 40; ++id) Add(0, id % 2);
        // The loop must walk the rows as they were at its start. If it also met the rows added on
        // the way, it would delete them for their Id_game of 2, and fewer than 20 would be left.
        for (Gaming_game_owned* row : DAOExcel::Gaming_game_owned->fill()) {
            if (row->Id_game)
                row->Delete();
            else
                Add(0, 2);
        }
        CHECK(DAOExcel::Gaming_game_owned->fillById_game(0).size() == 20);
        CHECK(DAOExcel::Gaming_game_owned->fillById_game(1).empty());
        CHECK(DAOExcel::Gaming_game_owned->fillById_game(2).size() == 20);
        DAOExcel::Gaming_game_owned->DeleteData();
        CHECK(DAOExcel::Gaming_game_owned->fill().empty());
    }

    TEST_CASE("chosen rows are sorted, shuffled and cut") {
        DAOExcel::createEmpty();
        for (int id = 1; id <= 30; ++id) Add(id, id % 3);
        const auto& table = DAOExcel::Gaming_game_owned;
        const auto zero = [](const Gaming_game_owned& row) { return row.Id_game == 0; };
        // A negative result puts a first: for ids 30 and 3 it is -27, so 30 comes before 3.
        const auto newest = [](const Gaming_game_owned& a, const Gaming_game_owned& b) {
            return int(b.Id - a.Id);
        };
        // A count of 1 cuts the result when there is a filter and no order. With an order all 10
        // matches come back, and without a filter all 30 rows.
        CHECK(table->FillData(zero, {}, 1).size() == 1);
        CHECK(table->FillData(zero, newest, 1).size() == 10);
        CHECK(table->FillData(zero, newest).front()->Id == 30);
        CHECK(table->FillData({}, {}, 1).size() == 30);
        CHECK(table->FillData(zero, newest, 3, true).size() == 3);
        // A comparison that contradicts itself gives some order, but never reads outside the list.
        int turn = 0;
        CHECK(table->FillData({}, [&](auto&, auto&) { return turn++ % 3 - 1; }).size() == 30);
    }

    TEST_CASE("what isn't there throws when it is used, and a row of another game changes nothing") {
        DAOExcel::createEmpty();
        CHECK_THROWS_WITH(DAOExcel::Music_song->getByid(4)->Price = 1,
                          "There is no such row or table: Music_song");
        // Made without New, this row belongs to no table, so Save throws.
        Gaming_game_owned alone;
        CHECK_THROWS(alone.Save());
        CHECK_FALSE(DAOExcel::Game_balance->low_energy);
    }
}
