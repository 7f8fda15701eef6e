// Records a game on a tablet by oneself.
#pragma once
#include "characters/content/video/BaseAutoVideoState.h"

class PlayerTabletPlayAutoState : public BaseAutoVideoState {
public:
    explicit PlayerTabletPlayAutoState(PlayerStateManager& manager)
        : BaseAutoVideoState(manager, {EPlayerActions::PA_TabletPlayAuto, "tablet_in", "playing_tablet"}) {}
};
