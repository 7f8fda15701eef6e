// What answers a click into the scene.
#pragma once
#include "platform/core/Math.h"

class IInteractable {
public:
    virtual ~IInteractable() = default;
    virtual void ClickedObject(platform::vec3 point) = 0;  // where in the world
    virtual void NotClickedObject() = 0;                   // the next click hit nothing
};
