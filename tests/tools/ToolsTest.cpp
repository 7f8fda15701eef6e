// The tools for developers: the log over the running game, and the catalogue of clothes.
#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Cloth_item.h"
#include "platform/core/Text.h"
#include "tests/services/DataFolder.h"
#include "tools/clothes/ClothCatalogue.h"
#include "tools/debug/OnScreenLog.h"

TEST_SUITE_BEGIN("tools");

TEST_CASE("the log over the game keeps its last lines, and each stays one line") {
    OnScreenLog::log.clear();
    OnScreenLog::msgCount = 0;
    OnScreenLog::Add("a\r\nb");
    CHECK(OnScreenLog::log.back() == "a  b");
    for (int line = 2; line <= OnScreenLog::maxLines + 1; ++line) OnScreenLog::Add(platform::Join(line));
    CHECK(OnScreenLog::log.size() == OnScreenLog::maxLines);
    CHECK(OnScreenLog::log.front() == "2");
}

TEST_CASE("a garment's column takes only what it can hold, and the others keep theirs") {
    ClothCatalogue::Load();
    DAO::Cloth_item& garment = ClothCatalogue::Add();
    CHECK(ClothCatalogue::Change(garment, "price", "12.5"));
    CHECK(ClothCatalogue::Change(garment, "Order", "12"));
    CHECK_FALSE(ClothCatalogue::Change(garment, "order", "12a"));
    CHECK_FALSE(ClothCatalogue::Change(garment, "price", ""));
    CHECK(ClothCatalogue::Change(garment, "title", "Coat\tof many tabs"));
    CHECK_FALSE(ClothCatalogue::Change(garment, "style_2", "Boho"));
    CHECK_FALSE(ClothCatalogue::Change(garment, "id", "1"));
    CHECK(garment.Price == 12.5f);
    CHECK(garment.Order == 12);
    CHECK(ClothCatalogue::ValueOf(garment, "title") == "Coat of many tabs");
    CHECK(ClothCatalogue::ValueOf(garment, "season").empty());
}

TEST_CASE("the tools for clothes go on with what an earlier session saved") {
    const DataFolder folder;
    DAO::DAOExcel::loadGame({});  // the first session
    ClothCatalogue::Load();
    DAO::Cloth_item& garment = ClothCatalogue::Add();
    garment.Title = "Coat of many sessions";
    garment.Save();
    const std::int64_t id = garment.Id;
    ClothCatalogue::Delete(*ClothCatalogue::All().front());
    const std::size_t left = ClothCatalogue::All().size();
    ClothCatalogue::Save();

    DAO::DAOExcel::loadGame({});  // the next session
    ClothCatalogue::Load();
    CHECK(ClothCatalogue::All().size() == left);
    REQUIRE(DAO::DAOExcel::Cloth_item->getByid(id));
    CHECK(DAO::DAOExcel::Cloth_item->getByid(id)->Title == "Coat of many sessions");
}

TEST_SUITE_END();
