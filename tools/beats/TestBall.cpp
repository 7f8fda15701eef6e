/*
 * Colours the marker of one beat and, for the end of a held note, sizes its bar by the time since
 * last_time.
 */
#include "tools/beats/TestBall.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Panel.h"

using namespace platform;

COMPONENT(TestBall, ball, bar)

void TestBall::SetBeatData(const SongManager::BeatData& beat, float last_time, float distancePerSec,
                           Colour colour) {
    ball->fill = Tone(colour);
    bar->fill = Tone(colour);
    Show(bar, beat.continous);
    // From 1 s to 2.5 s at 100 per second makes 150.
    if (beat.continous) bar->width = Length((beat.time - last_time) * distancePerSec);
}
