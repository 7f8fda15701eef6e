#include "services/startup/PostprocessingListener.h"

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "ui/framework/UILoading.h"

COMPONENT(PostprocessingListener)

bool PostprocessingListener::mayOutline = true;

// Switches outlines off until the next loading screen if the frame rate was too low for a second.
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
