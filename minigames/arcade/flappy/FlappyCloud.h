// A cloud in the background.
#pragma once
#include <functional>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class FlappyCloud : public platform::Component {
public:
    using OnCloudDeadCallback = std::function<void(FlappyCloud&)>;

    void Init(platform::vec3 positionStart, float xEnd, OnCloudDeadCallback cb);
    void Stop() { moving = false; }
    void Update() override;

    OnCloudDeadCallback callback;
    float timeCount = 0, endXposition = 0, baseSpeed = 0;
    bool moving = false;
};
