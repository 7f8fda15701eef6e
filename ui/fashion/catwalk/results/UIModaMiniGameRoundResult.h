// How all models did, one after the other, and the points of the show.
#pragma once
#include <string>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

namespace platform {
class Button;
class Label;
}  // namespace platform

class UIModaMiniGameRoundResult : public platform::Component {
public:
    void Awake() override;
    void OnDisable() override;
    void Init();

    Node models, totalScorePanel;
    std::string boxTemplate;
    platform::Ref<platform::Label> totalScore;
    platform::Ref<platform::Button> nextButton;

private:
    platform::Routine ShowScreen();
};
