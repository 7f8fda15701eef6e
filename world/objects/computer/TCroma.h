// A green screen that unfolds behind musicians.
#pragma once
#include "world/objects/computer/TComputerPart.h"

namespace platform {
class SpriteRenderer;
}

class TCroma : public TComputerPart {
public:
    void StartAnimation();
    void StopAnimation();         // folds it up once nobody films before it any more
    void ShowScenery(int level);  // what the webcam puts in place of the green: a video's Croma, 1 to 5
    void HideScenery();

    platform::Ref<platform::Animator> animator;
    platform::Ref<platform::SpriteRenderer> scenery;

private:
    int users_ = 0;
};
