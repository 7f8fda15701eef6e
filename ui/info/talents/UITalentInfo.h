// The side panel of the talents screen: all about the talent that the player points at.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Icon;
class Label;
class Tag;
}  // namespace platform
class UITalent;

class UITalentInfo : public platform::Component {
public:
    void UpdateData(const UITalent& box);

    // ---- Set by its template.
    platform::Ref<platform::Icon> talentImage, active1, active2;  // the two: that rank is reached
    platform::Ref<platform::Label> textTitleHover, descriptionRank1, descriptionRank2;
    platform::Ref<platform::Label> textRequisito;  // why it can't be learned
    platform::Ref<platform::Tag> textRankHover, requiredLevel;
    platform::Ref<platform::SceneObject> padboxActivesAction;  // the hint that it can
};
