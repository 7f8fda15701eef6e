#include <doctest/doctest.h>

#include <set>

#include "data/DAOExcel.h"
#include "data/tables/Savegame.h"
#include "services/utilities/Fresh.h"

using DAO::DAOExcel;

TEST_CASE("what was drawn of late isn't drawn again, not even after loading") {
    DAOExcel::loadGame({});
    DAOExcel::Savegame->New()->Save();  // without one, there is nothing to load
    std::vector<std::string> drawn;
    for (int i = 0; i < 60; ++i) {
        if (i == 30) DAOExcel::loadGame(DAOExcel::getSaveGameData());
        drawn.push_back(Fresh::Key("line_", 1, 10));
        const auto last = drawn.end() - std::min<std::ptrdiff_t>(std::ssize(drawn), 7);
        CHECK(std::set<std::string>(last, drawn.end()).size() == std::size_t(drawn.end() - last));
    }
    CHECK(std::set<std::string>(drawn.begin(), drawn.end()).size() == 10);

    // With little to choose from, something comes nevertheless.
    CHECK(Fresh::Key("line_", 4, 4) == "line_4");
    CHECK(Fresh::Key("line_", 4, 4) == "line_4");
    CHECK(Fresh::Number("line_", {}) == 0);
}
