// Checks that shops fill over several frames, so that no frame takes too long.
#include <doctest/doctest.h>

#include "characters/avatar/AvatarData.h"
#include "data/tables/Cloth_item.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Interface.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/bench/ProcessorSeconds.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/framework/UIController.h"
#include "world/objects/HouseRules.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/furniture/TClothCloset.h"

using namespace platform;

// Opens each screen in turn and measures every frame from the order to open it until it has been
// active for 30 frames. The worst frame of a round counts, and the best round decides. Between two
// rounds all screens are hidden and the player becomes idle again, so that the next order starts
// from the same state.
TEST_CASE("no frame takes long while a shop, the wardrobe or the computer's screen comes and fills") {
    LivingHouse house(ChannelType::Gaming);
    house.engine().vidstar->mainLevel = 40;
    // Gives the player all the torso clothes for the avatar's sex, so that the wardrobe has much
    // to show.
    for (const DAO::Cloth_item* top :
         ClothDAO::GetCloth(ClothType::torso, int(house.engine().vidstar->avatar->sex)))
        ClothDAO::AddPurchaseCloth(top->Id);
    const std::pair<EPopup, std::function<void()>> ways[] = {
        {EPopup::Shop, [] { HouseRules::OpenWebShop(StoreType::Main); }},
        {EPopup::Shop, [] { HouseRules::OpenWebShop(StoreType::Decoration); }},
        {EPopup::Shop, [] { HouseRules::OpenWebShop(StoreType::Technology); }},
        {EPopup::Shop, [] { HouseRules::OpenWebShop(StoreType::Clothing); }},
        {EPopup::Closet, [&] { house.Order(EOrderActions::OA_ChangeAppearance, FindThing<TClothCloset>()); }},
        {EPopup::InfoPC, [&] { FindThing<TComputer>()->OpenInfoMenu(); }}};
    for (const auto& [kind, open] : ways) {
        INFO(NameOf(kind));
        double best = 1;  // the least of several rounds, because other programs slow down some
        // Ends as soon as one round stays below 33 ms. As best starts at 1 s, at least one round
        // is played.
        for (int round = 0; round < 10 && best >= .033; ++round) {
            open();
            double worst = 0;
            // Frames before the screen is active are measured, too, but don't count towards the
            // 30.
            for (int frames = 0, shown = 0; shown < 30;
                 shown += UIController::instance->IsScreenActive(kind)) {
                // Stops the test if the screen doesn't come, instead of waiting for ever.
                REQUIRE(++frames < 1000);
                const double start = ProcessorSeconds();
                house.Frame();
                for (Canvas* const canvas : Interface::Canvases()) canvas->RefreshShapes();
                worst = std::max(worst, ProcessorSeconds() - start);
            }
            best = std::min(best, worst);
            UIController::instance->HideAllScreens();
            // The wardrobe and the computer may keep the player busy, so give them up to ten
            // seconds to finish.
            house.LiveUntil([&] { return house.player().currentStateEnum == EPlayerStates::PS_Idle; }, 10);
        }
        CHECK(best < .033);
    }
}
