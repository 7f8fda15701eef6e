// A text to try fonts with.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Label;
}

class UITestKAKA : public platform::Component {
public:
    // ---- Set by its template.
    platform::Ref<platform::Label> label;
};
