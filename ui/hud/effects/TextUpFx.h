// A gain that waits for its turn to rise over the player's head as a number.
#pragma once
#include <cstdint>
#include <functional>
#include <string>

#include "platform/core/Ref.h"

namespace platform {
class SceneObject;
}
enum class FXType : int;

struct TextUpFx {
    using Done = std::function<void()>;
    TextUpFx(FXType type, Done callback, platform::Ref<platform::SceneObject> destination,
             std::int64_t points, bool ballGoToNumbers);

    FXType type;
    std::int64_t points;
    Done callback;
    platform::Ref<platform::SceneObject> destination;
    bool willBallGoToNumbers;
    std::string pointsToAdd;  // as it is shown
};
