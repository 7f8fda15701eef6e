// Whether two saves hold the same game.
#pragma once
#include <string>

// The first lines that differ; empty if there are none. When they were written doesn't count, nor does what
// lies beyond the digits that a save keeps.
std::string DifferenceOfSaves(const std::string& one, const std::string& other);
