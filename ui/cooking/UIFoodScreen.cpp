#include "ui/cooking/UIFoodScreen.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Food_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "services/interface/Tutorial.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/FoodDAO.h"
#include "simulation/vidstar/ProgressController.h"
#include "ui/cooking/UIFreezerItemBox.h"
#include "ui/input/InputEventManager.h"
#include "ui/tutorial/TutorialManager.h"
#include "ui/widgets/AllowUnless.h"
#include "world/objects/HouseRules.h"

using namespace platform;

COMPONENT_FROM(UIFoodScreen, UIWindowScreen, origianlBoxItem, trContent, shopButton)

static constexpr std::int64_t sandwich = 4;  // the row of Food_data that is eaten in the tutorial

static Refusal WhyNotEat(const DAO::Food_data& food) {
    return RefuseIf(Tutorial::IsRunning() && food.Type != int(FoodData::TYPE::SANDWICH), "refused_lesson");
}

void UIFoodScreen::In(delegate_InFinished callback) {
    UIWindowScreen::In(std::move(callback));
    ListenWhileEnabled(shopButton->clicked, [this] { OnButtonStore(); });
    ListenToKey(InputEventManager::OnAlt1, [this] { OnButtonStore(); });
    ListenWhileEnabled(TutorialManager::OnTutorialChange, [this](EObjective) {
        for (const UIFreezerItemBox* box : trContent->FindComponents<UIFreezerItemBox>())
            AllowUnless(*box->btn, WhyNotEat(*box->food));
    });
}

void UIFoodScreen::FillData() {
    firstAdded = false;
    Clear(*trContent);
    for (const DAO::Food_data* food : FoodDAO::GetEndlessFoods()) FillBox(*food, -1);
    for (const DAO::Food_data* food : FoodDAO::GetStoreFoods())
        if (const int left = FoodDAO::getNumOwned(food->Id); left > 0) FillBox(*food, left);
    Tutorial::CompleteObjective(EObjective::AbreNevera);
    Show(shopButton,
         Engine::Get()->progress->CheckProgressElement(ProgressController::ProgressElement::FoodShop));
}

UIFreezerItemBox* UIFoodScreen::GetBoxItem() {
    return &AddBox<UIFreezerItemBox>(origianlBoxItem, *trContent);
}

UIFreezerItemBox* UIFoodScreen::FillBox(const DAO::Food_data& food, int q) {
    UIFreezerItemBox* box = GetBoxItem();
    box->Init(food, q);
    AllowUnless(*box->btn, WhyNotEat(food));
    if (box->btn->interactable && !std::exchange(firstAdded, true)) BeginAt(*box->btn);
    return box;
}

void UIFoodScreen::OnButtonClose() {
    if (Tutorial::IsRunning() && FoodDAO::getNumOwned(sandwich) > 0) return Tutorial::RemindOfTask();
    Out({});
}

void UIFoodScreen::OnButtonStore() {
    if (Tutorial::IsRunning() || !shopButton->IsActive()) return;
    PlayerStateManager& player = HouseRules::GetPlayer();
    const PlayerStateManager::Order meal = player.currentOrderQueue;
    player.CancelCurrentAction();
    HouseRules::OpenWebShop(HouseRules::Store::Food);
    // "Tired and hungry" orders a meal and then sleep. Both are ordered again behind the shopping, but if the
    // list is full, only the sleep.
    const auto waiting = std::ranges::find(player.actionQueue, EOrderActions::OA_Rest, &OrderQueue::order);
    if (waiting == player.actionQueue.end()) return;
    const PlayerStateManager::Order sleep = *waiting;
    if (meal && !player.WhyNot(*meal)) player.EnqueueAction(meal);
    player.CancelCurrentAction(sleep->id);
    player.EnqueueAction(sleep);
}
