// Walks to the computer, into one of its shops, and out again.
#pragma once
#include <string>
#include <vector>

#include "platform/core/Routine.h"

// The best that costs no more. `shelf`: a tab or filter of that shop.
platform::Routine Buy(std::string shop, float budget, std::string shelf = {});
platform::Routine BuyIngredients(std::vector<std::string> list);
