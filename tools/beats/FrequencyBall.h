// Finds the beats in one band: a rise above one value, then a fall below another.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Panel;
}

class FrequencyBall : public platform::Component {
public:
    void AddBeat(bool continous);
    void ChangeLevel(int newLevel);
    void DisableBall();

    // ---- Set by its template.
    platform::Ref<platform::Panel> ball;  // shown while a beat is fresh
    float delay = .1f, thresholdUp = 0, thresholdUpMax = 10, thresholdDown = 0;
    float min_time_cont = 2;  // seconds that a held note lasts at least
    int band = 0, level = 1;
    bool useBuffer = false;

    void Start() override;
    void Update() override;

private:
    bool ready = true;
    double time_last_beat = 0;
};
