#include "services/startup/PostprocessingListener.h"

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"

COMPONENT(PostprocessingListener)

bool PostprocessingListener::mayOutline = true;

void PostprocessingListener::Start() {
    mayOutline = true;
}

// Once it was too slow, the scene stays without outlines.
void PostprocessingListener::Update() {
    if (!mayOutline) return;
    measured_ += platform::Time::RealDelta();
    ++frames_;
    if (measured_ < 1) return;
    mayOutline = frames_ >= leastRate;
    measured_ = 0;
    frames_ = 0;
}
