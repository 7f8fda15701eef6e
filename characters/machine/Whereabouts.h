// Where in the house somebody stands, as numbers for a save.
#pragma once
#include <cstdint>
#include <span>
#include <vector>

class PlayerStateManager;

namespace Whereabouts {

std::vector<std::int64_t> Of(const PlayerStateManager& body);  // empty if there is nothing to stand on
void PutBack(PlayerStateManager& body, std::span<const std::int64_t> numbers);

}  // namespace Whereabouts
