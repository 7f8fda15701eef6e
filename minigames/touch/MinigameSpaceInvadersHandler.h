// Steers the tram against the flying cups.
#pragma once
#include "minigames/touch/MinigameBaseHandler.h"

class MiniGameInvadersPlayer;

class MinigameSpaceInvadersHandler : public MinigameBaseHandler {
public:
    // Repeats an order to the left or right once on a click; fire ignores it.
    void OnPointerClick(platform::PointerEvent& event) override;
    void FixedUpdate() override;
    // Has to be called before the button can steer; until then, Press only logs a warning.
    void SetMinigameInvadersPlayer(platform::Ref<MiniGameInvadersPlayer> target) {
        miniGameInvadersPlayer = target;
    }

    platform::Ref<MiniGameInvadersPlayer> miniGameInvadersPlayer;

protected:
    void Press() override;
    void Release() override;

private:
    void Ask();
    bool isHeld_ = false;
};
