// What a cook knows after the first comments: which kind of video people want next of a dish, and what goes
// together on the board.
#pragma once
#include <cstdint>
#include <vector>

#include "simulation/video/VideoType.h"

class UICollectionItemBox;

namespace KitchenSense {

float AppetiteFor(VideoType kind, std::int64_t recipe);  // 0 to 100
float WorthOf(std::int64_t recipe);                      // 0 to 100: of the best that one can film of it now

struct Idea {
    int cuisine = 0;                        // 0: there is too little in the pantry
    std::vector<std::int64_t> ingredients;  // in the order in which they lie on the board
    float stars = 0;
};
Idea BestIdea();  // that isn't in the cookbook yet

}  // namespace KitchenSense
