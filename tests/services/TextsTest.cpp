/*
 * Pins the exact wording the text services produce: numbers, durations, dates, tags, shortened
 * names and table cells. Most cases compare a result with a literal string, so a change in
 * rounding or punctuation shows up at once. The language is shared state that outlives a case,
 * which is why the cases that switch it set "en" again at their end. Cases that need the loaded
 * English texts use a fixture, which doctest builds anew for each of them.
 */
#include <doctest/doctest.h>

#include <set>
#include <stdexcept>

#include "platform/core/Letters.h"
#include "services/texts/AnyKey.h"
#include "services/texts/CalendarDate.h"
#include "services/texts/Clock.h"
#include "services/texts/LocaleManager.h"
#include "services/texts/ShortNumber.h"
#include "services/texts/TextFormat.h"
#include "services/texts/TsvParser.h"
#include "tests/services/DataFolder.h"

namespace {
// The DataFolder base is constructed before this body runs, so it is in place when the locale
// loads. Clearing the flag first keeps a load done by an earlier case from counting for this one.
struct English : DataFolder {
    English() {
        LocaleManager::localLanguageLoaded = false;
        LocaleManager::loadCurrentLocale();
    }
};
using Text = std::string;
namespace Letters = platform::Letters;
}  // namespace

TEST_SUITE("texts") {
    // Two ways of shortening meet here. ShortNumber rounds, while ShortNumberReached cuts, so
    // 1,299,999 is still "1.2M" and a goal never looks reached too early. With no decimals
    // formatNumber cuts toward zero, 2.9 to "2" and -2.9 to "-2", but with two it rounds 2.675 up
    // to "2.68". A tiny negative loses its sign, and 1e30 stops at the largest 64-bit integer.
    TEST_CASE_FIXTURE(English, "numbers are written as people write them") {
        using L = LocaleManager;
        // Each pair holds the result, then the wanted text. ShortProgress adds digits until its
        // two sides differ: 5,234,100 of 5,284,568 would be 5.2M on both sides, so it becomes
        // "5.23M/5.28M", and 9,725 of 9,728 is written in full.
        const std::pair<Text, Text> cases[] = {
            {L::formatNumber(std::int64_t(1234567)), "1,234,567"},
            {L::formatNumber(std::int64_t(-123)), "-123"},
            {L::formatNumber(2.9f, 0), "2"},
            {L::formatNumber(-2.9f, 0), "-2"},
            {L::formatNumber(-1234.5f, 1), "-1,234.5"},
            {L::formatNumber(2.675f, 2), "2.68"},
            {L::formatNumber(-.04f, 1), "0.0"},
            {L::formatNumber(1e30f, 0), "9,223,372,036,854,775,807"},
            {L::formatMoney(-5, 0), "-$5"},
            {L::formatNumberShort(1500, 1), "1.5K"},
            {L::formatNumberShort(1000, 1), "1,000"},
            {L::formatNumberShort(999999, 1), "999K"},
            {L::formatNumberShort(1001, 1), "1.0K"},
            {L::formatNumberShort(150e6f, 1), "150M"},
            {L::formatNumberShortDigits(12345, 0, 5), "12.3K"},
            {L::formatNumberShortDigits(-12345, 1, 2), "-12K"},
            {ShortNumber(1'300'000), "1.3M"},
            {ShortNumberReached(1'299'999), "1.2M"},
            {ShortNumberReached(1'300'000), "1.3M"},
            {ShortNumberReached(999'999), "999K"},
            {ShortNumberReached(999), "999"},
            {ShortNumberReached(1'099), "1,099"},
            {ShortNumberReached(1'199), "1.1K"},
            {ShortProgress(1'250, 5'000), "1.2K/5K"},
            {ShortProgress(5'234'100, 5'284'568), "5.23M/5.28M"},
            {ShortProgress(9'725, 9'728), "9,725/9,728"},
            {ShortProgress(160, 160, "$"), "$160/$160"},
            {L::formatNumberShortMHz(2400, 1), "2.4 GHz"},
            {L::formatNumberShortMHz(800, 0), "800 MHz"},
        };
        for (const auto& [shown, wanted] : cases) CHECK(shown == wanted);
    }

    TEST_CASE_FIXTURE(English, "Chinese and Japanese count in ten thousands") {
        const auto shown = [](std::string_view language, double number) {
            // The language stays set after the lambda returns, so the direct calls further down
            // run in the language of the last call before them.
            LocaleManager::currentLanguage = language;
            return Text(ShortNumber(number) + " " + ShortNumberReached(number) + " " +
                        ShortProgress(number, number + 1000));
        };
        CHECK(shown("zh", 9'999) == "9,999 9,999 9,999/10,999");
        // 128,800 is 12.88 ten thousands: rounded 12.9, cut 12.8. The goal of 129,800 is 12.98,
        // cut to 12.9.
        CHECK(shown("zh", 128'800) == "12.9万 12.8万 12.8万/12.9万");
        // 300,000,000 and 300,001,000 would look alike when shortened, so the progress falls back
        // to full digits.
        CHECK(shown("tw", 3e8) == "3億 3億 300,000,000/300,001,000");
        CHECK(ShortNumberReached(108'328'194) == "1.08億");
        CHECK(ShortNumberReached(1.987e12) == "1.98兆");
        CHECK(shown("ja", 128'800) == "12.9万 12.8万 12.8万/12.9万");
        LocaleManager::currentLanguage = "en";
    }

    TEST_CASE_FIXTURE(English, "durations and dates") {
        using L = LocaleManager;
        // Time left is given in days: .5 is 12 hours, and .02, about half an hour, still shows
        // "1h". Dates count from day 0 as January 1, so day 31 is February 1. Clock times step
        // down to ten minutes, yet 3.83333, a hair under 20:00, must not drop to 19:50.
        const std::pair<Text, Text> cases[] = {
            {L::formatTimeLeft(.5f), "12h"},
            {L::formatTimeLeft(6.5f), "6 days"},
            {L::formatTimeLeft(1.25f), "1 day 6h"},
            {L::formatTimeLeft(.02f), "1h"},
            {L::formatTimeLeft(0), ""},
            {L::formatTimeLeft(-3), ""},
            {L::formatTimeLeftSecs(125), "02:05"},
            {L::formatTimeLeftSecs(6000), "100:00"},
            {L::formatTime(.1f), "2.4 h"},
            {L::formatDate(31), "February 01"},
            {L::formatDate(31, "default", true), "Feb 01"},
            {L::formatDate(31, "dd"), "01"},
            {Clock::DateAndTime(3.83333f), "January 04, 20:00"},  // 20:00 as a save rounds it
            {Clock::DateAndTime(3.9999f), "January 04, 23:50"},
        };
        for (const auto& [shown, wanted] : cases) CHECK(shown == wanted);
        CHECK(LocaleManager::formatDate(14, 1) == CalendarDate{2007, 2, 1});
        // Noon on January 2 lies one and a half days after the start of 2005.
        CHECK(LocaleManager::DeFormatDate({2005, 1, 2, 12}) == 1.5f);
        CHECK(CalendarDate::Parse("2026/05/03 09:08:07") == CalendarDate{2026, 5, 3, 9, 8, 7});
        // A missing time, February 30 and hour 25 must each give an empty result, not an
        // exception.
        for (const char* wrong : {"", "2026/05/03", "2026/02/30 00:00:00", "2026/05/03 25:00:00", "soon"})
            CHECK_FALSE(CalendarDate::Parse(wrong));
    }

    TEST_CASE_FIXTURE(English,
                      "tags in texts stand for something; what a player types can't run away with them") {
        // A key without a text comes back unchanged, and its tag is not filled in.
        CHECK(LocaleManager::getLiteral("no such [thing]", "thing", "x") == "no such [thing]");
        CHECK(LocaleManager::getLiteral("_days_ago", "n", "3") == "3 days ago");
        // The point in "1.500" is read as a thousands separator, not as a decimal point.
        CHECK(LocaleManager::resolveCustomVar("number:1.500:i") == "1,500");
        CHECK(LocaleManager::resolveCustomVar("number:abc:i") == "");
        CHECK(LocaleManager::resolveCustomVar("var:nothing:m") == "$0");
        CHECK(LocaleManager::resolveCustomVar("name:nobody") == "//Var NOT FOUND: name:nobody//");
        // This name contains its own tag twice, so replacing tags again and again would double the
        // text each round. Only a bound on the size is checked, not the exact text.
        LocaleManager::SetGameVar("player", "a[name:player][name:player]");
        CHECK(LocaleManager::getLiteral("_days_ago", "n", "[name:player]").size() < 100'000);
        LocaleManager::SetGameVar("player", "Mia");
        // The value put in for "n" is itself a tag, and it is resolved in turn.
        CHECK(LocaleManager::getLiteral("_days_ago", "n", "[name:player]") == "Mia days ago");
    }

    TEST_CASE_FIXTURE(English, "friends who ask the same take turns with their words, and begin again") {
        const Text key = "story_platform_disco_text";
        std::set<Text> said;
        std::int64_t turn = 0;
        // The loop ends at the first key that repeats, without a further increment. With four
        // keys, turns 0 to 3 are new and turn stops at 4.
        for (; said.insert(KeyInTurn(key, turn)).second; ++turn)
            CHECK(LocaleManager::existsLiteral(KeyInTurn(key, turn)));
        CHECK(said.size() == 4);
        CHECK(KeyInTurn(key, 0) == key);
        // Makes sure the repeat that ended the loop is the first key, so the round starts over
        // from the beginning.
        CHECK(KeyInTurn(key, turn) == key);
        CHECK(KeyInTurn("party_over", 5) == "party_over");  // has no variants
    }

    TEST_CASE("names and texts of any alphabet are cut between letters") {
        CHECK(LocaleManager::getValidFilenameSecure("Gato Ámbar", "Mi Canal!", "Day 7") ==
              "gatoámbar_micanal_day7");
        // Dots, slashes and the line break are dropped, so a typed name can't point to another
        // folder. The last part becomes empty but keeps its underscore.
        CHECK(LocaleManager::getValidFilenameSecure("../../x\ny", "a/b", ".") == "xy_ab_");
        // The ending counts toward the limit: 9 less 3 leaves "Hello ", whose trailing space is
        // dropped too.
        CHECK(LocaleManager::Truncate("Hello there", 9, "...") == "Hello...");
        // Each duck is two UTF-16 units, so three exceed 4. After the ending 3 units remain, room
        // for one whole duck but not for half of the next.
        CHECK(LocaleManager::Truncate("🦆🦆🦆", 4, ".") == "🦆.");
        CHECK(LocaleManager::Truncate("short", 9, "...") == "short");
        // An ending as long as the limit leaves no room for text, which is refused even though "x"
        // itself would fit.
        CHECK_THROWS_AS(LocaleManager::Truncate("x", 1, "."), std::invalid_argument);
        CHECK(Formatted("ÉCOLE de mer", TextFormat::UpperCaseFirst) == "École de mer");
        CHECK(Formatted("élan vital", TextFormat::Capitalize) == "Élan Vital");
        CHECK(Letters::Capitalized("éTÉ") == "ÉTÉ");
    }

    TEST_CASE("Turkish has two letters i, but names of files have one") {
        Letters::SetLanguage("tr");
        CHECK(Letters::Upper("ışık iyi") == "IŞIK İYİ");
        CHECK(Letters::Lower("IŞIK İYİ") == "ışık iyi");
        CHECK(LocaleManager::getValidFilenameSecure("Iris", "Mia", "1") == "iris_mia_1");
        Letters::SetLanguage("en");
    }

    TEST_CASE("cells of a table") {
        CHECK(TsvParser("").Rows() == std::vector<TsvParser::Row>{{""}});
        // The second argument drops the row of headings. A tab at the end of a line makes an empty
        // cell, and a final line break makes one more row with a single empty cell.
        CHECK(TsvParser("a\tb\r\n1\t\n", true).Rows() == std::vector<TsvParser::Row>{{"1", ""}, {""}});
        CHECK(TsvParser::parse<int>("null") == 0);
        CHECK(TsvParser::parse<bool>("TRUE"));
        CHECK_THROWS(TsvParser::parse<float>("many"));
    }
}
