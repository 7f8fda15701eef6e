/*
 * Judges a served dish against an order by its main, its toppings, whether it is overcooked and
 * whether it is a drink. Each rule is a class without state, and Maching::Create() turns a name
 * from the mood data into one. The rules overlap: an overcooked dish with the wrong toppings
 * satisfies both WrongMain and WrongMainAndToppings.
 */
#include "minigames/restaurant/clients/ClientMood.h"

#include <algorithm>

#include "minigames/restaurant/data/OrderData.h"
#include "minigames/restaurant/model/CookedOrderData.h"

// True if the toppings are the same. This is always false for a dish that was ordered without a topping,
// because its order holds -1.
static bool HasSameToppings(const CookedOrderData& cooked, const OrderData& ordered) {
    const auto isIn = [](const std::vector<int>& all) {
        return [&all](int one) { return std::ranges::find(all, one) != all.end(); };
    };
    // Both directions are needed: cooked {1} against ordered {1, 2} passes the first test and
    // fails the second. Order and repeats do not count.
    return std::ranges::all_of(cooked.Toppings, isIn(ordered.Toppings)) &&
           std::ranges::all_of(ordered.Toppings, isIn(cooked.Toppings));
}
static bool IsPlainAsOrdered(const CookedOrderData& cooked, const OrderData& ordered) {
    return cooked.Toppings.empty() && !ordered.Toppings.empty() && ordered.Toppings.front() == -1;
}

bool Perfect::Matches(const CookedOrderData& cooked, const OrderData& ordered) const {
    // For a drink, neither main nor toppings are compared.
    return !cooked.Overcooked && ((cooked.Drink && ordered.Drink) ||
                                  (cooked.Main == ordered.Main &&
                                   (IsPlainAsOrdered(cooked, ordered) || HasSameToppings(cooked, ordered))));
}
bool WrongMain::Matches(const CookedOrderData& cooked, const OrderData& ordered) const {
    return cooked.Overcooked || cooked.Drink != ordered.Drink || cooked.Main != ordered.Main;
}
bool WrongToppings::Matches(const CookedOrderData& cooked, const OrderData& ordered) const {
    return !cooked.Overcooked && cooked.Main == ordered.Main && cooked.Drink == ordered.Drink &&
           !HasSameToppings(cooked, ordered);
}
bool WrongMainAndToppings::Matches(const CookedOrderData& cooked, const OrderData& ordered) const {
    return (cooked.Main != ordered.Main || cooked.Overcooked) && !HasSameToppings(cooked, ordered);
}
bool WrongMainXOrToppings::Matches(const CookedOrderData& cooked, const OrderData& ordered) const {
    // Despite the name, the main must be right. Then one thing is wrong: overcooked with the same
    // toppings, or not overcooked with other ones.
    return cooked.Main == ordered.Main && cooked.Overcooked == HasSameToppings(cooked, ordered);
}

std::shared_ptr<Maching> Maching::Create(std::string_view name) {
    if (name == "Perfect") return std::make_shared<Perfect>();
    if (name == "WrongMain") return std::make_shared<WrongMain>();
    if (name == "WrongToppings") return std::make_shared<WrongToppings>();
    if (name == "WrongMainAndToppings") return std::make_shared<WrongMainAndToppings>();
    if (name == "WrongMainXOrToppings") return std::make_shared<WrongMainXOrToppings>();
    // An unknown name gives null, which CSVBasedGameData uses to check its mood table.
    return nullptr;
}
