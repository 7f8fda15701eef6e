// Invents new recipes, and names recipes and outfits, because the videos are about them.
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Cocina_ingrediente_owned.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "platform/play/Hands.h"
#include "platform/play/ThingFinder.h"
#include "platform/ui/Control.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/whole_game/Habit.h"
#include "tests/whole_game/KitchenSense.h"
#include "tests/whole_game/Self.h"
#include "tests/whole_game/Shopping.h"
#include "tests/whole_game/Touch.h"
#include "ui/cooking/UIStoreOfFoodItem.h"
#include "ui/fashion/sets/UIModaSetCreation.h"
#include "ui/hud/HudRules.h"

using namespace platform;

namespace {

// Looks among the shelves that can be used now; null if none holds the ingredient, which MixRecipe
// then leaves out.
UIStoreOfFoodItem* ShelfWith(std::int64_t ingredient) {
    for (UIStoreOfFoodItem* shelf : Touch::Usable<UIStoreOfFoodItem>())
        if (shelf->GetSlot().owned && shelf->GetSlot().owned->Id_ingrediente == ingredient) return shelf;
    return nullptr;
}
Routine ChooseCuisine() {
    // Cuisine 0 means that there is no idea, and the page is left by Back.
    const int cuisine = KitchenSense::BestIdea().cuisine;
    co_await Touch::Click(cuisine ? std::string(NameOf(CocinaLibraryDAO::Gastronomia(cuisine))) : "Back");
}
Routine MixRecipe() {
    // Asked again instead of kept from ChooseCuisine, and held as a copy while the clicks below
    // take their time.
    const KitchenSense::Idea idea = KitchenSense::BestIdea();
    // Clicked first, so that ingredients from before do not get into this recipe.
    co_await Touch::Click("Empty");
    for (const std::int64_t ingredient : idea.ingredients) {
        if (const auto* shelf = ShelfWith(ingredient)) co_await Touch::Click(shelf->GetObject());
        co_await RealSeconds(.4);
    }
    if (idea.cuisine) co_await Touch::ClickInTurn({"Cook"});
    // If a name can be given, the screen stays open for NameIt; otherwise it is left here.
    if (!Touch::CanClick("AnyName")) co_await Touch::ClickInTurn({"All right", "Back", "Back"});
}
// Chooses clothes before an event.
Routine Dress() {
    auto choice = int(Time::RealNow());  // so that the clothes vary
    for (const char* place : {"Legs", "Shoes", "Tops"}) {
        co_await Touch::Click(place);
        co_await RealSeconds(.3);
        // Two or three times Right, then Return. The lowest bit of the choice decides, and halving
        // brings up the next one: 5 gives 3, 2 and 3 steps for the three places.
        for (int steps = 2 + choice % 2; steps >= 0; --steps) {
            co_await Hands::Press(steps > 0 ? "Right" : "Return");
            co_await RealSeconds(.2);
        }
        choice /= 2;
    }
}
Routine NameIt() {
    co_await Touch::ClickInTurn({"AnyName"});
    co_await Touch::Click(std::string(Touch::FirstOf({"Save", "Keep it"})));
    co_await RealSeconds(1);
}

bool HasNews() {
    return Self::Star().hasRecetaReady || Self::Star().hasModaSetReady;
}
// A finished recipe or outfit has to be looked at first, and an order already queued must not be
// given twice.
bool WantsRecipe() {
    return Self::IsFree() && Engine::GetChannelType() == ChannelType::Cocina && !HasNews() &&
           !HudRules::Player()->IsOrderEnqueued(EOrderActions::OA_CreateRecetaAuto) &&
           KitchenSense::NeedsDish();
}
// Just opens the page; ChooseCuisine and MixRecipe carry on when their controls can be clicked.
Routine BeginRecipe() {
    co_await Touch::Choose("Shelf", {"New recipe"});
    co_await RealSeconds(1);
}
Routine LookAtIt() {
    co_await Touch::Choose(Join("Vidstar_", Self::Star().name()), {"Taste the recipe", "Look at the outfit"});
}

}  // namespace

// Steps on an open screen come before those that need Self::IsFree. Buying comes before inventing
// under the same condition, with a list made for a third of the spare money; its rest of 60
// seconds lets inventing have its turn even if that list is not empty yet.
Habits Inventions() {
    return {{"name it", [] { return Touch::CanClick("AnyName"); }, NameIt, 2},
            {"choose a cuisine", [] { return Touch::CanClick("Carnivoros"); }, ChooseCuisine, 1},
            {"mix a recipe", [] { return Touch::CanClick("Cook"); }, MixRecipe, 2},
            {"choose clothes",
             [] {
                 // The screen for designing outfits has to be ruled out, because it may show the
                 // same places.
                 return Touch::Shown<UIModaSetCreation>().empty() && Touch::CanClick("Legs") &&
                        Touch::CanClick("Shoes");
             },
             Dress, 2},
            {"look at it", [] { return Self::IsFree() && HasNews(); }, LookAtIt, 10},
            {"buy ingredients",
             [] { return WantsRecipe() && !KitchenSense::ShoppingList(Self::Spare() / 3).empty(); },
             [] { return BuyIngredients(KitchenSense::ShoppingList(Self::Spare() / 3)); }, 60},
            {"invent a recipe", WantsRecipe, BeginRecipe, 60}};
}
