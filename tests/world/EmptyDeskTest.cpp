// An empty desk's offer stands on the desk, and the pointer finds it there.
#include <doctest/doctest.h>

#include "platform/core/Text.h"
#include "platform/play/ThingFinder.h"
#include "platform/scene/SceneObject.h"
#include "simulation/channel/ChannelType.h"
#include "tests/simulation/LivingHouse.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TBasicPCBuyer.h"

using namespace platform;

TEST_SUITE_BEGIN("furnishing");

TEST_CASE("the pointer finds the offer on an empty desk, in each house") {
    for (int number = 2; number < 6; ++number) {
        INFO("house ", number);
        LivingHouse house(ChannelType::Gaming, 5, {Join("house=", number), "money=90000"});
        house.LiveSeconds(1);
        TBasicPCBuyer* const offer = FindThing<TBasicPCBuyer>();
        REQUIRE(offer);
        std::string problem;
        CHECK_MESSAGE(ThingFinder::FindSpot(offer->GetObject(), problem), problem);
    }
}

TEST_SUITE_END();
