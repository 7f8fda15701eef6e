// Finds the beats in one band: a rise above one value, then a fall below another.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}

class FrequencyBall : public platform::Component {
public:
    void AddBeat(bool continous);
    void ChangeLevel(int newLevel);
    void DisableBall();

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> ball;
    float delay = 0, thresholdUp = 0, thresholdUpMax = 10, thresholdDown = 0, min_time_cont = 2;
    int band = 0, level = 0;
    bool useBuffer = false;

    void Start() override;
    void Update() override;

private:
    bool ready = true;
    float time_last_beat = 0;
};
