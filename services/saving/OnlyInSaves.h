// What people are in the middle of: the running game has it in their heads, a save in rows that are gone
// again once it is written or read.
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
