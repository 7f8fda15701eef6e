// One of several things to choose, with whatever its template puts on it.
#pragma once
#include "platform/ui/Control.h"

class ChoiceTile : public platform::Control {
public:
    platform::Look<bool> isChosen{this, false};

    float FocusRadius() const override { return 18; }

protected:
    void Paint(platform::Painter& painter, const platform::Rect& box) override;
};
