#include "minigames/restaurant/clients/ClientMood.h"

#include "platform/core/Unbuilt.h"

std::shared_ptr<Maching> Maching::Create(std::string_view) {
    return UNBUILT;
}
bool Perfect::Matches(const CookedOrderData&, const OrderData&) const {
    return UNBUILT;
}
bool WrongMain::Matches(const CookedOrderData&, const OrderData&) const {
    return UNBUILT;
}
bool WrongToppings::Matches(const CookedOrderData&, const OrderData&) const {
    return UNBUILT;
}
bool WrongMainAndToppings::Matches(const CookedOrderData&, const OrderData&) const {
    return UNBUILT;
}
bool WrongMainXOrToppings::Matches(const CookedOrderData&, const OrderData&) const {
    return UNBUILT;
}
