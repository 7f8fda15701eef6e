/*
 * Builds small arrangements of restaurant models, photographs them one after another and writes
 * them as PNG files for the game's interface. PhotographAll decides from the restaurant's data
 * which models belong together and what the picture is called. Photograph puts them on a temporary
 * stand, lets Photo aim and shoot, and clears the stand away before the next arrangement. That is
 * why the pictures are awaited in turn and not taken side by side.
 */
#include "tools/photos/FoodPhotographer.h"

#include "minigames/restaurant/data/CSVBasedGameData.h"
#include "platform/core/Text.h"
#include "platform/render/Camera.h"
#include "platform/render/ModelRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "tools/photos/Photo.h"
#include "world/places/Showpiece.h"

using namespace platform;

COMPONENT(FoodPhotographer, camera, done)

void FoodPhotographer::Start() {
    StartRoutine(PhotographAll());
}

Routine FoodPhotographer::PhotographAll() {
    const std::string food = "GUI2.0/Cocina/Food/food_", tools = "GUI2.0/Cocina/Utensilios/";
    // Lives as long as the routine, so the references taken in the loops below stay valid while a
    // picture is awaited.
    CSVBasedGameData data;
    data.LoadData();
    // A cooked main lies .01 above the plate's origin. The id must be in Mains, because `at`
    // throws otherwise.
    const auto cooked = [&](int main) -> std::vector<Thing> {
        return {{"plate"}, {Join("MainRaws/", data.Mains.at(main).Model3D, "_rawCooked"), {0, .01f, 0}}};
    };
    for (const auto& [id, main] : data.Mains) {
        // Main 3 gives food_iconos_3_raw without a plate, and then food_iconos_3 on one.
        co_await Photograph(Join(food, "iconos_", id, "_raw"), {{Join("MainRaws/", main.Model3D, "_raw")}});
        co_await Photograph(Join(food, "iconos_", id), cooked(id));
    }
    for (const auto& [number, dish] : data.Dishes) {
        // A negative number means that the dish lacks a main or a topping; looking it up below
        // would throw.
        if (dish.Main < 0 || dish.Topping < 0) continue;
        std::vector<Thing> things = cooked(dish.Main);
        things.push_back(
            {Join("Toppings/", data.Toppings.at(dish.Topping).Model3D), {.075f, .03f, .115f}, .8f});
        // Main 3 with topping 1 becomes food_iconos_3_1.
        co_await Photograph(Join(food, "iconos_", dish.Main, "_", dish.Topping), std::move(things));
    }
    for (const auto& [id, topping] : data.Toppings)
        co_await Photograph(Join(food, "side_", id), {{"Toppings/" + topping.Model3D}});
    for (const auto& [id, tool] : data.Tools)
        co_await Photograph(tools + tool.Icon, {{"Tools/" + tool.Model3D}});
    co_await Photograph(tools + "drink", {{"Tools/" + data.Drink.Model3D}});
    co_await Photograph(food + "iconos_glass", {{"glass"}});
    co_await Photograph(food + "iconos_burned", {{"plate"}, {"MainRaws/chicken_rawBurned", {0, .01f, 0}}});
    done->SetActive(true);
}

// Both parameters are taken by value, because the routine is suspended while it still needs them.
Routine FoodPhotographer::Photograph(std::string picture, std::vector<Thing> things) {
    constexpr ivec2 size{176, 160};
    SceneObject& stand = GetObject().AddChild("Stand");
    for (const Thing& thing : things) {
        SceneObject& part = stand.AddChild("Part");
        part.SetLocalPosition(thing.at);
        part.SetLocalScale(thing.size);
        part.AddComponent<ModelRenderer>().SetModel(Model::Load("Cocina/3DModels/" + thing.model));
    }
    // The new parts get a frame before their bounds are measured.
    co_await NextFrame();
    // Seen from rather high up, so that one looks onto the plate.
    Photo::Aim(*camera, Showpiece::BoundsOf(stand), {.3f, .85f, 1});
    Photo::Take(*camera, picture, size);
    stand.Destroy();
    // Lets the old stand go before the next one is built in the same place.
    co_await NextFrame();
}
