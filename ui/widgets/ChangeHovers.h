// The texts of a card.
#pragma once
#include <string_view>
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Label;
}  // namespace platform

class ChangeHovers : public platform::Component {
public:
    std::vector<platform::Ref<platform::Label>> hovertext;
    void HoverText(std::string_view key, int p);
};
