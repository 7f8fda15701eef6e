// The talent tree on the screen, with the points left to spend.
#pragma once
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Label;
}
class Talent;
class UITalent;

class UITalentTree : public platform::Component {
public:
    void OnEnable() override;
    void UpdateData();
    void rankUp(Talent& talent);
    void UpdateLastTalenthovered(platform::Ref<UITalent> hovered);

    platform::Ref<platform::Label> talentPoints;
    std::vector<platform::Ref<UITalent>> talentBoxes;
    platform::Ref<platform::SceneObject> padboxActivesAction;
    platform::Ref<UITalent> LastTalentHovered;
};
