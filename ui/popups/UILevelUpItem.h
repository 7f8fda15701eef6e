// A line of the level-up popup.
#pragma once

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Icon;
class Label;
}  // namespace platform

class UILevelUpItem : public platform::Component {
public:
    platform::Ref<platform::Icon> image, imageTienda;
    platform::Ref<platform::Label> textup, textNum, textExtra;
};
