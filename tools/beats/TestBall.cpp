#include "tools/beats/TestBall.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(TestBall)

void TestBall::SetBeatData(const SongManager::BeatData& beat, float last_time, float distancePerSec) {
    UNBUILT;
}
