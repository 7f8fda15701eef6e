// All achievements, those that were reached first.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
class Label;
class VirtualList;
}  // namespace platform

class AchievementsScreen : public platform::Component {
public:
    platform::Ref<platform::VirtualList> list;
    platform::Ref<platform::Label> count;
    platform::Ref<platform::Button> close;
    void Start() override;
};
