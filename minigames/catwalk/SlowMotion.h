// Time that slows down for a moment, and comes back. The game's pause holds both.
#pragma once
#include "platform/core/Routine.h"

namespace SlowMotion {

platform::Routine Begin();
platform::Routine End();

}  // namespace SlowMotion
