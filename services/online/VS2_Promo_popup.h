// Tells of the next game until the player has answered once.
#pragma once

#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
class SceneObject;
}  // namespace platform

class VS2_Promo_popup : public platform::Component {
public:
    platform::Ref<platform::Button> buttonWish, buttonClose;
    platform::Ref<platform::SceneObject> bannerObject;  // hidden meanwhile
    void OnClick();
    void OnClose();
    void Awake() override;
    void Start() override;

private:
    platform::Routine TakeOver();
};
