// Steers the tram against the flying cups.
#pragma once
#include "minigames/touch/MinigameBaseHandler.h"

class MiniGameInvadersPlayer;

class MinigameSpaceInvadersHandler : public MinigameBaseHandler {
public:
    void OnPointerDown(platform::PointerEvent& event) override;
    void OnPointerUp(platform::PointerEvent& event) override;
    void OnPointerClick(platform::PointerEvent& event) override;
    void FixedUpdate() override;
    void SetMinigameInvadersPlayer(platform::Ref<MiniGameInvadersPlayer> target) {
        miniGameInvadersPlayer = target;
    }

    platform::Ref<MiniGameInvadersPlayer> miniGameInvadersPlayer;

private:
    void Ask();
    bool isHeld_ = false;
};
