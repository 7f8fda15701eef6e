// Presents an outfit in front of its backdrop: a twirl, and the clothes have changed. Then the cards open.
#pragma once
#include "characters/content/video/Webcam.h"
#include "characters/machine/StateData.h"
#include "characters/states/house/BaseHouseState.h"

class ObjectsLoaderModa_VideoRoom;

class PlayerHouseModaState : public BaseHouseState {
public:
    using BaseHouseState::BaseHouseState;

    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;

private:
    void StartAnimation(ObjectsLoaderModa_VideoRoom& room);
    std::string Speaking() const;  // the sound

    ModaStateData modaData;
    Webcam webcam_;
    bool isOn_ = false;
};
