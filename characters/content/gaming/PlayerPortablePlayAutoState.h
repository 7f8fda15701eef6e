// Records a game on a handheld console by oneself.
#pragma once
#include "characters/content/video/BaseAutoVideoState.h"

class PlayerPortablePlayAutoState : public BaseAutoVideoState {
public:
    explicit PlayerPortablePlayAutoState(PlayerStateManager& manager)
        : BaseAutoVideoState(manager, {EPlayerActions::PA_PortablePlayAuto, "portable_in", "idle_portable"}) {
    }
};
