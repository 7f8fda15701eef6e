// One thing that a shop sells.
#pragma once
#include <any>
#include <functional>

#include "platform/core/Enum.h"
#include "platform/scene/Component.h"

struct EventMoneyChange;

class UIGenericShopItemBox : public platform::Component {
public:
    ENUM_IN_CLASS(itemState, int, normal, selected, owned)
    using OnPurchaseCallback = std::function<void(UIGenericShopItemBox&)>;
    float price = 0;
    std::any purchaseObject;  // the row that it sells
    OnPurchaseCallback callbackPurchase;
    void SetPrice(float price);
    void UpdatePrice();
    void OnMoneyChange(const EventMoneyChange& event);
    virtual void ChangeState(itemState state);
    void UpdateAlreadyOwned(int owned, int max);
    void setPowerArrows(int pos, float value);  // 0: against hunger; else: energy
    virtual void setDressCodeColor(int colour) {}
    virtual void setPower(int pos, int value) {}
    void ButtonPressed();
};
