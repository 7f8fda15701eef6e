// Steers the lander.
#pragma once
#include "minigames/touch/MinigameBaseHandler.h"

class MiniGameLunarModule;

class MinigameLunarHandler : public MinigameBaseHandler {
public:
    // Gives the order once more on a click, except for HBT_UP, which acts only through Press and
    // holding.
    void OnPointerClick(platform::PointerEvent& event) override;
    void FixedUpdate() override;
    void SetMinigameLunarModule(platform::Ref<MiniGameLunarModule> target) { miniGameLunarModule = target; }

    platform::Ref<MiniGameLunarModule> miniGameLunarModule;

protected:
    void Press() override;
    void Release() override;

private:
    void Ask();
    // Set by Press and cleared by Release; FixedUpdate repeats the order while it is true.
    bool isHeld_ = false;
};
