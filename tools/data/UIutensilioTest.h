// Tries a recipe: buys ingredients, gives it stars, keeps it.
#pragma once
#include <cstdint>
#include <string_view>
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Cocina_ingrediente_owned;
struct Cocina_receta;
}  // namespace DAO
namespace platform {
class Button;
class Label;
}  // namespace platform

class UIutensilioTest : public platform::Component {
public:
    void CromprasDefault();  // ten by chance, instead of what is in the pantry
    void CrearReceta(std::string_view name, std::int64_t id_gastronomia, std::int64_t ingrediente_1,
                     std::int64_t ingrediente_2, std::int64_t ingrediente_3, std::int64_t ingrediente_4);
    void ResultadoReceta(const DAO::Cocina_receta& receta);
    void SaveReceta();

    DAO::Cocina_receta* nuevaReceta = nullptr;  // empty until the first is cooked; not saved
    int estrellasConseguidas = 0;               // 1 to 5
    std::vector<DAO::Cocina_ingrediente_owned*> ownedIngredients;

    // ---- Set by its template.
    platform::Ref<platform::Button> buy, cook, keep;
    platform::Ref<platform::Label> result;

    void Awake() override;

private:
    void CookWhatIsThere();
};
