#include <doctest/doctest.h>

#include "platform/play/CommandLine.h"
#include "platform/play/Script.h"
#include "platform/play/ThingFinder.h"

using namespace platform;

TEST_SUITE_BEGIN("play");

namespace {

template <class Error>
std::string ReasonAgainst(auto&& call) {
    try {
        call();
    } catch (const Error& error) {
        return error.what();
    }
    return "";
}

CommandLine Read(std::vector<std::string> words) {
    std::vector<char*> arguments;
    for (std::string& word : words) arguments.push_back(word.data());
    return CommandLine::Read(arguments);
}

}  // namespace

TEST_CASE("a script is read with its quotes and remarks") {
    const Script script = Script::Read(
        "# hello\nclick \"Spend it\"   # the button\n\ntype name \"a \\\"b\\\"\"\nuntil Desk/Lamp\n",
        "a.play");
    REQUIRE(script.commands.size() == 3);
    CHECK(script.commands[0].name == "Spend it");
    CHECK(script.commands[1].text == "a \"b\"");
    CHECK(script.commands[2].x == 30);
    CHECK(script.commands[2].line == 5);
}

TEST_CASE("a mistake in a script is told with file and line before anything is played") {
    const std::pair<std::string_view, std::string_view> mistakes[] = {
        {"wait 1\nclikc ok", "a.play:2: there is no command \"clikc\""},
        {"type name", "a.play:1: this is written: type NAME \"text\""},
        {"press Enter", "a.play:1: there is no key \"Enter\""},
        {"click \"ok", "a.play:1: a closing quote is missing"},
        {"wait long", "a.play:1: \"long\" is no number"},
        {"wait 1\ninclude nowhere.play", "a.play:2: "},
        {"# nothing", "a.play: there is no command"},
    };
    for (const auto& [text, reason] : mistakes)
        CHECK(ReasonAgainst<std::runtime_error>([&] { Script::Read(text, "a.play"); }).starts_with(reason));
}

TEST_CASE("the command line is read or refused with a sentence") {
    const CommandLine line = Read({"--size", "2560x1440", "--seed", "9", "--scene", "menu"});
    CHECK(line.size == ivec2(2560, 1440));
    CHECK(line.seed == 9);
    for (const std::vector<std::string>& wrong : std::vector<std::vector<std::string>>{
             {"--size", "big"}, {"--size"}, {"--seed", "x"}, {"--frobnicate"}, {"--headless"}})
        CHECK(ReasonAgainst<std::invalid_argument>([&] { Read(wrong); }) != "");
}

TEST_CASE("an expected text may leave parts open") {
    CHECK(ThingFinder::Matches("Level 5", "Level 5"));
    CHECK_FALSE(ThingFinder::Matches("Level 55", "Level 5"));
    CHECK(ThingFinder::Matches("Level 5 of 60", "*5*60"));
    CHECK_FALSE(ThingFinder::Matches("Level", "*5"));
}

TEST_SUITE_END();
