// A pair of pipes.
#pragma once
#include <functional>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class FlappyPipe : public platform::Component {
public:
    using OnPipeDeadCallback = std::function<void(FlappyPipe&)>;

    void Init(platform::vec3 positionStart, float xEnd, OnPipeDeadCallback cb);
    void Stop() { moving = false; }
    void Update() override;
    void OnTriggerEnter2D(const platform::Collision2D& collision) override;

    OnPipeDeadCallback callback;
    float timeCount = 0, endXposition = 0, baseSpeed = 1;
    bool moving = false;
};
