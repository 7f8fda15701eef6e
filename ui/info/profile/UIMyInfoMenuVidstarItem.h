// One face of the team.
#pragma once
#include <functional>

#include "platform/scene/Component.h"

namespace platform {
class Image;
class Label;
class Portrait;
}  // namespace platform
class VidstarController;

class UIMyInfoMenuVidstarItem : public platform::Component {
public:
    void Awake() override;
    void Update() override;
    void Fill(VidstarController& vidstar, std::function<void()> selected);

    // Null until Fill; the menu compares it with the person shown to find the row to mark.
    platform::Ref<VidstarController> vidstar;

    // ---- Set by its template.
    platform::Ref<platform::Portrait> imageAvatar;
    platform::Ref<platform::Label> labelName, labelLevel, VacationsText;
    platform::Ref<platform::Image> imageChannelIcon;

private:
    // Given by Fill, which has to come before any click: calling an empty std::function throws.
    std::function<void()> OnSelect;
};
