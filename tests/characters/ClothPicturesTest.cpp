// Pictures of garments, which are taken one by one in later frames.
#include <doctest/doctest.h>

#include "characters/avatar/ClothPictures.h"
#include "data/DAOExcel.h"
#include "data/tables/Cloth_item.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "tests/RunFrames.h"

// Counts picture deliveries over two requests: the first gets its frame and must arrive, the
// second is overtaken by fresh game loads and must not.
TEST_CASE("a garment's picture comes in the next frame, unless another game has begun") {
    platform::World::Get().Clear();
    int arrived = 0;
    const auto ask = [&](const char* colour) {
        // Loading first means the row is looked up anew for each request.
        DAO::DAOExcel::loadGame({});
        const DAO::Cloth_item& garment = *ClothDAO::GetCloth(ClothType::torso, 0).back();
        REQUIRE_FALSE(garment.Path_prefab.empty());
        ClothPictures::Instance().Get(garment, colour, "", [&](ClothPictures::Picture) { ++arrived; });
    };
    ask("color_red_hex");
    RunFrames(1);
    CHECK(arrived == 1);

    ask("color_blue_hex");
    DAO::DAOExcel::loadGame({});
    DAO::DAOExcel::loadGame({});  // now the garment's row is gone
    RunFrames(2);
    // The counter is never reset, so a delivery for blue would make it 2.
    CHECK(arrived == 1);
    platform::World::Get().Clear();
}
