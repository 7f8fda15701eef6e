// A skill or level as a bar with its whole number, and points that come on top.
#pragma once
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Image;
class Label;
class ProgressBar;
class SceneObject;
class Widget;
}  // namespace platform

class UICustomBar : public platform::Component {
public:
    platform::Ref<platform::ProgressBar> imgBlue;
    platform::Ref<platform::Widget> imgDanger;  // marks the maximum
    platform::Ref<platform::Label> label;
    std::vector<platform::Ref<platform::SceneObject>> skillAffect;
    std::vector<platform::Ref<platform::Image>> skillAffectIcon;
    float myAmount = 0;

    void SetPercent(float amount, float cap);
    void fill(float amount);
    void SetSkillPercent(float skill_amount);
    void ShowExtraPointsCollaborator(float percentChange, int mood);  // a Collaborators::Mood
    void EnableBarMax();
    void SetBarLabelByValue(float levelValue);
};
