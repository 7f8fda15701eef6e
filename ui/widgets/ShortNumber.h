// As short as it can be and still tell numbers apart: 950, 1.5K, 2M, 340M.
#pragma once
#include <string>

#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"

inline std::string ShortNumber(double number) {
    return platform::Replace(LocaleManager::formatNumberShort(float(number), number > 1000 ? 1 : 0),
                             LocaleManager::decimal_separator + "0", "");
}
