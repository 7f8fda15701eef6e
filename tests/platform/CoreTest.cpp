/*
 * Tests the small tools the rest is built on: text and numbers, enumerations, events, random
 * numbers and files. The cases don't depend on one another. The file test works in a folder of its
 * own, which it removes before and after.
 */
#include <doctest/doctest.h>

#include "platform/core/Enum.h"
#include "platform/core/EnumTable.h"
#include "platform/core/Event.h"
#include "platform/core/Files.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"

using namespace platform;

// Breeze shares the value 5 with Windy, yet counts as a name, so there are four. Wind has six
// names, but its count is 10: one more than the highest value, Digit0 = 9, with gaps included and
// -1 left out.
ENUM(Weather, int, Sunny, Windy = 5, Waffles, Breeze = Windy)
ENUM(Wind, int, None = -1, North, West = 7, South, Digit0, East = 2)

TEST_SUITE("core") {
    TEST_CASE("numbers are read whole or not at all") {
        const struct {
            const char* text;
            std::optional<double> number;
        } cases[] = {{"1.5", 1.5}, {" -2e3 ", -2000}, {"+7", 7},  {"1,5", {}},
                     {"", {}},     {"12px", {}},      {"+-3", {}}};
        for (const auto& [text, number] : cases) CHECK_MESSAGE(ToNumber(text) == number, text);
        // This is 2 to the power of 63, one more than a signed 64-bit number can hold.
        CHECK(ToWhole("9223372036854775808") == std::nullopt);
        CHECK(Join("a ", 1, ' ', 0.1f, " ", true, std::string(" z")) == "a 1 0.1 true z");
    }

    TEST_CASE("valid UTF-8 only") {
        for (const char* good : {"", "Mia", "é", "🦆", "日本"}) CHECK(IsValidUtf8(good));
        for (const char* bad : {"\xC0\x80", "\xED\xA0\x80", "\xF4\x90\x80\x80", "\xE6\x97", "\xFF"})
            CHECK_FALSE(IsValidUtf8(bad));
    }

    TEST_CASE("enumerations know their names") {
        CHECK(NameOf(Weather::Waffles) == "Waffles");
        CHECK(FromName<Weather>("Breeze") == Weather::Windy);
        CHECK(FromName<Weather>("sunny") == std::nullopt);
        CHECK(AllOf<Weather>().size() == 4);
        static_assert(EnumCount<Wind>() == 10);
    }

    TEST_CASE("listeners may leave, join and raise again while they are called") {
        Event<int> event;
        std::string heard;
        Subscription second, third;
        const Subscription first = event.Subscribe([&](int n) {
            heard += Join("a", n, " ");
            second.End();
            if (n == 1) {
                third = event.Subscribe([&](int m) { heard += Join("c", m, " "); });
                event.Raise(2);
            }
        });
        second = event.Subscribe([&](int n) { heard += Join("b", n, " "); });
        // The first listener ends the second before its turn, so no "b" is heard. It then adds the
        // third and raises 2, which both hear; the third joined during the round of 1 and isn't
        // called for it.
        event.Raise(1);
        CHECK(heard == "a1 a2 c2 ");
    }

    TEST_CASE("an event that is never raised doesn't keep those who have left") {
        Event<> event;
        const auto held = std::make_shared<int>();
        for (int i = 0; i < 100; ++i) event.Subscribe([held] {}).End();
        // One count is the test's own, so the event may keep at most one of the hundred that left.
        CHECK(held.use_count() <= 2);
    }

    TEST_CASE("a seed repeats its numbers, and ranges keep to their ends") {
        Random a(7), b(7);
        int low = 100, high = -100;
        for (int i = 0; i < 10000; ++i) {
            // The upper end is left out: 4 never comes, and the highest is 3. An empty range gives
            // its lower end.
            const int n = a.Range(-3, 4);
            CHECK(n == b.Range(-3, 4));
            low = std::min(low, n);
            high = std::max(high, n);
        }
        CHECK(low == -3);
        CHECK(high == 3);
        CHECK(a.Range(5, 5) == 5);
    }

    TEST_CASE("a file is replaced whole or stays as it was") {
        const Path folder = std::filesystem::temp_directory_path() / "home-on-air-files-test";
        Files::Remove(folder);
        const Path file = folder / "deep" / "a.txt";
        CHECK(Files::Write(file, "one"));
        CHECK(Files::Write(file, std::string("t\0wo", 4)));
        CHECK(Files::Read(file) == std::string("t\0wo", 4));
        // Only the file itself is there: replacing it left nothing else beside it.
        CHECK(Files::List(folder / "deep").size() == 1);
        CHECK_FALSE(Files::Write(file / "below a file", "x"));
        CHECK(Files::Problem().find("a.txt") != std::string::npos);
        CHECK_FALSE(Files::Read(folder / "none"));
        // The slashes, the line break and the last dot each become "_", and a name that begins
        // with a dot gets one in front.
        CHECK(Files::SafeName("../a/b\n.") == "_.._a_b__");
        Files::Remove(folder);
    }
}
