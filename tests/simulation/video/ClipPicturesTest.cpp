// What was filmed for a clip lies on the disk before the game is saved, but only if it is of use.
#include <doctest/doctest.h>

#include "data/tables/Savegame.h"
#include "data/tables/Video_clip.h"
#include "platform/render/Picture.h"
#include "platform/render/Screen.h"
#include "simulation/video/cards/ClipPictures.h"
#include "tests/simulation/NewGame.h"
#include "tests/simulation/video/Videos.h"

using namespace platform;

namespace {

struct Filming {
    NewGame game{ChannelType::Gaming};
    Filming() { REQUIRE(Screen::Open({.size = {480, 270}, .hidden = true})); }

    static std::shared_ptr<ClipData> NewClip(int frames) {
        const auto still = std::make_shared<Picture>(ivec2(8), Colour{0, 1, 0, 1});
        auto clip = std::make_shared<ClipData>(nullptr, still, 0, ClipData::Modifier{}, ClipData::Modifier{});
        Videos::Film(*clip, frames);
        return clip;
    }
    static std::vector<Path> FilesKept() {
        SaveThread::Finish();
        SaveThread::Update();
        return Files::List(Files::Cache() / "clips" / Engine::Get()->savegameData->Random_hash, ".jpg");
    }
    static ClipData SavedAndLoaded(ClipData& clip) {
        DAO::DAOExcel::Video_clip->DeleteData([](const DAO::Video_clip&) { return true; });
        clip.Save(7);
        return ClipData(*DAO::DAOExcel::Video_clip->fill().front());
    }
};

}  // namespace

TEST_SUITE("pictures of clips") {
    TEST_CASE("a film is kept before the game is saved, and comes back the right way up") {
        const Filming filming;
        const auto clip = filming.NewClip(5);
        ClipPictures::KeepEarly(*clip);
        CHECK(filming.FilesKept().size() == 1);
        Videos::Film(*clip, 6);  // the act went on
        const ClipData loaded = filming.SavedAndLoaded(*clip);
        REQUIRE(filming.FilesKept().size() == 1);
        REQUIRE(loaded.film);
        CHECK(loaded.film->GetLength() == 6);
        CHECK(loaded.texture->Get({9, 9}).b > .9f);  // the fourth frame

        // The film is let go when the cut is handed in, but an older save still needs the file.
        const Path file = filming.FilesKept().front();
        const std::string before = Files::Read(file).value();
        clip->film = nullptr;
        clip->Save(7);
        filming.FilesKept();
        CHECK(Files::Read(file).value() == before);
    }

    TEST_CASE("the files of clips that were thrown away are deleted, unless a save knows them") {
        const Filming filming;
        for (int video = 0; video < 9; ++video)
            for (int i = 0; i < 7; ++i) {
                const auto clip = filming.NewClip(1);
                ClipPictures::KeepEarly(*clip);
                if (video == 0) clip->Save(7);
            }
        CHECK(filming.FilesKept().size() == 7 + 1);  // the newest one goes when the next clip is filmed
    }

    TEST_CASE("what couldn't be written is written by the next save") {
        const Filming filming;
        const Path folder = Files::Cache() / "clips";
        Files::Write(folder, "in the way");
        const auto clip = filming.NewClip(1);
        ClipPictures::KeepEarly(*clip);
        CHECK(filming.FilesKept().empty());
        Files::Remove(folder);
        CHECK(filming.SavedAndLoaded(*clip).film);
    }
}
