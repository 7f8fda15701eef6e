/*
 * Holds the sound assets, the code that plays them and the lists between them to one another. The
 * first suite walks the real asset and source folders, so a new sound or call is covered without
 * touching the tests. The second suite matches the table of voices against the animation
 * controllers, then pins how a list picks an entry by season and how an animation name leads to
 * its voice.
 */
#include <doctest/doctest.h>

#include <set>

#include "platform/core/Files.h"
#include "platform/core/Text.h"
#include "platform/resources/Resources.h"
#include "platform/sound/Score.h"
#include "platform/sound/Synth.h"
#include "services/sound/AudioLoader.h"
#include "services/sound/AudiosListScriptable.h"

using namespace platform;

TEST_SUITE("content") {
    TEST_CASE("every sound and piece of music is written correctly") {
        for (const auto& entry : std::filesystem::recursive_directory_iterator(Files::Assets())) {
            const Path& file = entry.path();
            const std::string text = file.extension() == ".sound" || file.extension() == ".notes"
                                         ? Files::Read(file).value_or("")
                                         : "";
            // Keeping the exception's text lets the walk go on, so one run reports each broken
            // file by its path. Files with other extensions reach the check with no problem, since
            // neither parser runs for them.
            std::string problem;
            try {
                if (file.extension() == ".sound") Synth{text};
                if (file.extension() == ".notes") Score::Read(text);
            } catch (const std::exception& error) {
                problem = error.what();
            }
            CHECK_MESSAGE(problem.empty(), file.string(), ": ", problem);
        }
    }

    TEST_CASE("every sound and piece of music that the code names is in a list") {
        // The union of all lists: a name passes if at least one list has it, whichever that is.
        std::set<std::string> listed;
        for (const Path& file : Files::List(Files::Assets() / "sounds/lists", ".tsv"))
            for (const NamedAudio& audio :
                 AudiosListScriptable::Load("sounds/lists/" + file.stem().string())->audios)
                listed.insert(audio.name);
        int found = 0;
        for (const char* folder : {"services", "simulation", "characters", "world", "ui", "minigames"})
            for (const auto& entry :
                 std::filesystem::recursive_directory_iterator(Files::Assets() / ".." / folder)) {
                if (entry.path().extension() != ".cpp") continue;
                const std::string code = Files::Read(entry.path()).value_or("");
                // The opening quote is part of the search text, so only names written as literals
                // are checked; a call that passes a variable is skipped.
                for (const std::string_view call :
                     {"playSound(\"", "playSoundDelay(\"", "setCurrentMusic(\""})
                    for (std::size_t at = code.find(call); at != code.npos; at = code.find(call, at)) {
                        // Without this step the next search would find the same call again and
                        // never end. For playSound("click") it moves 11 characters on, to the c,
                        // and the name runs up to the next quote.
                        at += call.size();
                        const std::string name = code.substr(at, code.find('"', at) - at);
                        CHECK_MESSAGE((name.empty() || listed.contains(name)), entry.path().string(), ": ",
                                      name);
                        ++found;
                    }
            }
        // Guards against passing without having checked a single name, for example after the
        // playing functions are renamed.
        CHECK(found > 0);
    }

    TEST_CASE("every name in the lists of sounds has its sound") {
        for (const Path& file : Files::List(Files::Assets() / "sounds/lists", ".tsv")) {
            const auto list = AudiosListScriptable::Load("sounds/lists/" + file.stem().string());
            for (const NamedAudio& audio : list->audios)
                CHECK_MESSAGE(Resources::Exists(audio.path, {".sound", ".notes", ".ogg", ".wav"}),
                              file.string(), ": ", audio.name);
        }
    }
}

TEST_SUITE("sound lists") {
    TEST_CASE("every voice belongs to a movement") {
        std::set<std::string> voiced;
        for (const Path& file : Files::List(Files::Assets() / "Animator", ".controller")) {
            const std::string controller = Files::Read(file).value_or("");
            // Only lines whose first word is "state" count, and the second word is the animation's
            // name. The size is tested first, so both words exist when they are read.
            for (const std::string_view line : Split(controller, '\n'))
                if (const auto words = Words(line); words.size() > 1 && words[0] == "state") {
                    bool isPassive = false;
                    voiced.insert(AudioLoader::instance().findByAnimationName(words[1], isPassive));
                }
        }
        const std::string table = Files::Read(Files::Assets() / "sounds/voices.tsv").value_or("");
        for (const std::string_view line : Split(table, '\n')) {
            if (line.starts_with("animation\t")) continue;  // the headings
            // Without a tab, find gives npos and the whole line becomes the name. A blank line
            // gives an empty name, which the check lets through.
            const std::string name(line.substr(0, line.find('\t')));
            CHECK_MESSAGE((name.empty() || voiced.contains(name)), "nobody moves like ", name);
        }
    }

    TEST_CASE("a season brings its own sounds; the first entry of a name is the usual one") {
        AudiosListScriptable list;
        list.audios = {{"click", "usual", false, 1, SeasonName::None},
                       {"click", "bells", false, 1, SeasonName::Christmas},
                       {"wind", "snow", false, 1, SeasonName::Christmas},
                       {"wind", "breeze", false, 1, SeasonName::None}};
        // Christmas has its own "click", so "bells" wins although "usual" stands before it.
        list.Init(SeasonName::Christmas);
        CHECK(list.GetNamedAudio("click").path == "bells");
        // A second Init on the same list has to undo the choice made for Christmas.
        list.Init(SeasonName::Summer);
        CHECK(list.GetNamedAudio("click").path == "usual");
        // Neither "wind" entry belongs to summer, so order decides: "snow" comes first and wins,
        // even over the entry with no season.
        CHECK(list.GetNamedAudio("wind").path == "snow");
        // An unknown name gives an entry with an empty path instead of an exception.
        CHECK(list.GetNamedAudio("nothing").path.empty());
    }

    TEST_CASE("an animation finds its voice whatever stands around its name") {
        bool isPassive = false;
        // Both the "anim_" in front and the "_passive_fem" behind are ignored in the search, yet
        // "passive" is still reported through the second argument.
        CHECK(AudioLoader::instance().findByAnimationName("anim_romance_kiss_yes_passive_fem", isPassive) ==
              "romance_kiss_yes");
        CHECK(isPassive);
        CHECK(AudioLoader::instance().GiveMeVoiceClip("romance_kiss_yes", 2, 3, 2)->pitch > 1);
        CHECK_FALSE(AudioLoader::instance().GiveMeVoiceClip("romance_marry02", 1, 1, 2));
    }
}
