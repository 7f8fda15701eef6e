/*
 * The services around the game are tested against real but private counterparts: web requests go
 * to small servers on this computer, settings and crash reports into a temporary folder of this
 * process, and the crash happens in a child process. Requests move on only while Http::Update is
 * called, so tests wait by polling. Settings are held in memory, so tests forget them to make the
 * next question read the file.
 */
#include <arpa/inet.h>
#include <doctest/doctest.h>
#include <netinet/in.h>
#include <sys/socket.h>
#include <sys/wait.h>
#include <unistd.h>

#include <chrono>
#include <csignal>
#include <thread>

#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/system/Coding.h"
#include "platform/system/CrashReports.h"
#include "platform/system/Http.h"
#include "platform/system/Json.h"
#include "platform/system/Settings.h"
#include "platform/system/System.h"
#include "tests/platform/LocalServer.h"

using namespace platform;

TEST_SUITE_BEGIN("system");

namespace {

// Gives up after 500 rounds of 10 milliseconds, about 5 seconds. REQUIRE then ends the test, as
// its further checks would read an unfinished answer.
void WaitFor(const HttpAnswer& answer) {
    for (int i = 0; i < 500 && !answer.isDone; ++i) {
        Http::Update();
        std::this_thread::sleep_for(std::chrono::milliseconds(10));
    }
    REQUIRE(answer.isDone);
}

struct DataFolder {
    // The process number keeps test runs at the same time apart. Being a member initializer, it is
    // set before the constructor's body uses it.
    Path path = std::filesystem::temp_directory_path() / Join("player-test-", int(getpid()));
    DataFolder() {
        Files::SetData(path);
        // Drops what was loaded from elsewhere, so the next access reads this folder.
        Settings::Forget();
    }
    ~DataFolder() {
        Settings::Forget();
        Files::Remove(path);
    }
};

}  // namespace

TEST_CASE("requests reach a server and bring back its answer") {
    // Sends the request back as the body, so the checks below can see exactly what went over the
    // wire.
    LocalServer server([](const std::string& request) {
        if (request.starts_with("GET /missing")) return Page("404 Not Found", "no");
        return Page("200 OK", request);
    });
    int calls = 0;
    // The callback counts only good answers, and the sum of 1 also shows that it wasn't called
    // twice.
    const auto asked = Http::Send({.url = server.url + "/a", .query = {{"who", "Nana & Volt"}}},
                                  [&](const HttpAnswer& answer) { calls += answer.IsGood(); });
    WaitFor(*asked);
    CHECK(calls == 1);
    // The & in the value is encoded, since it would otherwise begin another field.
    CHECK(asked->body.starts_with("GET /a?who=Nana%20%26%20Volt HTTP"));
    CHECK(asked->type == "text/plain");

    const auto form = Http::Send({.url = server.url, .form = {{"platform", "PC"}, {"note", "a=b"}}});
    WaitFor(*form);
    CHECK(form->body.starts_with("POST"));
    CHECK(form->body.ends_with("platform=PC&note=a%3Db"));

    // The length of 4 is given because the text starts with a zero byte, at which a plain literal
    // would end. A file also turns the form into one of several parts.
    const auto upload = Http::Send({.url = server.url,
                                    .form = {{"user", "7"}},
                                    .files = {{"screen", "shot.png", std::string("\0PNG", 4), "image/png"}}});
    WaitFor(*upload);
    CHECK(upload->body.find("name=\"screen\"; filename=\"shot.png\"") != std::string::npos);
    CHECK(upload->body.find(std::string("\0PNG", 4)) != std::string::npos);

    // A redirection is followed only without files, so that the player's files go to no other server.
    LocalServer elsewhere(
        [&](const std::string&) { return Page("307 Temporary Redirect\r\nLocation: " + server.url, ""); });
    const auto led = Http::Send({.url = elsewhere.url}),
               leftAlone = Http::Send({.url = elsewhere.url, .files = {{"save", "a.vsg", "mine"}}});
    WaitFor(*led);
    WaitFor(*leftAlone);
    CHECK(led->status == 200);
    CHECK(leftAlone->status == 307);

    const auto missing = Http::Send({.url = server.url + "/missing"});
    WaitFor(*missing);
    CHECK(missing->status == 404);
    CHECK_FALSE(missing->IsGood());
}

TEST_CASE("a request that can't be answered ends with a reason, and in time") {
    // Answers after .6 seconds, later than the first request's limit of .2, and with 5000 bytes,
    // more than the last one's limit of 1000.
    LocalServer slow([](const std::string&) {
        std::this_thread::sleep_for(std::chrono::milliseconds(600));
        return Page("200 OK", std::string(5000, 'x'));
    });
    const auto late = Http::Send({.url = slow.url, .timeLimit = .2f});
    // Nothing is expected to listen on port 1, so the connection is refused.
    const auto nowhere = Http::Send({.url = "http://127.0.0.1:1/"});
    // Files of the computer must not be readable through a web request.
    const auto file = Http::Send({.url = "file:///etc/passwd"});
    for (const auto& answer : {late, nowhere, file}) {
        WaitFor(*answer);
        CHECK_FALSE(answer->error.empty());
        CHECK(answer->body.empty());
    }
    const auto large = Http::Send({.url = slow.url, .sizeLimit = 1000});
    WaitFor(*large);
    CHECK(large->error == "The answer is larger than allowed");

    Http::Stop();
}

