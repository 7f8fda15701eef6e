// The outfit to remember.
#pragma once
#include "minigames/catwalk/ModaMinigameData.h"
#include "platform/scene/Component.h"

namespace platform {
class Image;
}  // namespace platform

class UIModaMiniGameMoodBoard : public platform::Component {
public:
    platform::Ref<platform::Image> modelImage;
    void Init(const ModaMinigameData::RoundData& round);
    void setTime(int seconds);
    void OnButtonContinue();
};
