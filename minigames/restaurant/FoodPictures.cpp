#include "minigames/restaurant/FoodPictures.h"

#include "minigames/restaurant/model/CookedOrderData.h"
#include "platform/core/Text.h"
#include "platform/render/Picture.h"

using platform::Join;

static FoodPictures::Picture Food(const std::string& name) {
    return platform::Picture::Load("GUI2.0/Cocina/Food/food_" + name);
}

namespace FoodPictures {

Picture Raw(int main) {
    return Food(Join("iconos_", main, "_raw"));
}
Picture Cooked(int main, int topping) {
    return Food(topping < 0 ? Join("iconos_", main) : Join("iconos_", main, "_", topping));
}
Picture Topping(int topping) {
    return Food(Join("side_", topping));
}
Picture Glass() {
    return Food("iconos_glass");
}
Picture Tool(std::string_view icon) {
    return platform::Picture::Load(Join("GUI2.0/Cocina/Utensilios/", icon));
}
Picture Held(const CookedOrderData& order) {
    if (order.Drink) return Glass();
    if (order.Overcooked) return Food("iconos_burned");
    return Cooked(order.Main, order.Toppings.empty() ? -1 : order.Toppings.front());
}

}  // namespace FoodPictures
