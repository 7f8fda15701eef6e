// Fades everything below it; what was half transparent never gets clearer than that.
#pragma once
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Widget;
}  // namespace platform

class AlphaUIComponent : public platform::Component {
public:
    void InitComponents();
    void ApplyAlpha(float newAlpha);
    void Start() override;

private:
    struct Part {
        platform::Ref<platform::Widget> widget;
        float alpha;
    };
    std::vector<Part> parts_;
    float actualAlpha = 1;
    bool initialized = false;
};
