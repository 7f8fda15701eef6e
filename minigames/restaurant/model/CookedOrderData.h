// What the cook holds.
#pragma once
#include <vector>

class CookedOrderData {
public:
    CookedOrderData(int main = -1, std::vector<int> toppings = {}, bool drink = false,
                    bool overCooked = false)
        : Overcooked(overCooked), Main(main), Toppings(std::move(toppings)), Drink(drink) {}

    bool areHandsFree() const { return Main < 0 && !Drink; }
    bool coockedOrderInHands() const { return !areHandsFree(); }
    void Reset() {
        Main = -1;
        Drink = Overcooked = false;
        Toppings.clear();
    }

    bool Overcooked;
    int Main;  // -1: nothing
    std::vector<int> Toppings;
    bool Drink;
};
