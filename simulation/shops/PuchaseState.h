// How far something that was bought has come. Rows of owned things hold it.
#pragma once
#include "platform/core/Enum.h"

ENUM(PuchaseState, int, Preordered = 1, Delivering, Delivered, Purchased, NotOwned)
