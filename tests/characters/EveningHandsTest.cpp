// Checks that no hand jumps from one frame to the next when people begin something new on an evening out.
#include "tests/characters/JointWatch.h"
#include "tests/world/GoingOut.h"

TEST_CASE("no hand jumps at a disco, on the boat, or when a concert gets better or worse") {
    constexpr float farthest = .1f;  // metres in a frame
    constexpr std::pair<const char*, const char*> evenings[] = {
        {"discoteca", "event=3"}, {"barco", "event=6"}, {"Sala_Conciertos_00", "listens=0"}};
    for (const auto& [scene, setting] : evenings) {
        CAPTURE(scene);
        LivingHouse life(ChannelType::Music, 5, {"house=2", "level=14", "money=3000", setting});
        REQUIRE(LiveUntilScene(life, scene));
        life.LiveSeconds(3);
        JointWatch watch(life);
        watch.Until([] { return false; }, 30);
        watch.CheckHands(farthest);
    }
}
