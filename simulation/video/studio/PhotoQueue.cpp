/*
 * Starts the next waiting photo once the one before has ended.
 */
#include "simulation/video/studio/PhotoQueue.h"

void PhotoQueue::Update() {
    if (isGenerating() || waiting_.empty()) return;
    const Taking next = std::move(waiting_.front());
    waiting_.pop();
    photo_ = StartRoutine(next());
}
