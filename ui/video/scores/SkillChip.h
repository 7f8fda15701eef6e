// Points of one skill, on the skill's colour. Without a skill it isn't there.
//     <SkillChip name="First" size="18"/>        chip->Show(card.Skill, "6");
#pragma once
#include <cstdint>
#include <string>

#include "platform/ui/Widget.h"
#include "platform/ui/draw/TextBlock.h"

class SkillChip : public platform::Widget {
public:
    platform::Property<float> size{this, 18};    // of its text
    platform::Look<bool> isMarked{this, false};  // with a ring: the situation rewards it
    platform::Look<bool> isLoss{this, false};    // in red: the situation takes some away

    void Show(std::int64_t skill, std::string text);
    void Pop();  // its number has just changed
    std::string ShownText() const override { return block_.GetText(); }

protected:
    platform::vec2 MeasureContent(platform::vec2 room) override;
    void Paint(platform::Painter& painter, const platform::Rect& box) override;

private:
    std::int64_t skill_ = 0;
    std::string text_;
    platform::TextBlock block_;
};
