// How well two things go together. The tables hold the names.
#pragma once
#include "platform/core/Enum.h"

ENUM(ModaAdequation, int, ignore, bad, regular, good)
