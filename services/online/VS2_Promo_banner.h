// The banner of the next game in the main menu. It is there only if a store page is set (ServerAddresses.h).
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
}  // namespace platform

class VS2_Promo_banner : public platform::Component {
public:
    platform::Ref<platform::Button> button;
    void OnClick();
    void OnOptionsShown(bool shown);
    void Start() override;
};
