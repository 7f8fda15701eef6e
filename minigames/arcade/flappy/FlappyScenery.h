// Something that drifts from right to left and is used again: a cloud, a pair of lighthouses.
#pragma once
#include <functional>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class FlappyScenery : public platform::Component {
public:
    using OnDeadCallback = std::function<void(FlappyScenery&)>;

    void Stop() { moving = false; }
    void Update() override;

    float baseSpeed = 1;  // a second

protected:
    void Move(platform::vec3 positionStart, float xEnd, OnDeadCallback cb);

private:
    OnDeadCallback callback;
    float endXposition = 0;
    bool moving = false;
};
