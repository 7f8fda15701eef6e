// Opens the wardrobe, stands before its mirror to change clothes, and shuts it again.
#pragma once
#include "characters/states/house/BaseHouseState.h"

class PlayerClosetUseState : public BaseHouseState {
public:
    using BaseHouseState::BaseHouseState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

private:
    enum class Doors { Shut, Opening, Open, Shutting };

    bool FacesDoors();
    bool HasOpenedDoors();  // these two do it, and say when it is done
    bool HasShutDoors();
    void BeginToDress();  // from then on the clock stands still
    void EndDressing();

    Doors doors_ = Doors::Shut;
    bool isDressing_ = false;
};
