// A skill on a result screen: its level as a number, and how far the next one is as a bar.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Icon;
class Label;
class ProgressBar;
class Tag;
}  // namespace platform
struct VideoSkill;

class SkillRow : public platform::Component {
public:
    void Init(const VideoSkill& skill, float value);
    void ShowMax();  // there is no more to learn
    void Raise(float to, float levelsASecond);
    void Update() override;

    platform::Ref<platform::Icon> picture;
    platform::Ref<platform::Label> title, level;
    platform::Ref<platform::ProgressBar> bar;
    platform::Ref<platform::Tag> gain;

private:
    void ShowValue();

    float shown_ = 0, wanted_ = 0, speed_ = 0;
};
