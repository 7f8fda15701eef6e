// One ingredient on sale.
#pragma once
#include <functional>

#include "platform/core/Enum.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Cocina_ingrediente_data;
struct Cocina_ingrediente_tienda;
}  // namespace DAO

class UIMarketChefItemBox : public platform::Component {
public:
    ENUM_IN_CLASS(itemState, int, normal, selected, owned)  // owned: sold out
    using OnPurchaseCallback = std::function<void(UIMarketChefItemBox&)>;
    DAO::Cocina_ingrediente_tienda* storeIngredient = nullptr;
    const DAO::Cocina_ingrediente_data* ingredientData = nullptr;
    float price = 0;
    OnPurchaseCallback callbackPurchase;
    void init(DAO::Cocina_ingrediente_tienda& stock, const DAO::Cocina_ingrediente_data& ingredient);
    void prepareUI();
    void refreshAmount();
    void ChangeState(itemState state);
    void ButtonPressed();
};
