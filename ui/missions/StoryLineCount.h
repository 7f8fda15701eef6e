// How far the player is with what the story line asks.
#pragma once
#include <cstdint>
#include <optional>

enum class EObjetivo : int;

struct StoryLineCount {
    std::int64_t value, target;
    bool isMoney = false;
};

std::optional<StoryLineCount> CountOf(EObjetivo objective);  // none if there is nothing to count
