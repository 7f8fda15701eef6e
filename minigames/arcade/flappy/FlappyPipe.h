// Two lighthouses with a gap between them, which counts a point.
#pragma once
#include "minigames/arcade/flappy/FlappyScenery.h"

class FlappyPipe : public FlappyScenery {
public:
    void Init(platform::vec3 positionStart, float xEnd, OnDeadCallback cb);
    void OnTriggerEnter2D(const platform::Collision2D& collision) override;
};
