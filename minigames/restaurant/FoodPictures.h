// The pictures of what one cooks, by their numbers; art/restaurant/pictures.sh takes them of the models.
#pragma once
#include <memory>
#include <string_view>

namespace platform {
class Picture;
}
class CookedOrderData;

namespace FoodPictures {

using Picture = std::shared_ptr<platform::Picture>;

Picture Raw(int main);
Picture Cooked(int main, int topping = -1);
Picture Topping(int topping);
Picture Glass();
Picture Tool(std::string_view icon);
Picture Held(const CookedOrderData& order);  // as it lies in the cook's hands

}  // namespace FoodPictures
