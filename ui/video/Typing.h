// Texts that are typed out, by letters rather than bytes.
#pragma once
#include <string>
#include <string_view>

namespace Typing {
std::size_t CountLetters(std::string_view text);
// How it looks while it is typed: 0 nothing, 1 all. The rest keeps its place, so that no word jumps to the
// next line.
std::string Part(std::string_view text, float part);
}  // namespace Typing
