// Walks to the computer, into one of its shops, and out again.
#pragma once
#include <string>
#include <vector>

#include "platform/core/Routine.h"

// Buys the best thing that costs no more than the budget. `way`: the tabs and filters to click before.
platform::Routine Buy(std::string shop, float budget, std::vector<std::string> way = {});
platform::Routine BuyIngredients(std::vector<std::string> list);
