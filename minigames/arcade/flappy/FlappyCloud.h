// A cloud in the background.
#pragma once
#include "minigames/arcade/flappy/FlappyScenery.h"

class FlappyCloud : public FlappyScenery {
public:
    void Init(platform::vec3 positionStart, float xEnd, OnDeadCallback cb);
};
