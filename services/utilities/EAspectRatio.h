// The shape of the screen.
#pragma once

#include "platform/core/Enum.h"

ENUM(EAspectRatio, int, AR_16_9, AR_16_10, AR_4_3)
