/*
 * Fills a box for one food and lets the selected star eat it. Init sets the texts and bars from
 * the food's row and the star's present hunger and energy, then subscribes the button. A click
 * runs OnEatButton, which feeds the star, counts the choice, hides the screens and reports to the
 * tutorial. Only a pointer to the row is kept, so the row must outlive the box.
 */
#include "ui/cooking/UIFreezerItemBox.h"

#include "data/tables/Food_data.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/interface/Tutorial.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/FoodDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "world/objects/HouseRules.h"

using namespace platform;

COMPONENT(UIFreezerItemBox, itemImg, title, num, addHungryText, addEnergyText, btn, currentHungrySlider,
          addHungrySlider, currentEnergySlider, addEnergySlider, energyGo)

static void ShowGain(float need, float reward, ProgressBar& now, ProgressBar& after, Label& gain) {
    // The bars run from 0 to 1, the needs to 100. A need of 80 with a reward of 35 gives .8 and,
    // after the cap, 1, while the label still shows the full 35.
    now.value = need / 100;
    after.value = std::min(need + reward, 100.f) / 100;
    gain.text = reward > 0 ? "+" + LocaleManager::formatNumber(reward, 0) : "";
}

void UIFreezerItemBox::Init(const DAO::Food_data& data, int quantity) {
    food = &data;
    GetObject().name = data.Name;
    itemImg->picture = FoodDAO::GetFoodSprite(data);
    title->text = LocaleManager::getLiteral(data.Name);
    // Any negative quantity means an endless supply and shows a word instead of a count.
    num->text = quantity < 0 ? LocaleManager::getLiteral("unlimited")
                             : Join(quantity, "/", FoodDAO::MAX_OWNED_PRODUCTS);
    btn->text = LocaleManager::getLiteral(data.Solid ? "fridge_eat" : "fridge_drink");
    const VidstarController& eater = *Engine::Get()->GetSelectedVidstar();
    ShowGain(eater.hunger(), float(data.Hunger_reward), *currentHungrySlider, *addHungrySlider,
             *addHungryText);
    ShowGain(eater.energy(), float(data.Energy_reward), *currentEnergySlider, *addEnergySlider,
             *addEnergyText);
    Show(energyGo, data.Energy_reward > 0);
    eaten_ = btn->clicked.Subscribe([this] { OnEatButton(); });
}

void UIFreezerItemBox::OnEatButton() {
    // Needs the pointer that Init sets before it subscribes the button.
    Engine::Get()->EatFood(food, nullptr, false, -1);
    FoodDAO::CountChosen(*food);
    UIController::instance->HideAllScreens();
    Tutorial::CompleteObjective(EObjective::ComeSandwich);
}
