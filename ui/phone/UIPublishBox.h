// One message that the player can publish.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Label;
}  // namespace platform

class UIPublishBox : public platform::Component {
public:
    platform::Ref<platform::Label> uitext;
};
