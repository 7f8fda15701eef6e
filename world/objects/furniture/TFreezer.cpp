#include "world/objects/furniture/TFreezer.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Food_data.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Tutorial.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/FoodDAO.h"
#include "simulation/vidstar/ProgressController.h"
#include "world/objects/HouseRules.h"

COMPONENT_FROM(TFreezer, TActionObject, dish, drink, cooked)

static constexpr int buyFood = 1, lookInside = 2, firstFood = 100;
static constexpr int mostFoods = 4;  // in the menu

// Returns how many portions are left for new orders.
static int CountPortions(const DAO::Food_data& food) {
    const PlayerStateManager& player = HouseRules::GetPlayer();
    const auto isWaiting = [&](const auto& order) {
        const bool isBeingEaten = order == player.currentOrderQueue && player.foodToEat;
        return order->foodToEat == &food && !isBeingEaten;
    };
    const int owned = FoodDAO::getNumOwned(food.Id);
    return food.Endless ? owned : owned - int(std::ranges::count_if(player.actionQueue, isWaiting));
}

void TFreezer::Start() {
    TActionObject::Start();
    SetName("freezer");
}

void TFreezer::ClickedObject(platform::vec3 point) {
    TActionObject::ClickedObject(point);
    if (canDoClick && IsPlayerFree() && Offer().empty()) Tutorial::RemindOfTask();
}

std::vector<MenuData> TFreezer::Offer() {
    using enum ProgressController::ProgressElement;
    if (!IsPlayerFree()) return {};
    const bool tutorial = Tutorial::IsRunning();
    std::vector<MenuData> options;
    if ((Tutorial::IsFreeOr(EObjective::AbreNevera) || Tutorial::IsActiveObjective(EObjective::Comer)) &&
        !(tutorial && HouseRules::IsOrdered(EOrderActions::OA_Eat)))
        options.push_back(Option("OA_Eat", eat));
    if (Engine::Get()->progress->CheckProgressElement(FoodShop) &&
        Tutorial::IsFreeOr(EObjective::AbreTiendaComida))
        options.push_back(Option("buy_food", buyFood));
    if (!tutorial) {
        // In the first house, OA_Eat means mom's cooking, so the player's own food needs another option.
        if (Engine::Get()->current_house == 0) options.push_back(Option("look_into_fridge", lookInside));
        foods = FoodDAO::GetOwnedFoods();
        int shown = 0;
        for (std::size_t i = 0; i < foods.size() && shown < mostFoods; ++i) {
            if (CountPortions(*foods[i]) < 1) continue;
            options.push_back(Option(foods[i]->Name, firstFood + int(i)));
            options.back().icon = "food";
            ++shown;
        }
    }
    return options;
}

void TFreezer::OnActionClicked(int action) {
    NotClickedObject();
    if (action == buyFood) return HouseRules::OpenWebShop(HouseRules::Store::Food);
    PlayerStateManager& player = HouseRules::GetPlayer();
    if (action == eat || action == lookInside) {
        OrderQueue order(EOrderActions::OA_Eat, player, platform::Ref<TObject>(this));
        order.eatsOwnFood = action == lookInside;
        player.EnqueueAction(std::move(order));
        Tutorial::CompleteObjective(EObjective::Comer);
    } else if (const int i = action - firstFood; i >= 0 && std::size_t(i) < foods.size()) {
        const DAO::Food_data* food = foods[std::size_t(i)];
        player.EnqueueAction({EOrderActions::OA_Eat, player, platform::Ref<TObject>(this), food});
        FoodDAO::CountChosen(*food);
    }
}
