// A page of the talents screen: its talents, each at the place that Talent_tree gives it, and a line from
// each one to those that it opens.
#pragma once
#include <vector>

#include "platform/core/Ref.h"
#include "platform/ui/Widget.h"

namespace platform {
class Counter;
}
class Talent;
class UITalent;
class UITalentInfo;

class UITalentTree : public platform::Widget {
public:
    void UpdateData();
    void rankUp(Talent& talent);
    void UpdateLastTalenthovered(UITalent& hovered);
    UITalent& FirstOfInterest() const;  // the first one that can be learned, else the very first

    std::vector<UITalent*> talentBoxes;
    platform::Ref<UITalent> LastTalentHovered;

    // ---- Set by its template.
    platform::Ref<platform::Counter> talentPoints;
    platform::Ref<UITalentInfo> info;
    bool isByLevel = false;  // has those that come by themselves, not those that cost a point

    void OnEnable() override;
    void Update() override;

protected:
    void Paint(platform::Painter& painter, const platform::Rect& box) override;

private:
    void PlaceTalents();
    platform::vec2 pointerAtOpening_{};
};
