// The part of a piece's view that lies flat over the picture.
#pragma once
#include "platform/scene/Component.h"

class BaseUIView : public platform::Component {
public:
    virtual void CustomUpdate(float dt) {}
};
