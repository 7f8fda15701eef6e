// One of several things to wish for, and what it stands for: a picture, its name, and whether it is chosen.
#pragma once
#include <memory>

#include "platform/ui/draw/TextBlock.h"
#include "platform/ui/widgets/Switch.h"

namespace platform {
class Picture;
}

class UIModaSetCollabCreation_TogglePair : public platform::Switch {
public:
    UIModaSetCollabCreation_TogglePair();
    ~UIModaSetCollabCreation_TogglePair() override;

    int toggleValue = 0;
    platform::Property<std::string> text{this}, icon{this};
    platform::Property<std::shared_ptr<platform::Picture>> picture{this};  // instead of the icon

    std::string ShownText() const override { return text; }
    float FocusRadius() const override { return 16; }

protected:
    platform::vec2 MeasureContent(platform::vec2 room) override;
    void Paint(platform::Painter& painter, const platform::Rect& box) override;

private:
    platform::TextBlock block_;
};
