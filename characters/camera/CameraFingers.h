// What fingers on a touch screen ask of the camera: one drags the floor; two twist, tilt or pinch. After two
// fingers all have to be lifted before one drags again, so that the view doesn't jump.
#pragma once
#include "platform/core/Math.h"

class CameraFingers {
public:
    struct Wish {
        bool isDragging = false, isTurning = false, isPinching = false;
        platform::vec2 drag{0};  // design pixels; up is positive
        platform::vec2 turn{0};  // around and over, before the camera's sensitivity
        float pinch = 0;         // design pixels that the fingers went apart
    };
    Wish Read();
    bool IsTap() const;  // one finger came down just now, and the one before it didn't drag

private:
    platform::vec2 ReadTurn(platform::vec2 first, platform::vec2 second, platform::vec2 firstMoved,
                            platform::vec2 secondMoved);

    float totaldistancemove = 0;  // that one finger has dragged
    bool secondTouchBegan = false, isTwist_ = false;
    float firstAngle_ = 0;  // between the two fingers, when they came down
};
