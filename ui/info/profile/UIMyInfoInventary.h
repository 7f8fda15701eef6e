// Phone, computer and house, as pictures that lead to them.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Control;
class Image;
class Label;
}  // namespace platform

class UIMyInfoInventary : public platform::Component {
public:
    void Awake() override;
    void SetInventary();
    void ButtonPCClicked();
    void ButtonHouseClicked();

    // ---- Set by its template.
    platform::Ref<platform::Image> imageMobile, imagePC, imageHouse;
    platform::Ref<platform::Label> mobileName;
    platform::Ref<platform::Control> buttonMobile, buttonPC, buttonHouse;
};
