// How far a dish is: it cooks, then it is done and has to be taken out.
#pragma once
#include "minigames/restaurant/views/BaseUIView.h"

namespace platform {
class Icon;
class ProgressBar;
}  // namespace platform

class UICookingToolView : public BaseUIView {
public:
    void Cooking();
    void OverCooking();

    std::string m_cookingIcon, m_overcookingIcon;
    platform::Ref<platform::ProgressBar> progressBar;
    platform::Ref<platform::Icon> m_statusIcon;
    platform::Tone m_cooKingColor = platform::Style::goodFill;
};
