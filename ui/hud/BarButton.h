// An entry of the bar at the bottom: a picture with its name below.
//     <BarButton icon="talent" textKey="hud_talents"><Alert/></BarButton>
#pragma once
#include "platform/ui/Control.h"
#include "platform/ui/draw/TextBlock.h"

class BarButton : public platform::Control {
public:
    platform::Property<std::string> icon{this}, textKey{this};
    std::string ShownText() const override { return name_.GetText(); }

protected:
    platform::vec2 MeasureContent(platform::vec2 room) override;
    void Paint(platform::Painter& painter, const platform::Rect& box) override;

private:
    platform::TextBlock name_;
};
