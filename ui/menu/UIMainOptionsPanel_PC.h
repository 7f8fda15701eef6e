// Picture, and what one plays with.
#pragma once
#include <vector>

#include "platform/core/Event.h"
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class DropDown;
class Label;
class Slider;
class Switch;
}  // namespace platform
class UIMainGameOptions;

class UIMainOptionsPanel_PC : public platform::Component {
public:
    platform::Ref<platform::DropDown> dropResolution;
    platform::Ref<platform::Slider> sliderGraphics;
    platform::Ref<platform::Label> qualityName;
    platform::Ref<platform::Switch> toggleFullscreen, toggleInputKeyboard, toggleInputGamepad;

    void Init(UIMainGameOptions& parent);
    void OnResolutionChange(int index);
    void OnQualityChange(float value);
    void OnFullScreenChange(bool flag);
    void OnSelectInputKeyboard(bool flag);
    void OnSelectInputGamepad(bool flag);

private:
    void ShowQuality();
    void ApplyGraphics();
    void PlayWith(bool gamepad);
    std::vector<platform::ivec2> allResolutons;  // in the order of the list
    platform::Ref<UIMainGameOptions> parent;
    bool _currentlyGamepad = false;
    std::vector<platform::Subscription> changes_;
};
