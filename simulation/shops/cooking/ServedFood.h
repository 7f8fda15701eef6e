// What lies on the plate when a recipe is done, and where: a special dish, or something cooked of each
// ingredient. A cover, a video's picture and the plate in the star's hands all show it so.
#pragma once
#include <string>
#include <vector>

#include "platform/core/Math.h"

namespace DAO {
struct Cocina_ingrediente_data;
struct Cocina_receta;
}  // namespace DAO

struct ServedFood {
    std::string name;         // of its model in `house/` and its picture in `GUI2.0/Cocina/Dishes/`
    platform::vec2 at{0, 0};  // from the middle of the plate to the right and to the front; its rim is at 1
    float size = 1;           // 1: alone on the plate

    static std::vector<ServedFood> Of(const DAO::Cocina_receta& recipe);  // what lies in front comes first
    static std::string NameOf(const DAO::Cocina_ingrediente_data& ingredient);
};
