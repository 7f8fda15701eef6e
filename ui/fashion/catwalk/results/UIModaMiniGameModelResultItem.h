// One line of how a model did: what it was for, a mark, and its points.
#pragma once
#include <cstdint>

#include "platform/scene/Component.h"

namespace platform {
class Icon;
class Label;
}  // namespace platform

class UIModaMiniGameModelResultItem : public platform::Component {
public:
    void ShowScore(bool isGood, std::int64_t score);

    platform::Ref<platform::Icon> mark;
    platform::Ref<platform::Label> points;
};
