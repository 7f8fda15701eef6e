#include "tools/beats/FrequencyBall.h"

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Panel.h"
#include "tools/beats/ExtractSamples.h"
#include "tools/beats/LevelColours.h"
#include "tools/beats/SongManager.h"

using namespace platform;

COMPONENT(FrequencyBall, ball, delay, thresholdUp, thresholdUpMax, thresholdDown, min_time_cont, band, level,
          useBuffer)

void FrequencyBall::Start() {
    Show(ball, false);
    ChangeLevel(level);
}

void FrequencyBall::ChangeLevel(int newLevel) {
    level = newLevel;
    ball->fill = Tone(ColourOfLevel(level));
}

void FrequencyBall::Update() {
    if (ball->GetObject().IsActiveSelf()) return;
    const float now =
        (useBuffer ? ExtractSamples::_bandBuffer : ExtractSamples::_freqBand)[std::size_t(band)];
    if (ready) {
        if (now > thresholdUp && now <= thresholdUpMax) AddBeat(false);
    } else if (now < thresholdDown) {
        if (Time::Now() - time_last_beat > min_time_cont) AddBeat(true);
        ready = true;
    }
}

void FrequencyBall::AddBeat(bool continous) {
    Show(ball, true);
    ready = false;
    CallLater(delay, [this] { DisableBall(); });
    time_last_beat = Time::Now();
    if (SongManager::currentMode == SongManager::Mode::Recording) SongManager::instance->AddBeat(continous);
}
void FrequencyBall::DisableBall() {
    Show(ball, false);
}
