// A press, move or release of the mouse or a finger, as it reaches a component.
#pragma once
#include "platform/core/Math.h"
#include "platform/core/Ref.h"

namespace platform {

class SceneObject;

struct PointerEvent {
    enum class Button { Left, Right, Middle };

    vec2 position{0};  // pixels from the upper left corner of the window
    vec2 movement{0};  // since the last event
    vec2 scroll{0};
    Button button = Button::Left;
    int finger = -1;           // -1 is the mouse
    int clicks = 1;            // 2 for a double click
    vec3 worldPoint{0};        // where it meets a thing of the scene
    Ref<SceneObject> target;   // what lies under the pointer
    Ref<SceneObject> dragged;  // what is being dragged
    bool used = false;         // set it, and no parent hears of the event
};

}  // namespace platform
