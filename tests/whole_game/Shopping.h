// Walks to the computer, into one of its shops, and out again.
#pragma once
#include <string>
#include <vector>

#include "platform/core/Routine.h"

// The best that costs no more. `way`: the tabs and filters of that shop that lead to it.
platform::Routine Buy(std::string shop, float budget, std::vector<std::string> way = {});
platform::Routine BuyIngredients(std::vector<std::string> list);
