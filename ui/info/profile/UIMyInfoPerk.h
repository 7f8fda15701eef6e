// Somebody's nature: its name, and where a template has room, its good and its odd side.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Icon;
class Label;
}  // namespace platform

class UIMyInfoPerk : public platform::Component {
public:
    void SetPerk(int perk);  // a VidstarDAO::Perks

    // ---- Set by its template.
    platform::Ref<platform::Icon> icon;
    platform::Ref<platform::Label> labelPerk, labelHoverLeft, labelHoverRight;
};
