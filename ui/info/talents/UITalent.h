// One talent on the talents screen. A click learns it, if it can be bought now.
#pragma once
#include <functional>

#include "platform/ui/Control.h"
#include "platform/ui/draw/TextBlock.h"
#include "simulation/vidstar/TalentTree.h"

class UITalent : public platform::Control {
public:
    void UpdateData(Talent& shown);
    void SetRankUp(std::function<void(Talent&)> call) { rankUp = std::move(call); }
    void OnButtonRankUp();
    bool CanBeBought() const;  // there is a point for it, too

    TalentTree::TalentType talentID{};
    bool isLarge = false;
    Talent* talent = nullptr;
    std::function<void(Talent&)> rankUp;

    std::string ShownText() const override { return name_.GetText(); }
    float FocusRadius() const override;
    platform::Rect FocusBox(platform::Rect box) const override;  // with the mark on its corner

protected:
    void OnClicked() override { OnButtonRankUp(); }
    platform::vec2 MeasureContent(platform::vec2 room) override;
    void Paint(platform::Painter& painter, const platform::Rect& box) override;

private:
    void PaintMark(platform::Painter& painter, const platform::Rect& box);
    platform::TextBlock name_, mark_;
};
