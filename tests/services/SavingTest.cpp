// Saves never get lost: not by a game that ends while it writes, not by a full disk, not by strange names.
#include <doctest/doctest.h>
#include <signal.h>
#include <sys/resource.h>
#include <sys/wait.h>

#include <cstdlib>
#include <future>
#include <thread>

#include "data/DAOExcel.h"
#include "data/tables/Delivery_data.h"
#include "data/tables/Savegame.h"
#include "platform/core/FolderLock.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/scene/World.h"
#include "services/saving/GameSaver.h"
#include "services/saving/SaveGameDataManager.h"
#include "services/saving/SaveThread.h"
#include "services/settings/PlayerPrefsCustom.h"
#include "simulation/engine/Engine.h"
#include "tests/services/DataFolder.h"

using namespace platform;
using DAO::DAOExcel;

namespace {

void RunFrame() {
    Time::Advance(.016f);
    World::Get().Update();
    World::Get().LateUpdate();
}

SaveGameDataManager& Saves() {
    return SaveGameDataManager::Instance();
}

std::optional<bool> SaveAndWait(const std::string& slot, std::optional<SaveMetadata> metadata = {}) {
    std::optional<bool> result;
    Saves().SaveSlot(slot, [&](bool saved) { result = saved; }, std::move(metadata));
    for (int i = 0; i < 5000 && !result; ++i) {
        SaveThread::Finish();
        RunFrame();
    }
    return result;
}

bool Load(const std::string& slot) {
    bool isLoaded = false;
    Saves().LoadSlot(slot, [&](bool loaded) { isLoaded = loaded; });
    return isLoaded;
}

void BeginGame(const std::string& name) {
    Saves().LoadDefaultGame({});
    if (DAOExcel::Savegame->size() == 0) {
        DAO::Savegame* const save = DAOExcel::Savegame->New();
        save->Save();
    }
    DAOExcel::Savegame->fill().front()->Name = name;
}

std::string NameInTables() {
    return DAOExcel::Savegame->fill().front()->Name;
}

struct SavedGame : DataFolder {
    SavedGame() { BeginGame("one"); }
    ~SavedGame() { World::Get().Clear(); }
};

struct CloudGame : SavedGame {
    CloudGame() {
        Files::MakeFolder(cloud);
        PlayerPrefsCustom::SetString("CLOUD_FOLDER", cloud.string());
        Saves().Init({});
    }
    ~CloudGame() {
        PlayerPrefsCustom::DeleteKey("CLOUD_FOLDER");
        Saves().Init({});
    }
    const Path cloud = path / "cloud";
};

// The names in all save slots, sorted. They tell a test which progress is still there.
std::vector<std::string> AllGames() {
    std::vector<std::string> names;
    for (const std::string& slot : Saves().GetSlots()) {
        REQUIRE(Load(slot));
        names.push_back(NameInTables());
    }
    std::ranges::sort(names);
    return names;
}

void PlayOn(const std::string& name, const std::string& slot) {
    DAOExcel::Savegame->fill().front()->Name = name;
    REQUIRE(SaveAndWait(slot, SaveMetadata{"Ana", "Top Chef", 3, 12}) == true);
}

using Names = std::vector<std::string>;

// The number of bytes that this process has read so far.
std::int64_t BytesRead() {
    const std::string counts = Files::Read("/proc/self/io").value_or("");
    const std::size_t at = counts.find("rchar: ");
    REQUIRE(at != counts.npos);
    return std::strtoll(counts.c_str() + at + 7, nullptr, 10);
}

// Forks this process; the copy logs only warnings and errors.
pid_t QuietFork() {
    const pid_t child = fork();
    if (child == 0 && !std::freopen("/dev/null", "w", stdout)) _exit(8);
    return child;
}

// Saves again and again, and writes the number of each finished save into the pipe `tells`.
[[noreturn]] void SaveUntilTheEnd(int tells) {
    for (int number = 1;; ++number) {
        DAOExcel::Savegame->fill().front()->Name = ToText(std::int64_t(number));
        if (SaveAndWait("slot") == true) [[maybe_unused]]
            const ssize_t told = write(tells, &number, sizeof number);
    }
}

// Gives 0 if the slot can be loaded and is at least as new as `safe`, the last save that was finished. If
// none was finished, the slot may be missing.
int ExitCodeOfLoading(int safe) {
    if (safe == 0 && !Files::Exists(SaveGameDataManagerPC::getFullFilename("slot"))) return 0;
    if (!Load("slot")) return 1;
    const std::string name = NameInTables();
    return name == "one" || ToWhole(name).value_or(0) >= safe ? 0 : 2;
}

}  // namespace

