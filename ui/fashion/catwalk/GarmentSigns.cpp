#include "ui/fashion/catwalk/GarmentSigns.h"

#include <array>

#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"

std::string SignOfGarment(std::int64_t kind) {
    static constexpr std::array signs{"wear_hat",   "hair",      "wear_jacket", "wear_dress",
                                      "wear_torso", "wear_legs", "wear_shoes"};
    return signs.at(std::size_t(kind));
}

std::string NameOfGarment(std::int64_t kind) {
    return LocaleManager::getLiteral(platform::Join("catwalk_kind_", kind));
}
