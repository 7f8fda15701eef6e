// Layers group what cameras see and rays meet. A mask holds one bit for each.
#pragma once
#include <string>
#include <string_view>
#include <vector>

namespace platform::Layers {

constexpr int Default = 0, Interface = 5;
constexpr unsigned All = ~0u;

int Named(
    std::string_view name);  // the names of assets/layers.txt, a line each; -1 and a logged error if unknown
std::string_view NameOf(int layer);
inline unsigned Mask(int layer) {
    return 1u << layer;
}
unsigned Mask(const std::vector<std::string>& names);  // all of these; no names mean every layer

}  // namespace platform::Layers
