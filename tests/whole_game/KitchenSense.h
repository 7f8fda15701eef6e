// What a cook knows after the first comments: which kind of video people want next of a dish, and what goes
// together on the board.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "simulation/video/VideoType.h"

namespace KitchenSense {

float AppetiteFor(VideoType kind, std::int64_t recipe);  // 0 to 100
float WorthOf(std::int64_t recipe);                      // 0 to 100: of the best that one can film of it now

bool HasToolsFor(std::int64_t recipe);  // that somebody asked to see it made with

struct Idea {
    int cuisine = 0;                        // 0: there is too little in the pantry
    std::vector<std::int64_t> ingredients;  // in the order in which they lie on the board
    float stars = 0;
};
Idea BestIdea();  // that isn't in the cookbook yet
// What the pantry lacks for the best that could be cooked, by name. The market sells it for so much.
std::vector<std::string> ShoppingList(float budget);
bool NeedsDish();  // there is little left in the cookbook that people haven't seen or that is in fashion

}  // namespace KitchenSense
