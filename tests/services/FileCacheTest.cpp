// Pictures that the game has rendered are written on a thread. Until then, they are found all the same.
#include <doctest/doctest.h>

#include <chrono>
#include <thread>

#include "data/tables/Savegame.h"
#include "platform/render/Picture.h"
#include "services/utilities/FileCacheManager.h"
#include "tests/simulation/NewGame.h"

using namespace platform;

namespace {

// Keeps the disk busy for a moment, so that whatever is written next has to wait.
void HoldUpDisk() {
    SaveThread::Add("busy", [] { return std::this_thread::sleep_for(std::chrono::milliseconds(200)), true; },
                    {});
}

}  // namespace

TEST_SUITE("file cache") {
    TEST_CASE("a cover that still waits for the disk is found, and then lies there whole") {
        const NewGame game(ChannelType::Gaming);
        const auto cover = std::make_shared<Picture>(ivec2(8), Colour{1, 0, 0, 1});
        const std::string file = FileCacheManager::GetFilenameCache("games", "waffles");
        HoldUpDisk();
        FileCacheManager::SetPhoto("games", "waffles", cover, true);
        for (std::size_t i = 0; i < FileCacheManager::maxCacheSize; ++i)
            FileCacheManager::SetPhoto("games", Join("other ", i), cover, false);
        CHECK_FALSE(Files::Exists(file));
        CHECK(FileCacheManager::GetPhoto("games", "waffles") == cover);
        SaveThread::Finish();
        const auto written = Picture::Decode(Files::Read(file).value());
        REQUIRE(written);
        CHECK(written->Get({4, 4}).r > .9f);
    }

    TEST_CASE("the pictures of a deleted game don't come back, nor does an old portrait") {
        const NewGame game(ChannelType::Gaming);
        const auto picture = std::make_shared<Picture>(ivec2(8), Colour{1, 0, 0, 1});
        HoldUpDisk();
        for (const char* section : {"games", "videos", "social", "faces"}) {
            CAPTURE(section);
            FileCacheManager::SetPhoto(section, "mia", picture, true);
            const Path file = FileCacheManager::GetFilenameCache(section, "mia");
            CHECK(Files::Exists(file) == (std::string_view(section) == "faces"));
        }
        const std::string hash = Engine::Get()->savegameData->Random_hash;
        GameSaver::DeleteSlot(hash);
        SaveThread::Finish();
        for (const char* section : {"games", "videos", "social", "faces"})
            CHECK_FALSE(Files::Exists(Files::Cache() / section / hash));
    }
}
