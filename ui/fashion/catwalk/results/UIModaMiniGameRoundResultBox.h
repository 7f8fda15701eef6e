// One model of the show: the photo, a mark for each garment, and the points.
#pragma once
#include <string>

#include "minigames/catwalk/ModaMinigameData.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

namespace platform {
class Image;
class Label;
}  // namespace platform

class UIModaMiniGameRoundResultBox : public platform::Component {
public:
    void Init(const ModaMinigameData::RoundData& round);

    platform::Ref<platform::Image> modelImage;
    Node marks;  // one for each garment
    std::string markTemplate;
    platform::Ref<platform::Label> modelName, posesText, timerText, scoreText;
};
