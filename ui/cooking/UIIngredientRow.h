// An ingredient of a finished recipe.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Cocina_ingrediente_data;
}
namespace platform {
class Image;
class Label;
class Stars;
}  // namespace platform

class UIIngredientRow : public platform::Component {
public:
    void Init(const DAO::Cocina_ingrediente_data& ingredient);

    // ---- Set by its template.
    platform::Ref<platform::Image> icon;
    platform::Ref<platform::Label> nameText;
    platform::Ref<platform::Stars> quality;
};
