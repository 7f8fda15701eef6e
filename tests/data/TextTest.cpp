/*
 * Checks that numbers and tables survive the way to text and back. AppendNumber writes numbers,
 * parselong and parsefloat read them leniently, and TakeNumber must agree with those two wherever
 * it accepts a text. For whole tables, HardRows fills a list with awkward values, which is
 * written, parsed, loaded into DAOExcel and written again, and the texts must be equal.
 */
#include <doctest/doctest.h>

#include <limits>

#include "data/CDAOList.h"
#include "data/DAOExcel.h"
#include "data/Numbers.h"
#include "data/QuickNumbers.h"
#include "data/TableStore.h"
#include "data/tables/Castig.h"
#include "data/tables/Player_data.h"
#include "platform/core/Random.h"

using namespace DAO;

namespace {

std::string Written(float value) {
    std::string text;
    AppendNumber(text, value);
    return text;
}

// Two rows for every table, with values that are hard to write.
CDAOList HardRows() {
    const std::int64_t wholes[] = {INT64_MIN, -1, 0, 7, INT64_MAX};
    const float floats[] = {0.1f,    -2.25f, 1e-30f, 12345678.f, std::numeric_limits<float>::infinity(),
                            0.00001f};
    // Tabs, line ends and "###" also shape the table text itself, so these values show that a
    // field can hold them without being split or taken for a heading.
    const std::string_view texts[] = {"a\tb\nc\r\n", "", "###Castig", "ñandú ☕", " blanks ", "\"'\\n"};
    CDAOList list;
    int turn = 0;
    for (int i = 0; i < tableCount; ++i) {
        const TableLayout& layout = *DAOExcel::layouts[i];
        // The rows are bare pointers made by this pool, so it moves into the list beside them
        // instead of ending with the round.
        RowPool pool(layout);
        auto rows = std::make_shared<std::vector<DAOData*>>();
        for (int id = 1; id <= 2; ++id) {
            rows->push_back(pool.make());
            // turn runs on across columns, rows and tables, so that the awkward values are spread
            // over them all instead of starting anew with each row.
            for (std::size_t k = 0; k < layout.columns.size(); ++k, ++turn) {
                switch (layout.columns[k].kind) {
                    case ColumnKind::Id:
                        layout.set(*rows->back(), k, std::int64_t(id));
                        break;
                    case ColumnKind::Integer:
                        layout.set(*rows->back(), k, wholes[turn % std::size(wholes)]);
                        break;
                    case ColumnKind::Float:
                        layout.set(*rows->back(), k, floats[turn % std::size(floats)]);
                        break;
                    case ColumnKind::Text:
                        // A text in the first column gets a different word in each row. Drawn from
                        // the list it could repeat: in a table of 6 columns, both rows would get
                        // the same one of the 6 texts.
                        layout.set(
                            *rows->back(), k,
                            k ? texts[turn % std::size(texts)] : std::string_view(id == 1 ? "one" : "two"));
                        break;
                }
            }
        }
        list.lists[i].emplace(ReadRows{rows, std::move(pool)});
    }
    return list;
}

}  // namespace