TEST_CASE("settings outlive a run, whatever stands in them") {
    const DataFolder folder;
    Settings::SetFloat("musicVolume", .1f);
    Settings::SetInt("SEEN", -3);
    // Tab and line end separate keys and values in the file, and the backslash marks escaped ones,
    // so all three must survive the way there and back.
    Settings::SetText("odd\tkey", "two\nlines\\ and a\ttab");
    CHECK(Settings::Save());
    Settings::Forget();
    // Compared exactly, so the number must be written with enough digits.
    CHECK(Settings::GetFloat("musicVolume") == .1f);
    CHECK(Settings::GetInt("SEEN") == -3);
    CHECK(Settings::GetText("odd\tkey") == "two\nlines\\ and a\ttab");
    // The stored .1 is no whole number, so the default is given.
    CHECK(Settings::GetInt("musicVolume", 5) == 5);
    CHECK(Settings::GetText("missing", "-") == "-");
}

TEST_CASE("settings that were edited on another system lose the end of their lines") {
    const DataFolder folder;
    // Without special care the values would keep the \r, and the folder's path would name another
    // folder.
    Files::Write(folder.path / "settings.txt", "CLOUD_FOLDER\t/home/mia/copies\r\nSEEN\t3\r\n");
    Settings::Forget();
    CHECK(Settings::GetText("CLOUD_FOLDER") == "/home/mia/copies");
    CHECK(Settings::GetInt("SEEN") == 3);
}

TEST_CASE("settings are written only after a change, and a folder that can't be written is no harm") {
    const DataFolder folder;
    Settings::SetInt("a", 1);
    CHECK(Settings::Save());
    Files::Remove(folder.path);
    // The same value again is no change, so Save succeeds without writing, and the removed folder
    // doesn't come back.
    Settings::SetInt("a", 1);
    CHECK(Settings::Save());
    CHECK_FALSE(Files::Exists(folder.path));

    // A file in the folder's place makes writing fail, whatever the rights of the user running the
    // test.
    Files::Write(folder.path, "a file where the folder should be");
    Settings::SetInt("a", 2);
    CHECK_FALSE(Settings::Save());
    // A failed save must not lose the value in memory.
    CHECK(Settings::GetInt("a") == 2);
    Files::Remove(folder.path);
    CHECK(Settings::Save());  // writes the change that couldn't be written before
}

TEST_CASE("two games on one folder keep each other's settings") {
    const DataFolder folder;
    Settings::SetInt("volume", 1);
    Settings::SetInt("old", 1);
    CHECK(Settings::Save());
    // Plays the other game, which saved after this one had read the file. Save must apply only its
    // own changes to what stands there now: volume becomes 2 instead of 5, old goes, and the other
    // game's key stays.
    Files::Write(folder.path / "settings.txt", "old\t1\nother game\t3\nvolume\t5\n");
    Settings::SetInt("volume", 2);
    Settings::Remove("old");
    CHECK(Settings::Save());
    Settings::Forget();
    CHECK(Settings::GetInt("volume") == 2);
    CHECK_FALSE(Settings::Has("old"));
    CHECK(Settings::GetInt("other game") == 3);

    // Clears the keys of the other game as well, not just those set here.
    Settings::RemoveAll();
    CHECK(Settings::Save());
    Settings::Forget();
    CHECK_FALSE(Settings::Has("other game"));
}

TEST_CASE("settings that can't be read, or not all, keep their file under another name") {
    const DataFolder folder;
    const Path file = folder.path / "settings.txt";
    const auto isKept = [&](int number, std::string_view text) {
        // A file that is missing gives an empty optional, which equals no text.
        return Files::Read(folder.path / Join("settings_kept_", number, ".txt")) == text;
    };
    // The second line has no tab and so is no setting. The first is still taken over, and the
    // whole original is kept beside the new file.
    Files::Write(file, "medal\t1\ngarbage\n");
    Settings::SetInt("volume", 1);
    CHECK(Settings::Save());
    CHECK(isKept(1, "medal\t1\ngarbage\n"));
    CHECK(Files::Read(file) == "medal\t1\nvolume\t1\n");

    // If the file can't be read any more, the settings in memory are written to a new one.
    Files::Remove(file);
    // A folder under the file's name can't be read as a file. It is moved away as number 2, since
    // number 1 is taken, and medal comes from memory.
    Files::MakeFolder(file);
    Settings::SetInt("volume", 2);
    CHECK(Settings::Save());
    CHECK(Files::Exists(folder.path / "settings_kept_2.txt"));
    CHECK(Files::Read(file) == "medal\t1\nvolume\t2\n");
}

