#include "ui/hud/effects/TextUpFx.h"

#include "platform/core/Unbuilt.h"

TextUpFx::TextUpFx(FXType type, Done callback, platform::Ref<platform::SceneObject> destination,
                   std::int64_t points, bool ballGoToNumbers)
    : type(type),
      points(points),
      callback(std::move(callback)),
      destination(std::move(destination)),
      willBallGoToNumbers(ballGoToNumbers) {
    UNBUILT;
}
