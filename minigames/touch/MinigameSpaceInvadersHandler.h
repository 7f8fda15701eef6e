// Steers the ship against the invaders.
#pragma once
#include "minigames/touch/MinigameBaseHandler.h"

class MiniGameInvadersPlayer;

class MinigameSpaceInvadersHandler : public MinigameBaseHandler {
public:
    void OnPointerDown(platform::PointerEvent& event) override;
    void OnPointerUp(platform::PointerEvent& event) override;
    void OnPointerClick(platform::PointerEvent& event) override;
    void SetMinigameInvadersPlayer(platform::Ref<MiniGameInvadersPlayer> player) {
        miniGameInvadersPlayer = player;
    }

    platform::Ref<MiniGameInvadersPlayer> miniGameInvadersPlayer;
};
