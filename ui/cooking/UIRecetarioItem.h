// One recipe of the book.
#pragma once
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Cocina_receta;
}  // namespace DAO

class UIRecetarioItem : public platform::Component {
public:
    DAO::Cocina_receta* Receta = nullptr;
    void Init(DAO::Cocina_receta& receta);
    void DefaultUI();
    void FillData();
    platform::Colour ShowQuality(int quality) const;
};
