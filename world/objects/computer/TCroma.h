// A green screen that unfolds behind musicians.
#pragma once
#include "world/objects/computer/TComputerPart.h"

class TCroma : public TComputerPart {
public:
    void StartAnimation();
    void StopAnimation();

    platform::Ref<platform::Animator> animator;
};