TEST_SUITE("saving") {
    TEST_CASE_FIXTURE(SavedGame, "a slot is saved with what describes it, listed, loaded and deleted") {
        CHECK(SaveAndWait("ana_topchef_1", SaveMetadata{"Ana|x", "Top\nChef", 3, 12}) == true);
        CHECK(Saves().GetSlots() == std::vector<std::string>{"ana_topchef_1"});
        const SaveMetadata shown = SaveMetadata::parse("ana_topchef_1");
        CHECK(shown.ToString() == "Ana x|Top Chef|3|12");
        CHECK(Saves().GetSaveSlotDate("ana_topchef_1") != "-");
        BeginGame("two");
        CHECK(Load("ana_topchef_1"));
        CHECK(NameInTables() == "one");

        bool isDeleted = false;
        Saves().DeleteSlot("ana_topchef_1", [&](bool deleted) { isDeleted = deleted; });
        for (int i = 0; i < 10; ++i) RunFrame();
        CHECK(isDeleted);
        CHECK_FALSE(Saves().ExistsAnySlot());
        CHECK(Saves().GetSaveSlotDate("ana_topchef_1") == "-");
        CHECK(SaveMetadata::parse("ana_topchef_1").channel_name == "topchef");  // taken from the slot's name
    }

    TEST_CASE_FIXTURE(SavedGame, "names with slashes, dots and line breaks stay in the folder of saves") {
        for (const std::string& name : std::vector<std::string>{"../../outside", "a/b", "..", ".",
                                                                "line\nbreak", "", std::string(400, 'x')}) {
            CAPTURE(name);
            CHECK(SaveAndWait(name) == true);
            CHECK(Load(name));
        }
        const std::vector<std::string> slots = Saves().GetSlots();
        for (const std::string& slot : slots) CHECK(Load(slot));
        for (const auto& entry : std::filesystem::recursive_directory_iterator(path))
            if (entry.path().extension() == ".vsg")
                CHECK(entry.path().parent_path() == SaveGameDataManagerPC::getSavegamesPath());
    }

    TEST_CASE_FIXTURE(SavedGame, "a full disk loses neither the old save nor the game") {
        CHECK(SaveAndWait("slot") == true);
        DAOExcel::Savegame->fill().front()->Name = "newer";
        signal(SIGXFSZ, SIG_IGN);
        rlimit before{};
        getrlimit(RLIMIT_FSIZE, &before);
        const rlimit full{100, before.rlim_max};
        setrlimit(RLIMIT_FSIZE, &full);
        const std::optional<bool> result = SaveAndWait("slot", SaveMetadata{"Newer", "x", 1, 99});
        setrlimit(RLIMIT_FSIZE, &before);
        CHECK(result == false);
        CHECK(SaveGameDataManager::WhyNotSaved().find(path.string()) != std::string::npos);
        CHECK(NameInTables() == "newer");
        CHECK(SaveMetadata::parse("slot").level == -1);  // the list still describes the old save
        CHECK(Load("slot"));
        CHECK(NameInTables() == "one");
        CHECK(Files::List(SaveGameDataManagerPC::getSavegamesPath()).size() == 1);
    }

    TEST_CASE_FIXTURE(SavedGame, "the text that is saved is that of the request, and the newest save wins") {
        int finished = 0;
        for (const char* name : {"a", "b", "c"}) {
            DAOExcel::Savegame->fill().front()->Name = name;
            Saves().SaveSlot("slot", [&](bool) { ++finished; }, {});
        }
        BeginGame("another game");
        SaveThread::Finish();
        RunFrame();
        RunFrame();
        CHECK(finished == 3);
        CHECK(Load("slot"));
        CHECK(NameInTables() == "c");
    }

    TEST_CASE_FIXTURE(SavedGame, "two games that write the same slot at once leave a whole save") {
        const std::string one(300'000, '1'), other(500'000, '2');
        const auto write = [](const std::string& text) {
            for (int i = 0; i < 20; ++i)
                CHECK(Files::Write(SaveGameDataManagerPC::getFullFilename("slot"), text));
        };
        write(one);
        {
            const std::jthread otherGame([&] { write(other); });
            const std::jthread thisGame([&] { write(one); });
            for (int i = 0; i < 50; ++i) {
                const auto text = Files::Read(SaveGameDataManagerPC::getFullFilename("slot"));
                CHECK((text == one || text == other));
            }
        }
        CHECK(Files::List(SaveGameDataManagerPC::getSavegamesPath()).size() == 1);
    }

    TEST_CASE_FIXTURE(SavedGame,
                      "what a game left that ended hard is cleared away, and no copy of the player's") {
        const Path saves = SaveGameDataManagerPC::getSavegamesPath();
        for (const char* name : {"slot.vsg.draft-aB3x_9", "slot.vsg.backup", "slot.vsg.aB3xZ9"}) {
            Files::Write(saves / name, "x");
            std::filesystem::last_write_time(
                saves / name, std::filesystem::file_time_type::clock::now() - std::chrono::hours(2));
        }
        Saves().Init({});
        CHECK(Files::List(saves) == std::vector<Path>{saves / "slot.vsg.aB3xZ9", saves / "slot.vsg.backup"});
    }

    TEST_CASE_FIXTURE(SavedGame, "a save replaces only what it goes back to") {
        const Path slot = SaveGameDataManagerPC::getFullFilename("slot");
        PlayOn("day 1", "slot");
        PlayOn("day 2", "_auto_slot");
        REQUIRE(Load("_auto_slot"));
        PlayOn("day 3", "slot");
        CHECK(AllGames() == Names{"day 2", "day 3"});

        // If the player goes on from an older automatic save, the newer progress must be kept, too.
        REQUIRE(Load("_auto_slot"));
        PlayOn("day 2, again", "slot");
        PlayOn("day 3, again", "slot");
        CHECK(AllGames() == Names{"day 2", "day 3", "day 3, again"});
        int kept = 0;
        for (const std::string& name : Saves().GetSlots())
            kept += SaveMetadata::parse(name).alias.starts_with("Ana (kept from ");
        CHECK(kept == 1);

        // Two running games save to the same slot in turns: the last save of each must be kept.
        REQUIRE(Load("slot"));
        std::vector<std::string> otherGame;
        for (const char* day : {"other 4", "other 5"}) {
            PlayOn(day, "slot");
            otherGame.push_back(*Files::Read(slot));
        }
        REQUIRE(Load("_auto_slot"));
        for (const std::string& written : otherGame) {
            Files::Write(slot, written);
            PlayOn("mine", "slot");
        }
        CHECK(AllGames() == Names{"day 2", "day 3", "mine", "other 5"});
    }

    TEST_CASE_FIXTURE(SavedGame,
                      "a game goes on from where it was, whatever times a backup gives the files") {
        PlayOn("day 1", "slot");
        PlayOn("day 2", "_auto_slot");
        for (const char* const older : {"slot", "_auto_slot"}) {
            std::filesystem::last_write_time(
                SaveGameDataManagerPC::getFullFilename(older),
                std::filesystem::file_time_type::clock::now() + std::chrono::hours(1));
            CHECK(Saves().GetSlots() == Names{"_auto_slot", "slot"});
        }
    }

    TEST_CASE_FIXTURE(SavedGame, "saves are listed without being read") {
        CHECK(SaveAndWait("slot", SaveMetadata{"Ana", "Top Chef", 3, 12}) == true);
        Files::Write(SaveGameDataManagerPC::getFullFilename("large"), std::string(5'000'000, 'x'));
        const std::int64_t before = BytesRead();
        CHECK(Saves().ExistsAnySlot());
        for (const std::string& slot : Saves().GetSlots()) {
            SaveMetadata::parse(slot);
            Saves().GetSaveSlotDate(slot);
        }
        CHECK(BytesRead() - before < 100'000);
    }

    TEST_CASE("saves that come faster than the disk takes them don't pile up") {
        std::promise<void> isUnderWay, disk;
        int writes = 0, good = 0;
        const auto count = [&](bool saved) { good += saved; };
        const auto write = [&] { return ++writes > 0; };
        const auto slowWrite = [&, free = disk.get_future().share()] {
            isUnderWay.set_value();
            free.wait();
            return write();
        };
        SaveThread::Add("one", slowWrite, count);
        isUnderWay.get_future().wait();
        for (int day = 0; day < 100; ++day) SaveThread::Add("one", write, count);
        SaveThread::Add("another", write, count);
        disk.set_value();
        SaveThread::Finish();
        SaveThread::Update();
        CHECK(writes <= 3);  // the save under way, the newest one, and that of the other slot
        CHECK(good == 102);
    }

    TEST_CASE_FIXTURE(SavedGame, "broken and missing slots are refused, and can be deleted") {
        Files::Write(SaveGameDataManagerPC::getFullFilename("broken"), "no save at all");
        CHECK_FALSE(Load("broken"));
        CHECK_FALSE(Load("missing"));
        CHECK(Saves().GetSlots() == std::vector<std::string>{"broken"});
        Saves().DeleteSlot("broken", {});
        for (int i = 0; i < 10; ++i) RunFrame();
        CHECK(Saves().GetSlots().empty());
    }

    TEST_CASE_FIXTURE(SavedGame, "the photos of a game stay while one of its saves does") {
        DAOExcel::Savegame->fill().front()->Random_hash = "its photos";
        for (const char* slot : {"slot", "_auto_slot", "slot (copy)"}) CHECK(SaveAndWait(slot) == true);
        for (const char* slot : {"_auto_slot", "slot (copy)"}) {
            CHECK(Saves().DeleteSlot(slot, {}) == "");
            for (int i = 0; i < 10; ++i) RunFrame();
        }
        CHECK(Saves().DeleteSlot("slot", {}) == "its photos");
    }

    TEST_CASE_FIXTURE(CloudGame,
                      "a save that the player has renamed is loaded and replaced under that name, and so are "
                      "its copy and its automatic save") {
        PlayOn("one", "slot");
        const std::string name = "Mia, before the wedding 12:30?";
        const Path folder = SaveGameDataManagerPC::getSavegamesPath();
        REQUIRE(Files::Rename(folder / "slot.vsg", folder / (name + ".vsg")));
        REQUIRE(Files::Remove(cloud / "slot.vsg"));
        CHECK(Saves().GetSlots() == Names{name});
        CHECK(Load(name));
        PlayOn("two", name);
        CHECK(AllGames() == Names{"two"});
        REQUIRE(Saves().ForceAutoSaveSlot(name, {}));
        CHECK(Saves().GetSlots() == Names{"_auto_" + name, name});
    }

    TEST_CASE_FIXTURE(SavedGame, "files that begin with a dot are no saves") {
        Files::Write(SaveGameDataManagerPC::getSavegamesPath() / "._slot.vsg", "left by another program");
        CHECK_FALSE(Saves().ExistsAnySlot());
        CHECK(Saves().GetSlots().empty());
    }

    TEST_CASE_FIXTURE(CloudGame,
                      "a folder of copies that hangs holds up neither saving, listing, loading nor the end") {
        const Path copy = cloud / "slot.vsg";
        {
            const FolderLock hangs(cloud);  // who writes there waits for its end
            PlayOn("one", "slot");
            PlayOn("two", "slot");
            CHECK(AllGames() == Names{"two"});
            bool isDeleted = true;
            Saves().DeleteSlot("slot", [&](bool deleted) { isDeleted = deleted; });
            for (int i = 0; i < 10; ++i) RunFrame();
            CHECK_FALSE(isDeleted);  // it would come back from the folder
            Saves().OnQuit();
            CHECK_FALSE(Files::Exists(copy));
        }
        // Soon after the folder answers again, a save gets its copy.
        const Path file = SaveGameDataManagerPC::getFullFilename("slot");
        while (Files::Read(copy) != Files::Read(file)) PlayOn("three", "slot");
    }

    TEST_CASE_FIXTURE(CloudGame, "with a folder for the cloud, the newer copy counts") {
        CHECK(SaveAndWait("slot") == true);
        const Path copy = cloud / "slot.vsg";
        REQUIRE(Files::Exists(copy));
        BeginGame("from the other machine");
        Files::Write(copy, SaveGameDataManager::CompressSaveGame(DAOExcel::getSaveGameData()));
        std::filesystem::last_write_time(
            copy, std::filesystem::file_time_type::clock::now() + std::chrono::hours(1));
        CHECK(Load("slot"));
        CHECK(NameInTables() == "from the other machine");
        for (const std::string& failed : {std::string(), Files::Read(copy)->substr(0, 100)}) {
            Files::Write(copy, failed);
            std::filesystem::last_write_time(
                copy, std::filesystem::file_time_type::clock::now() + std::chrono::hours(1));
            CHECK(Load("slot"));
            CHECK(NameInTables() == "one");
        }

        CHECK(SaveAndWait("slot") == true);
        const std::string old = *Files::Read(copy);

        // Slots that are only in the cloud are listed by the time of their files, the newest first.
        const auto now = std::filesystem::file_time_type::clock::now();
        for (const auto& [name, hours] :
             {std::pair("_auto_far", 3), std::pair("far", 1), std::pair("by", 2)}) {
            Files::Write(cloud / Join(name, ".vsg"), old);
            std::filesystem::last_write_time(cloud / Join(name, ".vsg"), now - std::chrono::hours(hours));
        }
        const Names all = Saves().GetSlots();
        REQUIRE(all.size() > 3);
        CHECK(Names(all.end() - 3, all.end()) == Names{"far", "by", "_auto_far"});

        // If the local file is damaged, the copy in the cloud is loaded.
        Files::Write(SaveGameDataManagerPC::getFullFilename("slot"), old.substr(0, old.size() / 2));
        CHECK(Load("slot"));
        CHECK(NameInTables() == "one");

        // A copy in the cloud with less progress is ignored, even if its file has a newer time.
        PlayOn("two", "slot");
        Files::Write(copy, old);
        std::filesystem::last_write_time(
            copy, std::filesystem::file_time_type::clock::now() + std::chrono::hours(1));
        CHECK(Load("slot"));
        CHECK(NameInTables() == "two");

        Files::Remove(cloud);
        PlayOn("three", "slot");
        CHECK_FALSE(Files::Exists(cloud));
        CHECK(Load("slot"));
        CHECK(NameInTables() == "three");
    }

    TEST_CASE_FIXTURE(CloudGame, "what was played on another machine comes before the automatic save here") {
        PlayOn("here", "slot");
        REQUIRE(Saves().ForceAutoSaveSlot("slot", {}));  // as when the window is closed
        const Path file = SaveGameDataManagerPC::getFullFilename("slot");
        const std::string old = *Files::Read(file);
        PlayOn("there", "slot");
        Files::Write(file, old);  // only the copy comes from the other machine
        std::filesystem::last_write_time(
            file, std::filesystem::file_time_type::clock::now() - std::chrono::hours(1));
        CHECK(Saves().GetSlots() == Names{"slot", "_auto_slot"});
        CHECK(Load("slot"));
        CHECK(NameInTables() == "there");
    }

    TEST_CASE("an automatic save belongs to its slot") {
        GameSaver::SetSaveGameName("_auto_ana_1");
        CHECK(GameSaver::GetSaveGameName() == "ana_1");
        GameSaver::SetSaveGameName("");
    }

    TEST_CASE("the daily cleaning leaves parcels that nobody has opened") {
        DAOExcel::loadGame({});
        DAOExcel::Delivery_data->clear();
        for (const int unpacked : {0, 1}) {
            DAO::Delivery_data* const parcel = DAOExcel::Delivery_data->New();
            parcel->Id_savegame = Engine::GetSavegame();
            parcel->Delivered = unpacked;
            parcel->Save();
        }
        GameSaver::ClearOldSavegameData(100);
        REQUIRE(DAOExcel::Delivery_data->size() == 1);
        CHECK(DAOExcel::Delivery_data->fill().front()->Delivered == 0);
    }

    // ---- Killing the game while it saves

    // Runs in a process of its own without other threads, because a fork would lack them.
    TEST_CASE("nursery of games that end hard" * doctest::skip()) {
        const char* const wanted = std::getenv("HARD_ENDS");
        Random chance(7);
        SavedGame game;
        for (int round = 0; round < (wanted ? std::atoi(wanted) : 40); ++round) {
            int pipes[2];
            REQUIRE(pipe(pipes) == 0);
            const pid_t player = QuietFork();
            if (player == 0) SaveUntilTheEnd(pipes[1]);
            usleep(useconds_t(chance.Range(1000, 90000)));
            kill(player, SIGKILL);
            waitpid(player, nullptr, 0);
            close(pipes[1]);
            int safe = 0;
            for (int number; read(pipes[0], &number, sizeof number) == sizeof number;) safe = number;
            close(pipes[0]);
            const pid_t next = QuietFork();
            if (next == 0) _exit(ExitCodeOfLoading(safe));
            int status = 0;
            waitpid(next, &status, 0);
            CHECK_MESSAGE(status == 0, "round ", round, ", safe ", safe);
        }
    }

    TEST_CASE("a game that ends while it saves can always be loaded again") {
        const pid_t nursery = fork();
        if (nursery == 0) {
            execl("/proc/self/exe", "unit-tests", "-tc=nursery of games that end hard", "--no-skip",
                  "--minimal", nullptr);
            _exit(9);
        }
        int status = 1;
        waitpid(nursery, &status, 0);
        CHECK(status == 0);
    }
}
