// Checks that the shelf opens fast after a long career, and that painting covers makes no frame late.
#include <doctest/doctest.h>

#include "platform/core/Text.h"
#include "platform/scene/World.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Interface.h"
#include "services/interface/Ui.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/video/studio/CaratulaGenerator.h"
#include "simulation/video/studio/VideoCaratulaGenerator.h"
#include "tests/bench/ProcessorSeconds.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/simulation/video/Videos.h"
#include "ui/collections/UICollectionItemBox.h"

using namespace platform;

namespace {

// Plays a number of frames in a living house, runs a step of the test at the start of each, and
// sums up their processor time and the longest one. The first test compares the sums of a small
// and a large collection. The other two ask for many covers in a single frame and look at the
// longest, while counting the pictures that come back.
struct Cost {
    double all = 0, longest = 0;  // milliseconds
};

// Refreshing the shapes of the canvases here puts the cost of building them into the measured
// time, although nothing is drawn.
void Show(LivingHouse& house) {
    house.Frame();
    Interface::Update();
    for (Canvas* const canvas : Interface::Canvases()) canvas->RefreshShapes();
}

Cost Frames(LivingHouse& house, int count, const std::function<void(int frame)>& before) {
    Show(house);  // not measured: the HUD draws all its shapes in the first frame
    Cost cost;
    for (int frame = 0; frame < count; ++frame) {
        const double start = ProcessorSeconds();
        // Runs inside the measured time, so that opening a screen or asking for covers counts as
        // part of its frame.
        before(frame);
        Show(house);
        const double took = (ProcessorSeconds() - start) * 1000;
        cost.all += took;
        cost.longest = std::max(cost.longest, took);
    }
    return cost;
}

// Opens the shelf, then the options of its first game, because they count the videos about that game.
double Opening(int games, int videos) {
    LivingHouse house(ChannelType::Gaming, 5, {Join("games=", games)});
    const auto owned = GamingGameLibraryDAO::GetOwnedGames(0);
    for (int i = 0; i < videos; ++i) {
        const auto video = Videos::OfNewestGame(VideoType::Gameplay);
        Videos::SetUp(*video);
        // Deals the videos out in turn: with 200 owned games, 3,000 videos give 15 to each. At
        // least one game must be owned, because the remainder is taken by their number.
        video->data->Extra_id = owned[std::size_t(i) % owned.size()]->Id;
        video->status = Videos::Step::Finish;
        video->Save();
    }
    // Each round sums 20 frames, and the least of five sums counts, because other programs may
    // disturb a round.
    double best = 1e9;
    for (int round = 0; round < 5; ++round) {
        best = std::min(
            best, Frames(house, 20, [](int frame) {
                      if (frame == 0) Ui::ShowScreen(EPopup::CollectionGames);
                      // The shelf has had ten frames to appear by now; its box must exist, as the
                      // result of the search is used unchecked.
                      if (frame == 10)
                          World::Get().FindComponent<UICollectionItemBox>()->UICollectionItemBox::OnOK();
                  }).all);
        // A shelf that never opened would look fast, so make sure that it is there before hiding
        // it.
        REQUIRE(Ui::IsScreenLoadedAndActive(EPopup::CollectionGames));
        Ui::HideScreen(EPopup::CollectionGames);
        house.LiveSeconds(.2f);
    }
    return best;
}

}  // namespace

TEST_CASE("a shelf of 200 games with 3,000 videos opens as fast as one of ten") {
    const double small = Opening(10, 10), large = Opening(200, 3000);
    MESSAGE("ten: ", small, " ms; 200 and 3,000: ", large, " ms");
    // A ratio holds on slow and fast machines alike: if ten games take 40 ms, 200 must stay below
    // 80.
    CHECK(large < 2 * small);
}

TEST_CASE("forty covers and forty pictures of videos, asked for at once, hold no frame for more than 33 ms") {
    LivingHouse house(ChannelType::Gaming, 5, {"games=60"});
    const auto games = GamingGameLibraryDAO::GetOwnedGames(0, 40);
    int painted = 0;
    // Counts only the calls that bring a picture, not those that come with none.
    const auto count = [&](const auto& picture) { painted += bool(picture); };
    const Cost cost = Frames(house, 200, [&](int frame) {
        for (const DAO::Gaming_game* game : games) {
            if (frame == 0) CaratulaGenerator::Instance().GetCaratulaForGame(*game, count);
            // By frame 50 the covers have had time to finish, and the remaining 150 frames are for
            // the pictures of the videos.
            if (frame == 50)
                VideoCaratulaGenerator::Instance().GetCaratulaForVideo(house.engine().vidstar.get(), *game,
                                                                       VideoType::Review, count, "");
        }
    });
    MESSAGE("longest frame: ", cost.longest, " ms");
    // 40 covers and 40 pictures of videos: a request still unanswered after 200 frames fails here,
    // even if no frame was long.
    CHECK(painted == 80);
    CHECK(cost.longest < 33);
}

TEST_CASE("the covers of forty recipes, asked for at once, hold no frame for more than 33 ms") {
    LivingHouse house(ChannelType::Cocina, 5, {"chef=1", "cookbook=40"});
    const auto recipes = CocinaLibraryDAO::GetOwnedRecetas(0, 40, -1);
    int painted = 0;
    const Cost cost = Frames(house, 100, [&](int frame) {
        for (const DAO::Cocina_receta* recipe : recipes)
            if (frame == 0)
                CaratulaGenerator::Instance().GetCaratulaForReceta(
                    *recipe, [&](const auto& picture) { painted += bool(picture); });
    });
    MESSAGE("longest frame: ", cost.longest, " ms");
    CHECK(painted == 40);
    CHECK(cost.longest < 33);
}
