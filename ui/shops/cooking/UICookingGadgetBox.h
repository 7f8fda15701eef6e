// One utensil on sale.
#pragma once
#include <functional>

#include "platform/core/Enum.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Cocina_utensilio_data;
}  // namespace DAO

class UICookingGadgetBox : public platform::Component {
public:
    ENUM_IN_CLASS(itemState, int, normal, selected, owned)
    using OnPurchaseCallback = std::function<void(UICookingGadgetBox&)>;
    const DAO::Cocina_utensilio_data* utensilio = nullptr;
    float price = 0;
    OnPurchaseCallback callbackPurchase;
    void init(const DAO::Cocina_utensilio_data& utensilio);
    void prepareUI();
    void ChangeState(itemState state);
    void ButtonPressed();
};
