// A beat on the track.
#pragma once
#include "platform/scene/Component.h"
#include "tools/beats/SongManager.h"

class TestBall : public platform::Component {
public:
    void SetBeatData(const SongManager::BeatData& beat, float last_time, float distancePerSec);
};
