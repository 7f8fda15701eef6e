// How many points a video has in one skill, and how many would be very good.
#pragma once
#include <cstdint>

#include "platform/scene/Component.h"

namespace platform {
class Icon;
class Label;
class ProgressBar;
}  // namespace platform

class SkillMeter : public platform::Component {
public:
    void Init(int skill);  // as cards number them
    void Show(std::int64_t value, std::int64_t target);
    void Empty();

    // ---- Set by its template.
    platform::Ref<platform::Icon> picture;
    platform::Ref<platform::Label> title, points;
    platform::Ref<platform::ProgressBar> bar;
};
