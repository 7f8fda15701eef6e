// The language of a channel decides how many people can watch it.
#pragma once
#include "platform/core/Enum.h"

ENUM(MarketLanguages, int, English, Spanish, Chinese)
