// The banner of the next game, in the main menu.
#pragma once

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}  // namespace platform

class VS2_Promo_banner : public platform::Component {
public:
    platform::Ref<platform::SceneObject> buttonLong, buttonShort;
    void OnClick();
    void OnOptionsShown(bool shown);
    void Start() override;
};
