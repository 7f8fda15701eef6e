// Stars that light up one by one, with a sound: how something turned out.
//     StartRoutine(LightStars(rating, 4));      co_await …   inside a longer show
#pragma once
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"

namespace platform {
class Stars;
}

platform::Routine LightStars(platform::Ref<platform::Stars> stars, int count);
