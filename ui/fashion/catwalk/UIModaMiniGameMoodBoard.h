// The outfit to remember.
#pragma once
#include "minigames/catwalk/ModaMinigameData.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
class Image;
class Label;
}  // namespace platform

class UIModaMiniGameMoodBoard : public platform::Component {
public:
    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;
    void Init(const ModaMinigameData::RoundData& round);
    void setTime(int seconds);

    platform::Ref<platform::Image> modelImage;
    platform::Ref<platform::Label> modelName, styleText, timerText;
    platform::Ref<platform::Button> continueButton;
};
