// One place of the desk.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Moda_shop_data;
}  // namespace DAO

class UIModaWorkShopSlots : public platform::Component {
public:
    const DAO::Moda_shop_data* workshop = nullptr;
    void FillData(const DAO::Moda_shop_data& workshop);
    void ResetStars();
    void EnableContent();
    void EnableAvailableToBuy();
    void Sellbutton();
    bool IsSelected() const;
};
