// Up to three stars for how well two things of an outfit go together, against what it would be with another
// garment. Question marks while the channel doesn't know the two yet.
//     <SynergyGroup size="24"/>
#pragma once
#include "platform/ui/Widget.h"

class SynergyGroup : public platform::Widget {
public:
    void SetStars(int current, int compared);
    void ShowInterrogations();
    void HideAll();  // nothing to compare
    bool IsUnknown() const { return shown_ == Shown::Interrogations; }

    platform::Property<float> size{this, 24};

protected:
    platform::vec2 MeasureContent(platform::vec2 room) override;
    void Paint(platform::Painter& painter, const platform::Rect& box) override;

private:
    enum class Shown { Nothing, Stars, Interrogations } shown_ = Shown::Nothing;
    void Show(Shown shown);
    int current_ = 0, compared_ = 0;
};