TEST_SUITE("table texts") {
    TEST_CASE("numbers are written with seven digits and read leniently") {
        // Plain digits serve from 0.0001 up to 9999999; beyond either end an exponent is written.
        // The float nearest to 999999.96 is 999999.9375, hence 999999.9 in seven digits. Minus
        // zero loses its sign.
        const std::pair<float, const char*> written[] = {{0.f, "0"},
                                                         {-0.f, "0"},
                                                         {1.f, "1"},
                                                         {-2.25f, "-2.25"},
                                                         {0.1f, "0.1"},
                                                         {1234.5f, "1234.5"},
                                                         {3650.1234f, "3650.123"},
                                                         {9999999.f, "9999999"},
                                                         {12345678.f, "1.234568E+07"},
                                                         {10000000.f, "1E+07"},
                                                         {0.0001f, "0.0001"},
                                                         {0.00001f, "1E-05"},
                                                         {0.000025f, "2.5E-05"},
                                                         {999999.96f, "999999.9"},
                                                         {-1e30f, "-1E+30"},
                                                         {1e-40f, "9.999946E-41"}};
        for (const auto& [value, text] : written) CHECK(Written(value) == text);

        // Blanks around the number and a single sign are accepted. Anything else makes the whole
        // text 0, not the part before it: "4.0" isn't read as 4. One above INT64_MAX gives 0 too,
        // not the largest number.
        const std::pair<const char*, std::int64_t> wholes[] = {{" 42 ", 42},
                                                               {"+7", 7},
                                                               {"-3", -3},
                                                               {"4.0", 0},
                                                               {"1,500", 0},
                                                               {"", 0},
                                                               {"x", 0},
                                                               {"+-3", 0},
                                                               {"9223372036854775807", INT64_MAX},
                                                               {"9223372036854775808", 0}};
        for (const auto& [text, value] : wholes) CHECK_MESSAGE(parselong(text) == value, text);

        // Unlike whole numbers, floats may have commas between their digits, though "1,5.2,5" is
        // still refused. "nan" and "0x10", which strtof would accept, give 0.
        const std::pair<const char*, float> floats[] = {
            {"1.5", 1.5f}, {"1,500", 1500.f}, {"2.5E+07", 2.5e7f}, {" +.5", .5f}, {"word", 0.f},
            {"nan", 0.f},  {"1,5.2,5", 0.f},  {"0x10", 0.f},       {"", 0.f}};
        for (const auto& [text, value] : floats) CHECK_MESSAGE(parsefloat(text) == value, text);
    }

    TEST_CASE("the quick way to read numbers agrees with the long one") {
        // The fixed seed makes each run try the same numbers, so a failure can be repeated.
        platform::Random chance(3);
        for (int round = 0; round < 20000; ++round) {
            std::string text;
            if (round % 2)
                AppendNumber(text, chance.Range(-1.f, 1.f) * std::pow(10.f, float(chance.Range(-6, 9))));
            else
                AppendNumber(text, std::int64_t(chance.Next()) >> chance.Range(0, 64));
            // Two rounds in three put another field behind the number, so that reading has to stop
            // at a tab as well as at the end of the text.
            text += round % 3 ? "\t7" : "";
            const char* at = text.data();
            const char* const last = at + text.size();
            const std::string field = text.substr(0, text.find('\t'));
            std::int64_t whole = 0;
            float value = 0;
            // TakeNumber may decline a text, and then there is nothing to compare. When it accepts
            // one, at must stand right behind the number, still before the tab.
            if (TakeNumber(at, last, whole))
                CHECK((whole == parselong(field) && at == text.data() + field.size()));
            // The try above may have moved at, so the second one starts again from the front.
            at = text.data();
            if (TakeNumber(at, last, value))
                CHECK((value == parsefloat(field) && at == text.data() + field.size()));
        }
    }

    TEST_CASE("every table comes back as it was written") {
        const std::string text = HardRows().formatData();
        CDAOList read;
        read.parse(text, "test");
        for (const TextFlaw& flaw : read.flaws()) FAIL_CHECK(flaw.text);
        // Texts are compared, not values, because seven digits can't hold every float: 12345678 is
        // written as 1.234568E+07 and comes back as 12345680, which is written the same way again.
        CHECK(read.formatData() == text);
        for (const auto& list : read.lists) CHECK((list && list->rows->size() == 2));

        DAOExcel::createEmpty();
        DAOExcel::load(read);
        CHECK(DAOExcel::getDAOList().formatData() == text);
        // Either field may have drawn the empty text, so their lengths are added up.
        CHECK(DAOExcel::Player_data->getByid(1)->Name_field.size() +
                  DAOExcel::Player_data->getByid(1)->Value_field.size() >
              0);
    }

    TEST_CASE("a text is read whatever the order of its columns") {
        CDAOList list;
        list.parse(
            "ignored\n###Castig\r\n\r\nId_savegame\tSurprise\tId\tEnd_date\t "
            "\r\n1\t\t7\t1850\textra\r\n3\t4\r\n"
            "###castig\nId\n1\n###\n5\n###Player_data\nId\n###Player_data\nId\tValue_field\n2\t\n",
            "test");
        DAOExcel::createEmpty();
        DAOExcel::load(list);
        // The row "3, 4" is left out whole for having too few fields, and "castig" isn't taken for
        // Castig, since case counts in table names.
        REQUIRE(DAOExcel::Castig->size() == 1);
        const Castig& row = *DAOExcel::Castig->getByid(7);
        CHECK(row.Id_savegame == 1);
        CHECK(row.End_date == 1850);
        // The text has no such column, so the field stays 0.
        CHECK(row.Enum_type == 0);
        // The first Player_data part has no rows, and the second adds one. Its empty last field
        // still counts as a field, so that row isn't too short.
        CHECK(DAOExcel::Player_data->size() == 1);
        // REQUIRE, because the checks below index into the flaws, which come in the order of the
        // text with lines counted from 1.
        REQUIRE(list.flaws().size() == 4);
        CHECK(list.flaws()[0].text == "test:4: table Castig: there is no column Surprise");
        CHECK(list.flaws()[1].text == "test:6: table Castig: a row has 2 fields of 4");
        CHECK(list.flaws()[2].text == "test:7: table castig: there is no such table");
    }
}
