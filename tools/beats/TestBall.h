// A beat on the track. The end of a held note has a bar back to the beat before it.
#pragma once
#include "platform/scene/Component.h"
#include "tools/beats/SongManager.h"

namespace platform {
class Panel;
}

class TestBall : public platform::Component {
public:
    void SetBeatData(const SongManager::BeatData& beat, float last_time, float distancePerSec,
                     platform::Colour colour);

    platform::Ref<platform::Panel> ball, bar;
};
