// What a guest wants.
#pragma once
#include <string>
#include <vector>

class OrderData {
public:
    OrderData(int main, std::vector<int> toppings, float points, bool drink, int tool, std::string toolIcon)
        : Main(main),
          Toppings(std::move(toppings)),
          Points(points),
          Drink(drink),
          Tool(tool),
          ToolIcon(std::move(toolIcon)) {}

    int Main;  // -1: a drink
    std::vector<int> Toppings;
    float Points;
    bool Drink;
    int Tool;
    std::string ToolIcon;
};

// Fixes all but the points: no main, no toppings, tool 6 and an empty icon name. It adds no
// fields, so copying it into a plain OrderData loses nothing.
class DrinkOrder : public OrderData {
public:
    explicit DrinkOrder(float points) : OrderData(-1, {}, points, true, 6, {}) {}
};
