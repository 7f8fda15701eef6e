// One talent on the talent screen. A click learns it, if it can be bought now.
#pragma once
#include <functional>

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Image;
class Label;
}  // namespace platform
class Talent;

class UITalent : public platform::Component {
public:
    void Awake() override;
    void UpdateData(Talent* shown, platform::Ref<platform::SceneObject> hint);
    void SetRankUp(std::function<void(Talent&)> call) { rankUp = std::move(call); }
    void OnButtonRankUp();
    void OnButtonOpenInfo();

    int talentID = 0;  // TalentTree::TalentType
    Talent* talent = nullptr;
    platform::Ref<platform::SceneObject> boxActive, boxEnabled, boxDisabled, boxTextDescription;
    platform::Ref<platform::SceneObject> padboxActivesAction;  // the hint that it can be bought
    platform::Ref<platform::Label> rankText, textTitleHover, textTitleHover2, textRankHover, textRequisito;
    platform::Ref<platform::Label> descriptionRank1, descriptionRank2, active1, active2, requiredLevel;
    platform::Ref<platform::Image> talentImage, talentImage2;
    std::function<void(Talent&)> rankUp;

private:
    void ShowState();
    platform::Subscription clicked_;
};
