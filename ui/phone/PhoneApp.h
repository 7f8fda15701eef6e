// A tile of the phone's dock, with its name below.      <PhoneApp icon="wall" textKey="phone_wall"/>
#pragma once
#include "platform/ui/Control.h"
#include "platform/ui/draw/TextBlock.h"

class PhoneApp : public platform::Control {
public:
    platform::Look<std::string> icon{this};
    platform::Look<bool> isOpen{this, false};
    std::string textKey;

    std::string ShownText() const override { return name_.GetText(); }
    platform::Rect FocusBox(platform::Rect box) const override;  // the tile

protected:
    platform::vec2 MeasureContent(platform::vec2 room) override;
    float SpareWidth() const override;
    bool GivesWay() const override { return true; }
    void Paint(platform::Painter& painter, const platform::Rect& box) override;

private:
    platform::TextBlock name_;
    float needed_ = 0;  // its width at least
};
