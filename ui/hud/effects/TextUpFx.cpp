#include "ui/hud/effects/TextUpFx.h"

#include "services/texts/LocaleManager.h"
#include "simulation/engine/VidstarsEnums.h"

TextUpFx::TextUpFx(FXType type, Done callback, platform::Ref<platform::SceneObject> destination,
                   std::int64_t points, bool ballGoToNumbers)
    : type(type),
      points(points),
      callback(std::move(callback)),
      destination(std::move(destination)),
      willBallGoToNumbers(ballGoToNumbers),
      pointsToAdd(type == FXType::money ? LocaleManager::formatMoneyShortDigits(float(points), 0, 5)
                                        : LocaleManager::formatNumberShortDigits(float(points), 0, 5)) {}
