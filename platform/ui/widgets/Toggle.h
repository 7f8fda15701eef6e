// A switch with a knob.      <Toggle name="music" on="true"/>
#pragma once
#include "platform/ui/widgets/Switch.h"

namespace platform {

class Toggle : public Switch {
public:
    Toggle();
    float FocusRadius() const override { return round; }

protected:
    void Paint(Painter& painter, const Rect& box) override;
};

}  // namespace platform
