#include "world/objects/furniture/TFreezer.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Food_data.h"
#include "platform/scene/ComponentType.h"
#include "services/online/Statistics.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/FoodDAO.h"
#include "simulation/vidstar/ProgressController.h"
#include "world/objects/HouseRules.h"

COMPONENT_FROM(TFreezer, TActionObject, dish, drink)

static constexpr int eat = 0, buyFood = 1, firstFood = 100;
static constexpr int mostFoods = 4;  // in the menu

void TFreezer::Start() {
    TActionObject::Start();
    SetName("freezer");
}

void TFreezer::ClickedObject(platform::vec3 point) {
    using enum ProgressController::ProgressElement;
    if (!BeginMenu()) return;
    const bool tutorial = HouseRules::IsTutorialRunning();
    std::vector<MenuData> options;
    if (HouseRules::IsFreeOr("AbreNevera") && !(tutorial && HouseRules::IsOrdered(EOrderActions::OA_Eat)))
        options.push_back(Option("OA_Eat", eat));
    if (Engine::Get()->progress->CheckProgressElement(FoodShop) && HouseRules::IsFreeOr("AbreTiendaComida"))
        options.push_back(Option("buy_food", buyFood));
    if (!tutorial) {
        foods = FoodDAO::GetOwnedFoods();
        int shown = 0;
        for (std::size_t i = 0; i < foods.size() && shown < mostFoods; ++i) {
            if (FoodDAO::getNumOwned(foods[i]->Id) < 1) continue;
            options.push_back(Option(foods[i]->Name, firstFood + int(i)));
            ++shown;
        }
    }
    OpenMenu(point, options);
}

void TFreezer::OnActionClicked(int action) {
    NotClickedObject();
    if (action == buyFood) return HouseRules::OpenWebShop(HouseRules::Store::Food);
    PlayerStateManager& player = HouseRules::GetPlayer();
    if (action == eat) {
        player.EnqueueAction({EOrderActions::OA_Eat, player, platform::Ref<TObject>(this)});
    } else if (const int i = action - firstFood; i >= 0 && std::size_t(i) < foods.size()) {
        const DAO::Food_data* food = foods[std::size_t(i)];
        player.foodToEat = food;
        player.autoEat = true;
        player.EnqueueAction({EOrderActions::OA_Eat, player, platform::Ref<TObject>(this), food});
        if (food->Id == 2) Statistics::UpdateStats("NumBreads", 1);
    }
}
