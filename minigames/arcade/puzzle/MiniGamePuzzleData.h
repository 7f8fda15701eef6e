// The puzzles: 50 for each size and number of colours.
#pragma once
#include <string>
#include <vector>

class MiniGamePuzzleData {
public:
    using Puzzles = std::vector<std::string>;
    static const Puzzles data5x5_4, data5x5_5, data6x6_5, data6x6_6, data7x7_6, data7x7_7;
};