TEST_CASE("the language is that of the computer's other programs") {
    constexpr std::array names{"LC_ALL", "LC_MESSAGES", "LANG", "LANGUAGE"};
    std::map<std::string, std::string> before;
    for (const char* name : names)
        if (const char* value = std::getenv(name)) before[name] = value;
    // LC_ALL goes before LC_MESSAGES, and that before LANG; empty ones count as unset. LANGUAGE is
    // a list whose first entry wins over them, except when the locale is C, as the last case
    // shows.
    const struct {
        std::array<const char*, 4> settings;  // in the order of `names`
        std::string_view language;
    } cases[] = {{{"", "", "es_ES.UTF-8", ""}, "es"},
                 {{"", "", "de", ""}, "de"},
                 {{"", "", "zh_TW.UTF-8", ""}, "tw"},
                 {{"", "", "C.UTF-8", ""}, "en"},
                 {{"", "", "", ""}, "en"},
                 {{"", "", "de_DE.UTF-8", "en_US:de"}, "en"},
                 {{"", "fr_FR.UTF-8", "de_DE.UTF-8", ""}, "fr"},
                 {{"it_IT.UTF-8", "fr_FR.UTF-8", "de_DE.UTF-8", ""}, "it"},
                 {{"C", "", "de_DE.UTF-8", "fr"}, "en"}};
    for (const auto& one : cases) {
        for (std::size_t i = 0; i < names.size(); ++i) setenv(names[i], one.settings[i], 1);
        CHECK(System::Language() == one.language);
        // A language chosen in the game goes before the environment, until the next round sets the
        // variables anew.
        System::SetLanguage("pl");
        CHECK(System::Language() == "pl");
    }
    // Removes all first, so that variables which weren't there before don't stay behind as empty
    // ones.
    for (const char* name : names) unsetenv(name);
    for (const auto& [name, value] : before) setenv(name.c_str(), value.c_str(), 1);
}

TEST_CASE("a crash leaves a report for the next start") {
    const DataFolder folder;
    // The child has a copy of `folder` with the parent's path, so its report lands where the
    // parent looks.
    if (const pid_t child = fork(); child == 0) {
        // Keeps the crash's output out of the test's own.
        close(STDERR_FILENO);
        CrashReports::Watch();
        raise(SIGSEGV);
        // Reached only if the signal didn't end the child, which the parent then notices. _exit
        // runs no destructors, so the child can't remove the folder.
        _exit(0);
    } else {
        int status = 0;
        // The report is complete only once the child has ended.
        waitpid(child, &status, 0);
        CHECK(WIFSIGNALED(status));
    }
    CHECK(CrashReports::Last().find("memory that isn't there") != std::string::npos);
}

TEST_CASE("bytes survive Base64 and gzip; damaged ones are refused") {
    // A fixed seed gives the same bytes in each run.
    Random chance(3);
    // Includes empty input and each remainder of a division by 3, on which Base64's padding
    // depends.
    for (int size = 0; size < 70; ++size) {
        std::string bytes;
        for (int i = 0; i < size; ++i) bytes += char(chance.Next());
        CHECK(FromBase64(ToBase64(bytes)) == bytes);
        CHECK(Gunzip(Gzip(bytes)) == bytes);
    }
    CHECK(ToBase64("Nana") == "TmFuYQ==");
    // In turn: a length that isn't a multiple of four, padding in the middle, a foreign character,
    // and nothing but padding.
    for (const std::string_view broken : {"TmFuY", "Tm=uYQ==", "TmFu*A==", "===="})
        CHECK_FALSE(FromBase64(broken));

    const std::string packed = Gzip(std::string(100000, 'a'));
    // A small packet can unpack to something huge; the limit of 5000 refuses this one of 100000.
    CHECK_FALSE(Gunzip(packed, 5000));
    for (std::size_t size = 0; size < packed.size(); size += 7)
        CHECK_FALSE(Gunzip(std::string_view(packed).substr(0, size)));
    CHECK(Md5("abc") == "900150983cd24fb0d6963f7d28e17f72");
}

TEST_CASE("JSON that is missing or wrong reads as nothing") {
    const Json reply =
        Json::Parse(R"({"list":[{"season":"Winter","day":21},{"day":"3"}],"big":1e300})", "test");
    REQUIRE(reply["list"].Items().size() == 2);
    CHECK(reply["list"].Items()[0]["season"].Text() == "Winter");
    CHECK(reply["list"].Items()[1]["day"].Int() == 3);
    // Asking a list for a key gives nothing, and nothing can be asked further, so a chain needs no
    // checks in between.
    CHECK(reply["list"]["day"]["deeper"].Text("-") == "-");
    // 1e300 doesn't fit an int, so the default is returned.
    CHECK(reply["big"].Int(7) == 7);
    CHECK(Json::Parse("{\"a\":", "test")["a"].Text("-") == "-");
    // Only the broken text counts as an error; the missing values above add none. The count is
    // shared, so it is cleared for what follows.
    CHECK(ErrorCount() == 1);
    ForgetErrors();
}

TEST_SUITE_END();
