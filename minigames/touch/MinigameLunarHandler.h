// Steers the lander.
#pragma once
#include "minigames/touch/MinigameBaseHandler.h"

class MiniGameLunarModule;

class MinigameLunarHandler : public MinigameBaseHandler {
public:
    void OnPointerDown(platform::PointerEvent& event) override;
    void OnPointerUp(platform::PointerEvent& event) override;
    void OnPointerClick(platform::PointerEvent& event) override;
    void FixedUpdate() override;
    void SetMinigameLunarModule(platform::Ref<MiniGameLunarModule> target) { miniGameLunarModule = target; }

    platform::Ref<MiniGameLunarModule> miniGameLunarModule;

private:
    void Ask();
    bool isHeld_ = false;
};
