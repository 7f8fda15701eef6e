// A skill on a result screen: its level as a number, and how far the next one is as a bar.
#pragma once
#include <memory>
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class Icon;
class Image;
class Label;
class Picture;
class ProgressBar;
class Tag;
}  // namespace platform
struct VideoSkill;

class SkillRow : public platform::Component {
public:
    void Init(const VideoSkill& skill, float value);
    // One that only some channels have; it is full at `cap`.
    void Init(std::string name, std::shared_ptr<platform::Picture> image, float value, float cap);
    void ShowMax();  // there is no more to learn
    void Raise(float to, float levelsASecond, int decimals = 0);
    void Finish();  // at once

    void Update() override;

    platform::Ref<platform::Icon> picture;
    platform::Ref<platform::Image> ownPicture;
    platform::Ref<platform::Label> title, level;
    platform::Ref<platform::ProgressBar> bar;
    platform::Ref<platform::Tag> gain;

private:
    void ShowValue(float value);

    float shown_ = 0, wanted_ = 0, speed_ = 0, cap_ = 100;
};
