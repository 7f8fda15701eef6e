// Tries a recipe: buys ingredients, gives it stars, keeps it.
#pragma once
#include <cstdint>
#include <memory>
#include <string_view>
#include <vector>

#include "platform/scene/Component.h"

namespace DAO {
struct Cocina_ingrediente_owned;
struct Cocina_receta;
}  // namespace DAO

class UIutensilioTest : public platform::Component {
public:
    void CromprasDefault();
    void CrearReceta(std::string_view name, std::int64_t id_gastronomia, std::int64_t ingrediente_1,
                     std::int64_t ingrediente_2, std::int64_t ingrediente_3, std::int64_t ingrediente_4);
    void ResultadoReceta(const DAO::Cocina_receta& receta);
    void SaveReceta();

    std::shared_ptr<DAO::Cocina_receta> nuevaReceta;
    int estrellasConseguidas = 0;  // 1 to 5
    std::vector<DAO::Cocina_ingrediente_owned*> ownedIngredients;
};
