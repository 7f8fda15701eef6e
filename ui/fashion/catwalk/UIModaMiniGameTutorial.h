// The card that explains a fashion show, before the first model. Any key or button begins it.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Button;
}

class UIModaMiniGameTutorial : public platform::Component {
public:
    void Awake() override;
    void OnEnable() override;

    platform::Ref<platform::Button> continueButton;
};
