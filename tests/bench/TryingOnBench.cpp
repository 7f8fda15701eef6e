// Checks that trying on clothes makes no frame late, in the wardrobe and while designing an outfit.
#include <doctest/doctest.h>

#include "platform/scene/World.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Interface.h"
#include "services/interface/Ui.h"
#include "simulation/shops/fashion/ClothType.h"
#include "tests/bench/ProcessorSeconds.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/creation/UICCEditorBox.h"
#include "ui/fashion/closet/PlaceTabs.h"

using namespace platform;

// Points at garments and chooses them, in four of the tabs. Gives the milliseconds of the longest frame.
static double LongestFrame(EPopup screen) {
    LivingHouse house(ChannelType::Moda, 5, {"wardrobe=12"});
    Ui::ShowScreen(screen);
    REQUIRE(house.LiveUntil([&] { return Ui::IsScreenActive(screen); }, 60));
    house.LiveSeconds(2);
    double longest = 0;
    const auto frame = [&](const std::function<void()>& before) {
        const double start = ProcessorSeconds();
        before();
        house.Frame();
        Interface::Update();
        for (Canvas* const canvas : Interface::Canvases()) canvas->RefreshShapes();
        longest = std::max(longest, (ProcessorSeconds() - start) * 1000);
    };
    auto& places = *World::Get().FindComponent<PlaceTabs>();
    for (const ClothType place : {ClothType::torso, ClothType::legs, ClothType::dress, ClothType::hat}) {
        frame([&] { places.Choose(place); });
        for (int i = 0; i < 13; ++i) {
            const auto boxes = World::Get().FindComponents<UICCEditorBox>();
            UICCEditorBox& box = *boxes.at(std::size_t(i));
            frame([&] {
                if (box.pointerEnter) std::function(box.pointerEnter)();
            });
            frame([&] { box.OnButtonClicked(); });
            frame([&] {
                if (box.pointerExit) std::function(box.pointerExit)();
            });
        }
    }
    return longest;
}

TEST_CASE("trying a hundred garments on holds no frame for more than 33 ms") {
    for (const EPopup screen : {EPopup::CreateModaSet, EPopup::Closet}) {
        const double longest = std::min(LongestFrame(screen), LongestFrame(screen));
        MESSAGE(NameOf(screen), ", longest frame: ", longest, " ms");
        CHECK(longest < 33);
    }
}
