// Chooses the kind of video that viewers want to see next about a dish, and ingredients that fit together.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "simulation/video/VideoType.h"

namespace KitchenSense {

float AppetiteFor(VideoType kind, std::int64_t recipe);  // at most 100
float WorthOf(std::int64_t recipe);                      // 0 to 100, for the best video possible now

bool HasToolsFor(std::int64_t recipe);  // owns a tool that a request for this dish allows

struct Idea {
    int cuisine = 0;                        // 0: there is too little in the pantry
    std::vector<std::int64_t> ingredients;  // in the order in which they lie on the board
    float stars = 0;
};
Idea BestIdea();  // that isn't in the cookbook yet
// The names of the ingredients that the best possible dish still needs, within the budget.
std::vector<std::string> ShoppingList(float budget);
bool NeedsDish();  // the cookbook has too few dishes that viewers still want to see

}  // namespace KitchenSense
