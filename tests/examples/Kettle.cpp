// The example in world/README.md: a thing in the house that people can use.
#include <doctest/doctest.h>

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/hud/menus/UICircularMenu.h"
#include "ui/hud/menus/UISpawner.h"
#include "world/objects/HouseRules.h"
#include "world/objects/TActionObject.h"
#include "world/objects/furniture/TBed.h"

class TKettle : public TActionObject {
public:
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;
    void OnUsed(PlayerStateManager& by) override;
};

COMPONENT_FROM(TKettle, TActionObject)

static constexpr int drinkTea = 0;  // OnActionClicked gets this number for "drink_tea"

std::vector<MenuData> TKettle::Offer() {
    if (!IsPlayerFree()) return {};
    return {Option("drink_tea", drinkTea).Unless(HouseRules::WhyNotNow())};
}

void TKettle::OnActionClicked(int action) {
    NotClickedObject();
    if (action != drinkTea) return;
    PlayerStateManager& player = HouseRules::GetPlayer();
    player.EnqueueAction({EOrderActions::OA_Use, player, platform::Ref<TObject>(this)});
}

void TKettle::OnUsed(PlayerStateManager& by) {
    by.vidstar->SetEnergy(by.vidstar->energy() + 10);
}

TEST_CASE("whoever uses a thing made by the recipe walks there first, and gets nothing if called off") {
    for (const bool isCalledOff : {false, true}) {
        CAPTURE(isCalledOff);
        LivingHouse house(ChannelType::Gaming);
        VidstarController& star = *house.engine().vidstar;
        platform::SceneObject& object = platform::World::Get().GetScene().AddChild("Kettle");
        TKettle& kettle = object.AddComponent<TKettle>();
        kettle.trStart = FindThing<TBed>()->trStart;
        star.SetEnergy(50);
        kettle.ClickedObject({});
        platform::ForgetErrors();  // assets/texts has no text "drink_tea"
        REQUIRE(UISpawner::GetActiveMenu());
        UISpawner::GetActiveMenu()->ItemClicked(drinkTea);
        const auto isAtIt = [&] { return house.player().currentStateEnum == EPlayerStates::PS_Use; };
        REQUIRE(house.LiveUntil(isAtIt, 30));
        CHECK(star.energy() < 51);
        if (isCalledOff) house.player().CancelAllOrders();
        REQUIRE(house.LiveUntil([&] { return !isAtIt(); }, 10));
        CHECK(star.energy() == doctest::Approx(isCalledOff ? 50 : 60).epsilon(.02));
    }
}
