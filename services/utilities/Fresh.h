// Draws by chance, but leaves out what came of late. The save remembers it by the name of the draw.
#pragma once
#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

namespace Fresh {

// A number comes again after about two thirds of the others. 0 if there is none to draw from.
std::int64_t Number(std::string_view name, const std::vector<std::int64_t>& from);

// The key of a text that ends in a number from `first` to `last`, or a higher one as far as there are texts:
// a list grows by new lines alone.
std::string Key(std::string_view begin, int first, int last);
std::string LastKey(std::string_view begin);  // the one that was drawn last, to say the same again

}  // namespace Fresh
