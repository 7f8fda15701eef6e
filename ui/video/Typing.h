// Texts that are typed out or shortened, by letters rather than bytes.
#pragma once
#include <string>
#include <string_view>

namespace Typing {
std::size_t CountLetters(std::string_view text);
std::string Part(std::string_view text, float part);  // its beginning: 0 nothing, 1 all
// The first and the last letters, with "... " between.
std::string WithGap(std::string_view text, std::size_t first, std::size_t last);
}  // namespace Typing
