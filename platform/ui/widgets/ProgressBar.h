// How far something is. It stands beside an icon or a name.
//     <ProgressBar value="0.6" fill="accent"/>      <ProgressBar value="0.15" isNeed="true"/>
#pragma once
#include "platform/ui/Widget.h"

namespace platform {

class ProgressBar : public Widget {
public:
    ProgressBar();

    Look<float> value{this};  // 0 to 1
    Look<Tone> fill{this, Style::accent};
    Look<Tone> track{this, Style::track};
    Look<bool> isNeed{this, false};  // green, blue or red by its value; pulses when it is low

    void MoveTo(float value, float seconds = Style::barMoves);
    void OnEnable() override;

protected:
    vec2 MeasureContent(vec2 room) override;
    void Paint(Painter& painter, const Rect& box) override;

private:
    Tweens::Id moving_ = 0;
};

}  // namespace platform
