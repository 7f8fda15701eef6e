// How far a dish is.
#pragma once
#include <memory>

#include "minigames/restaurant/views/BaseUIView.h"
#include "platform/core/Math.h"
#include "world/SceneRefs.h"

namespace platform {
class Picture;
}

class UICookingToolView : public BaseUIView {
public:
    void Cooking();
    void OverCooking();
    void Burned();

    std::shared_ptr<platform::Picture> m_cookingIcon, m_overcookingIcon, m_burnedIcon;
    Node ProgressBar, m_statusIcon;
    platform::Colour CooKingColor{0, 1, 0, 1}, OverCooKingColor{1, 0.92156863f, 0.015686275f, 1};
    platform::Colour BurnedColor{1, 0, 0, 1};
};
