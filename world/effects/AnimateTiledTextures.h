// Plays the pictures on the sheet of a SpriteRenderer one after the other, the lowest row first.
#pragma once
#include "platform/scene/Component.h"

class AnimateTiledTextures : public platform::Component {
public:
    void Start() override;

    int columns = 2, rows = 2;
    float framesPerSecond = 10;
    int index = 0;
};
