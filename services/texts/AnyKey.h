// Several texts may say the same, and chance picks one.
#pragma once
#include <string>
#include <string_view>

// The key of a text that ends in a number from `first` to `last`, or a higher one as far as there are texts:
// a list grows by new lines alone.
std::string AnyKey(std::string_view begin, int first, int last);
