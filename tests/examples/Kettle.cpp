// The recipe for a thing that one can click, as world/README.md tells it.
#include <doctest/doctest.h>

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/hud/menus/UICircularMenu.h"
#include "ui/hud/menus/UISpawner.h"
#include "world/objects/HouseRules.h"
#include "world/objects/TActionObject.h"

class TKettle : public TActionObject {
public:
    void ClickedObject(platform::vec3 point) override;
    void OnActionClicked(int action) override;
};

COMPONENT_FROM(TKettle, TActionObject)

static constexpr int drinkTea = 0;

void TKettle::ClickedObject(platform::vec3 point) {
    if (BeginMenu()) OpenMenu(point, {Option("drink_tea", drinkTea)});
}

void TKettle::OnActionClicked(int action) {
    NotClickedObject();
    VidstarController& star = *HouseRules::GetPlayer().vidstar;
    if (action == drinkTea) star.SetEnergy(star.energy() + 10);
}

TEST_CASE("a thing made by the recipe can be clicked and does what it says") {
    LivingHouse house(ChannelType::Gaming);
    house.engine().vidstar->SetEnergy(50);
    TKettle& kettle = house.player().GetObject().AddChild("Kettle").AddComponent<TKettle>();
    kettle.ClickedObject({});
    platform::ForgetErrors();  // assets/texts has no words for tea
    REQUIRE(UISpawner::GetActiveMenu());
    UISpawner::GetActiveMenu()->ItemClicked(drinkTea);
    CHECK(house.engine().vidstar->energy() == doctest::Approx(60).epsilon(.01));
}
