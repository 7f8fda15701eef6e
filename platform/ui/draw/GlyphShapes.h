// The glyphs of assets/ui/glyphs.txt: lines and filled shapes on a grid of 24, drawn sharp at any size.
#pragma once
#include <cstdint>
#include <string_view>
#include <vector>

namespace platform::GlyphShapes {

bool Has(std::string_view name);
std::vector<std::string_view> Names();
// How much of each pixel is covered, size x size of them. `line` replaces the width of its lines; 0: its own.
std::vector<std::uint8_t> Draw(std::string_view name, int size, float line);

}  // namespace platform::GlyphShapes
