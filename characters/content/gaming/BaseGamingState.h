// Plays on a console, a handheld or a tablet; the player may film it. Each device says what the body does.
#pragma once
#include "characters/content/video/Webcam.h"
#include "characters/states/house/BaseHouseState.h"

class TGenericConsole;

class BaseGamingState : public BaseHouseState {
public:
    struct Device {
        EPlayerActions action;
        std::string_view trigger, playing;  // how the body begins, and the tag of playing
    };
    BaseGamingState(PlayerStateManager& manager, const Device& device)
        : BaseHouseState(manager), device_(device) {}

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

private:
    bool TakeTurn();  // among those who want the same device
    void EndMinigame();

    const Device device_;
    platform::Ref<TGenericConsole> console_;
    Webcam webcam_;
    bool plays_ = false;
};
