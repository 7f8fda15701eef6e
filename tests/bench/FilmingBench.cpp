// Measures how long the game stands still to keep what was filmed, and covers.
#include <doctest/doctest.h>

#include "platform/render/Picture.h"
#include "platform/render/Screen.h"
#include "simulation/video/cards/ClipPictures.h"
#include "simulation/video/studio/CaratulaGenerator.h"
#include "tests/bench/ProcessorSeconds.h"
#include "tests/simulation/NewGame.h"
#include "tests/simulation/video/Videos.h"

using namespace platform;

// Times one piece of work on the processor clock of this thread and turns it into milliseconds.
// The test films seven clips of the greatest length, saves the game with them and then asks for
// the cover of each game not yet owned. From the clips and the covers it keeps the longest single
// time, not the sum, because one slow call is enough to hold up a frame.
template <class Work>
static double MillisecondsOf(Work&& work) {
    const double began = ProcessorSeconds();
    work();
    return (ProcessorSeconds() - began) * 1000;
}

TEST_CASE("neither a film, nor a save with seven of them, nor a cover makes a long frame") {
    constexpr double longFrame = 33;
    NewGame game(ChannelType::Gaming);
    REQUIRE(Screen::Open({.size = {1280, 720}, .hidden = true}));
    const auto video = Videos::OfNewestGame(VideoType::Gameplay);
    game.engine().videoMaker.push_back(video);
    Videos::SetUp(*video);
    video->status = Videos::Step::Editing;
    double film = 0;
    for (int i = 0; i < 7; ++i) {
        Videos::AddClip(*video);
        ClipData& clip = *video->clips.back();
        // Filming itself isn't measured, only the KeepEarly that follows it.
        Videos::Film(clip, FilmStrip::mostFrames);
        film = std::max(film, MillisecondsOf([&] { ClipPictures::KeepEarly(clip); }));
    }
    const double save = MillisecondsOf([&] { game.Save(); });
    double cover = 0;
    int covers = 0;
    for (const DAO::Gaming_game* one : GamingGameLibraryDAO::GetNotOwnedGames()) {
        const auto paint = [&] {
            CaratulaGenerator::Instance().GetCaratulaForGame(*one, [&](const auto&) { ++covers; });
        };
        cover = std::max(cover, MillisecondsOf(paint));
        // Lets the game go on between two covers, outside the measured time.
        game.Frame(.001f);
    }
    // Without this, an empty list of games would leave cover at 0 and pass.
    CHECK(covers > 10);
    MESSAGE("film ", film, " ms, save ", save, " ms, cover ", cover, " ms");
    CHECK(film < longFrame);
    CHECK(save < longFrame);
    CHECK(cover < longFrame);
}
