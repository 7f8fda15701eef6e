// The part of a piece's view that lies flat over the picture.
#pragma once
#include "platform/scene/Component.h"
#include "platform/ui/Style.h"

class BaseUIView : public platform::Component {
public:
    virtual void CustomUpdate(float dt) {}
    static platform::Tone ToneOfTimeLeft(float part);  // green at 1, then yellow, red at 0
};
