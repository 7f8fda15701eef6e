// Sound, language, speed of the gamepad's pointer.
#pragma once
#include <string>
#include <vector>

#include "platform/core/Event.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
class DropDown;
class Slider;
}  // namespace platform
class UIMainGameOptions;

class UIMainOptionsPanel_General : public platform::Component {
public:
    // Each may be missing.
    platform::Ref<platform::Slider> sliderGeneral, sliderMusic, sliderEffects, sliderCursor;
    platform::Ref<platform::DropDown> dropLanguage;
    platform::Ref<platform::Button> achievements;
    std::vector<std::string> langs;  // codes, in the order of the list

    void Init(UIMainGameOptions& parent);
    void OnSliderGeneralChanged();
    void OnSliderMusicChanged();
    void OnSliderEffectChanged();
    void OnSliderSpeedCursorChanged();
    void OnLanguageChanged();
    void OnReloadGame();

private:
    platform::Ref<UIMainGameOptions> parent;
    std::vector<platform::Subscription> changes_;
};
