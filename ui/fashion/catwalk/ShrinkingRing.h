// A ring that shrinks into a zone, and out of it again.
//     <ShrinkingRing width="420" height="420" from="260" to="90"/>
#pragma once
#include "platform/ui/Widget.h"

class ShrinkingRing : public platform::Widget {
public:
    platform::Look<float> from{this}, to{this};  // the zone's outer and inner width
    platform::Look<float> ring{this};            // width of what shrinks
    platform::Look<platform::Tone> tone{this, platform::Style::sun};

protected:
    void Paint(platform::Painter& painter, const platform::Rect& box) override;
};
