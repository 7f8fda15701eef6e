#include "tools/beats/FrequencyBall.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(FrequencyBall, ball, delay, thresholdUp, thresholdUpMax, thresholdDown, min_time_cont, band, level,
          useBuffer)

void FrequencyBall::AddBeat(bool continous) {
    UNBUILT;
}
void FrequencyBall::ChangeLevel(int newLevel) {
    UNBUILT;
}
void FrequencyBall::DisableBall() {
    UNBUILT;
}
void FrequencyBall::Start() {
    UNBUILT;
}
void FrequencyBall::Update() {
    UNBUILT;
}
