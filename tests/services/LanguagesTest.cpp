#include <doctest/doctest.h>

#include <cstdlib>

#include "services/settings/PlayerPrefsCustom.h"
#include "services/texts/LocaleManager.h"
#include "services/texts/TextTable.h"
#include "tests/services/DataFolder.h"

namespace Files = platform::Files;

TEST_SUITE("languages") {
    TEST_CASE("a translation lies over the English, except where its tags have changed since") {
        const DataFolder folder;
        const std::pair<const char*, const char*> files[] = {
            {"language.tsv", "key\tenglish\nLanguage_name\tEnglish\n"},
            {"menu.tsv",
             "key\tenglish\nplay\tPlay\nquit\tQuit\nsays\t[name] says <b>Play</b>\nlevel\tLevel [n]\n"},
            {"de/language.tsv", "key\tde\tversion\nLanguage_name\tDeutsch\tEnglish\n"},
            {"de/menu.tsv",
             "key\tde\tversion\r\nplay\tSpielen\tPlay\r\nquit\t\tQuit\r\n"
             "says\t<b>[key:play]</b>, sagt [name]\t[name] says <b>Play</b>\r\nlevel\tStufe\tLevel\r\n"},
            {"fr/menu.tsv", "key\tfr\tversion\nplay\tJouer\tPlay\n"},  // begun, and not yet in the list
        };
        for (const auto& [file, content] : files) {
            Files::MakeFolder((folder.path / file).parent_path());
            Files::Write(folder.path / file, content);
        }
        TextTable texts(folder.path);
        REQUIRE(texts.Add("en"));
        CHECK_FALSE(texts.Add("es"));
        REQUIRE(texts.Add("de"));
        const std::pair<const char*, const char*> shown[] = {{"play", "Spielen"},
                                                             {"quit", "Quit"},
                                                             {"says", "<b>[key:play]</b>, sagt [name]"},
                                                             {"level", "Level [n]"}};
        for (const auto& [key, text] : shown) CHECK(*texts.Find(key) == text);
        const std::vector<TextTable::Language> languages = texts.Languages();
        REQUIRE(languages.size() == 2);
        CHECK(languages[1].code == "de");
        CHECK(languages[1].name == "Deutsch");
    }

    TEST_CASE("English on a computer whose language the game doesn't speak is no choice") {
        const DataFolder folder;
        const std::string before = std::getenv("LANG") ? std::getenv("LANG") : "";
        for (const auto& [computer, kept] : {std::pair{"sv_SE.UTF-8", ""}, std::pair{"en_US.UTF-8", "en"}}) {
            setenv("LANG", computer, 1);
            LocaleManager::localLanguageLoaded = false;
            LocaleManager::loadCurrentLocale();
            CHECK(LocaleManager::currentLanguage == "en");
            CHECK(PlayerPrefsCustom::GetString("LANGUAGE") == kept);
        }
        setenv("LANG", before.c_str(), 1);
    }

    TEST_CASE("a blank stands between two sentences only in languages that write one") {
        const std::string before = std::getenv("LANG") ? std::getenv("LANG") : "";
        for (const auto& [computer, both] :
             {std::pair{"ja_JP.UTF-8", "1。2。"}, std::pair{"en_US.UTF-8", "1。 2。"}}) {
            const DataFolder folder;
            setenv("LANG", computer, 1);
            LocaleManager::localLanguageLoaded = false;
            LocaleManager::loadCurrentLocale();
            std::string text;
            for (const char* sentence : {"1。", "", "2。"}) LocaleManager::AddSentence(text, sentence);
            CHECK(text == both);
        }
        setenv("LANG", before.c_str(), 1);
    }
}
