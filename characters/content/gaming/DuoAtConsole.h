// Two play a game on one console, or on a handheld or a tablet each.
#pragma once
#include "characters/content/video/BaseDuoState.h"

class DuoAtConsole : public BaseDuoState {
public:
    using BaseDuoState::BaseDuoState;

protected:
    platform::SceneObject* GetOwnSpot() const override;
    void OnBegin() override;
};

class PlayerPlayConsoleDuo : public DuoAtConsole {
public:
    explicit PlayerPlayConsoleDuo(PlayerStateManager& manager)
        : DuoAtConsole(manager, {EPlayerStates::PS_PlayConsoleDuo, EPlayerActions::PA_PlayConsoleDuo,
                                 "play_console_duo", "playing_console_duo"}) {}
};

class PlayerPlayPortableDuo : public DuoAtConsole {
public:
    explicit PlayerPlayPortableDuo(PlayerStateManager& manager)
        : DuoAtConsole(manager, {EPlayerStates::PS_PlayPortableDuo, EPlayerActions::PA_PlayPortableDuo,
                                 "play_portable_duo", "playing_portable_duo"}) {}
};

class PlayerPlayTabletDuo : public DuoAtConsole {
public:
    explicit PlayerPlayTabletDuo(PlayerStateManager& manager)
        : DuoAtConsole(manager, {EPlayerStates::PS_PlayTabletDuo, EPlayerActions::PA_PlayTabletDuo,
                                 "play_tablet_duo", "playing_tablet_duo"}) {}
};
