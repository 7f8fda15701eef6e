#include "tools/data/UIutensilioTest.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIutensilioTest)

void UIutensilioTest::CromprasDefault() {
    UNBUILT;
}
void UIutensilioTest::CrearReceta(std::string_view name, std::int64_t id_gastronomia,
                                  std::int64_t ingrediente_1, std::int64_t ingrediente_2,
                                  std::int64_t ingrediente_3, std::int64_t ingrediente_4) {
    UNBUILT;
}
void UIutensilioTest::ResultadoReceta(const DAO::Cocina_receta& receta) {
    UNBUILT;
}
void UIutensilioTest::SaveReceta() {
    UNBUILT;
}
