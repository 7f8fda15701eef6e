/*
 * Runs as a routine that lights one more star every half second, each with a small bounce and a
 * sound.
 */
#include "ui/widgets/LightStars.h"

#include "platform/ui/widgets/Stars.h"
#include "services/sound/SoundManager.h"

using namespace platform;

Routine LightStars(Ref<Stars> stars, int count) {
    stars->count = 0;
    for (int star = 1; star <= count; ++star) {
        co_await RealSeconds(.5);
        // The widget may have gone during the wait.
        if (!stars) co_return;
        stars->count = float(star);
        stars->scale = 1.2f;
        stars->ScaleTo(1);
        SoundManager::playSound("activeStar");
    }
}
