// A walk to the computer, into one of its shops, and out again with at most one thing.
#pragma once
#include <string>

#include "platform/core/Routine.h"

// The best that costs no more. `shelf`: a tab or filter of that shop.
platform::Routine Buy(std::string shop, float budget, std::string shelf = {});
