// One line of how a model did: what it was for, a mark, and its points.
#pragma once
#include <cstdint>
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class Icon;
class Label;
}  // namespace platform

class UIModaMiniGameModelResultItem : public platform::Component {
public:
    void ShowScore(const std::string& sign, const std::string& name, bool isGood, std::int64_t score);

    platform::Ref<platform::Icon> icon, mark;
    platform::Ref<platform::Label> text, points;
};
