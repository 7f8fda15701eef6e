// A plain row that glides to where a box begins.
#pragma once
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Widget;
}  // namespace platform

class ScrollRectSnapGeneric : public platform::Component {
public:
    platform::Ref<platform::Widget> ScreensContainer;
    int visibleElements = 1;
    void Init();
    float FindClosestFrom(float start) const;

private:
    std::vector<float> _positions;
};
