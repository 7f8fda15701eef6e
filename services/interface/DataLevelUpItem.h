// One line of the level-up popup: what the new level brings.
#pragma once
#include <memory>
#include <string>

#include "platform/core/Enum.h"

namespace platform {
class Picture;
}  // namespace platform

struct DataLevelUpItem {
    // clang-format off
    ENUM_IN_CLASS(IconTypes, int, Comida, Consolas, Arcade, Ropa, Decoracion, Ordenadores, Clips, Cartas, Bombillas, Talent,
        Skill, Instruments, Ingredients, None)
    // clang-format on
    std::shared_ptr<platform::Picture> sprite;
    IconTypes iconType{};
    std::string sUp, extraText, extraTitle;
    int numItems = 0;
};
