// New recipes: somebody has to invent what the kitchen videos are about.
#include "platform/core/Text.h"
#include "platform/ui/Control.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/whole_game/Habit.h"
#include "tests/whole_game/Self.h"
#include "tests/whole_game/Touch.h"

using namespace platform;

namespace {

// The first two of the pantry.
Routine MixRecipe() {
    std::vector<Ref<const SceneObject>> ingredients;
    for (const Control* one : Touch::Usable<Control>()) {
        const SceneObject* shelf = one->GetObject().GetParent();
        if (shelf && shelf->name == "Pantry" && one->GetObject().name != "Empty")
            ingredients.push_back(&one->GetObject());
    }
    for (std::size_t i = 0; i < std::min<std::size_t>(2, ingredients.size()); ++i) {
        co_await Touch::Click(ingredients[i]);
        co_await RealSeconds(.4);
    }
    co_await Touch::ClickInTurn({"Cook"});
}
bool WantsRecipe() {
    return Self::HasTime() && Engine::GetChannelType() == ChannelType::Cocina && !Self::Star().hasRecetaReady;
}
Routine BeginRecipe() {
    co_await Touch::Choose("Shelf", {"New recipe"});
    co_await RealSeconds(1);
}
Routine Taste() {
    co_await Touch::Choose(Join("Vidstar_", Self::Star().name()), {"Taste the recipe"});
}

}  // namespace

Habits Inventions() {
    return {{"choose a cuisine", [] { return Touch::CanClick("Carnivoros"); },
             [] { return Touch::Click("Carnivoros"); }, 1},
            {"mix a recipe", [] { return Touch::CanClick("Cook"); }, MixRecipe, 2},
            {"name it", [] { return Touch::CanClick("AnyName") && Touch::CanClick("Save"); },
             [] { return Touch::ClickInTurn({"AnyName", "Save"}); }, 2},
            {"taste it", [] { return Self::IsFree() && Self::Star().hasRecetaReady; }, Taste, 10},
            {"invent a recipe", WantsRecipe, BeginRecipe, 240, 1}};
}
