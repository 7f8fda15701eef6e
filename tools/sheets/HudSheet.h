// Shows the HUD with something in it, without a game, for the scene developers/hud_sheet.
#pragma once

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

class HudSheet : public platform::Component {
public:
    void Start() override;
};
