// Keeps in a save what people are doing just then, such as the recipe that somebody cooks. The rows for that
// exist only while a save is written or read, because the running game knows it from its objects.
//     OnlyInSaves::Add("recipe", {"", {cook, seconds}});
//     for (const OnlyInSaves::Kept& recipe : OnlyInSaves::Take("recipe")) ...
#pragma once
#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

namespace OnlyInSaves {

struct Kept {
    std::string about;  // any text
    std::vector<std::int64_t> numbers;
};
void Add(std::string_view what, const Kept& kept);  // `what` is one word
std::vector<Kept> Take(std::string_view what);
void Clear();

}  // namespace OnlyInSaves
