// The price and button of a game in the shop.
#pragma once
#include <functional>

#include "platform/core/Enum.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Gaming_game;
}  // namespace DAO
// Used by reference alone in this header, so the declaration is enough.
struct EventMoneyChange;

class UIGameEditionBox : public platform::Component {
public:
    // A type of its own: its values cannot stand in for those of
    // `UIGenericShopItemBox::itemState`.
    ENUM_IN_CLASS(itemState, int, normal, selected, owned)
    using OnEditionSelected = std::function<void(DAO::Gaming_game&, UIGameEditionBox&)>;
    // The callback is taken by value, so a caller can pass a temporary lambda.
    void FillEdition(DAO::Gaming_game& game, int isInCart, OnEditionSelected callback);
    void SetPrice();
    void ChangeState(itemState state);
    void ActivateBox();
    void DeactivateBox();
    void OnButtonClicked();
    void OnMoneyChange(const EventMoneyChange& event);
};
