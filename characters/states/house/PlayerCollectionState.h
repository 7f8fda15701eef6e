// Looks at the shelf of games or consoles.
#pragma once
#include "characters/machine/BasePlayerState.h"
#include "platform/core/Enum.h"

class PlayerCollectionState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    ENUM_IN_CLASS(CollectioType, int, Games, Consoles)

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    CollectioType collection = CollectioType::Games;
};
