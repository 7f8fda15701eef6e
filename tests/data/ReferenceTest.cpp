// Checks that every reference in the tables under assets/ leads to an existing row or text.
#include <doctest/doctest.h>

#include <set>

#include "data/CDAOList.h"
#include "data/DAOExcel.h"
#include "data/DesignTexts.h"
#include "platform/core/Text.h"
#include "tests/data/TextKeys.h"

using namespace DAO;

namespace {

// All values of a column as texts, except 0 and the empty text, which mean "none".
std::set<std::string, std::less<>> Values(const CDAOList& list, std::string_view table,
                                          std::string_view column) {
    std::set<std::string, std::less<>> values;
    for (int i = 0; i < tableCount; ++i) {
        // Lists and layouts share their index. A table that wasn't read gives an empty set, so a
        // reference to it is reported as not found.
        if (DAOExcel::layouts[i]->name != table || !list.lists[i]) continue;
        const auto& columns = DAOExcel::layouts[i]->columns;
        const auto found =
            std::find_if(columns.begin(), columns.end(), [&](const Column& c) { return c.name == column; });
        // Stops the test at an unknown column name, since the position taken from found below
        // would lie past the last field.
        REQUIRE(found != columns.end());
        for (const DAOData* row : *list.lists[i]->rows) {
            std::string fields;
            DAOExcel::layouts[i]->formatData(*row, fields);
            // The written fields follow the order of the layout's columns, so the column's
            // position is also the field's. The set makes its own string, because fields ends with
            // this round.
            values.emplace(platform::Split(fields, '\t')[found - columns.begin()]);
        }
    }
    values.erase("");
    values.erase("0");
    return values;
}

}  // namespace

TEST_SUITE("references") {
    TEST_CASE(
        "every table can be read whole, every reference finds its row, and every named value is there") {
        CDAOList list;
        // Both resources go into one list, so that a row from one can refer to a table from the
        // other.
        for (const std::string_view resource : {"datos_est", "datos_din"})
            list.parse(DesignText(resource), "assets/" + std::string(DesignFolder(resource)));
        // FAIL_CHECK carries on after a failure, so one run reports all flaws.
        for (const TextFlaw& flaw : list.flaws()) FAIL_CHECK(flaw.text);

        const std::set<std::string, std::less<>> texts = TextKeys();
        for (const TableLayout* layout : DAOExcel::layouts) {
            const std::set<std::string, std::less<>> ids = Values(list, layout->name, "Id");
            for (const std::string name : layout->namedRows)
                CHECK_MESSAGE(ids.contains(name), platform::Join(layout->name, " has no row ", name));
            for (const Column& column : layout->columns) {
                if (!column.refersTo || column.mayHoldOthers) continue;
                // A target has one of three forms: "texts" for the text keys, a table name for its
                // Id column, or a table and a column joined by a dot. Without a dot, find gives
                // npos, and substr(0, npos) is the whole name.
                const std::string_view target = column.refersTo;
                const std::size_t dot = target.find('.');
                const std::set<std::string, std::less<>> known =
                    target == "texts" ? texts
                                      : Values(list, target.substr(0, dot),
                                               dot == target.npos ? "Id" : target.substr(dot + 1));
                for (const std::string& value : Values(list, layout->name, column.name))
                    CHECK_MESSAGE(known.contains(value), platform::Join(layout->name, ".", column.name, " ",
                                                                        value, " is not in ", target));
            }
        }
    }
}
