// Which key or gamepad button does something. It shows only while a gamepad is in use, unless `isAlways`.
//     <Button text="Delete"><KeyHint key="X"/></Button>      <KeyHint key="Q" isAlways="true"/>
#pragma once
#include "platform/ui/Widget.h"
#include "platform/ui/draw/TextBlock.h"

namespace platform {

class KeyHint : public Widget {
public:
    KeyHint();
    Property<std::string> key{this};   // A, B, X and Y of a gamepad have their colours
    Property<bool> isPad{this, true};  // a round one
    Property<bool> isAlways{this, false};
    void Update() override;

protected:
    vec2 MeasureContent(vec2 room) override;
    void Paint(Painter& painter, const Rect& box) override;

private:
    bool IsShown() const;
    bool wasShown_ = false;
    TextBlock block_;
};

}  // namespace platform
