// One model of the show: the photo, a mark for each garment, and the points.
#pragma once
#include <vector>

#include "minigames/catwalk/ModaMinigameData.h"
#include "platform/scene/Component.h"

class UIModaMiniGameHeaderItemScore;
namespace platform {
class Image;
class Label;
}  // namespace platform

class UIModaMiniGameRoundResultBox : public platform::Component {
public:
    void Init(const ModaMinigameData::RoundData& round);

    platform::Ref<platform::Image> modelImage;
    std::vector<platform::Ref<UIModaMiniGameHeaderItemScore>> marks;  // by the garment's kind
    platform::Ref<platform::Label> modelName, posesText, timerText, scoreText;
};
