// One recipe of the cookbook.
#pragma once
#include <cstdint>

#include "platform/ui/Control.h"

namespace DAO {
struct Cocina_receta;
}  // namespace DAO
namespace platform {
class Image;
class Label;
class Panel;
class Stars;
}  // namespace platform

class UIRecetarioItem : public platform::Control {
public:
    // Takes the recipe by mutable reference because it may raise Id_gastronomia in it.
    void Init(DAO::Cocina_receta& receta);

    // Holds the cuisine number after that correction. UIRecetario compares it with the chosen tab.
    std::int64_t gastronomia = 0;

    // ---- Set by its template.
    platform::Ref<platform::Panel> categoriaImage;
    platform::Ref<platform::Image> categoriaIcon, recetaImage;
    platform::Ref<platform::Label> recetaNameText;
    platform::Ref<platform::Stars> recetaRate;
    // Needs four children, one for each ingredient id; those in use must carry an Image.
    platform::Ref<platform::SceneObject> ingredients;

    float FocusRadius() const override { return 18; }

protected:
    void Paint(platform::Painter& painter, const platform::Rect& box) override;
};
