// One of the little icons that fly to the HUD.
#pragma once
#include <functional>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Icon;
class Label;
class Widget;
}  // namespace platform

class ParticleFX : public platform::Component {
public:
    using OnAnimFinish = std::function<void()>;
    OnAnimFinish callback;  // when it has arrived
    bool isFromHouse = true;

    // ---- Set by its template.
    platform::Ref<platform::Icon> icon;
    platform::Ref<platform::Label> text;
    platform::Ref<platform::Widget> textBox;
};
