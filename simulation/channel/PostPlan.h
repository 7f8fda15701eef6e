// How often the world writes on the wall, and which texts there are to choose from.
#pragma once
#include <cstdint>
#include <string>
#include <string_view>

struct PostPlan {
    int posts, texts;
    std::int64_t weight;
    static PostPlan Of(std::string_view type, std::string_view key, PostPlan otherwise);
};

std::string Numbered(std::string_view stem, int count);  // one of the texts stem1 to stem`count`
