#include "services/startup/PostprocessingListener.h"

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "ui/framework/UILoading.h"

COMPONENT(PostprocessingListener)

bool PostprocessingListener::mayOutline = true;

// Once it was too slow, the scene stays without outlines.
void PostprocessingListener::Update() {
    if (UILoading::Exists() && UILoading::instance().IsShowing()) {
        mayOutline = true;
        return;
    }
    const float seconds = platform::Time::RealDelta();
    if (!mayOutline || seconds <= 0) return;
    timeFps += seconds;
    sumOfRates_ += 1 / seconds;
    ++frames_;
    if (timeFps < 1) return;
    mayOutline = sumOfRates_ / float(frames_) >= leastRate;
    timeFps = sumOfRates_ = 0;
    frames_ = 0;
}
