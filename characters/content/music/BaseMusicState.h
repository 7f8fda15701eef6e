// What all states share in which somebody plays an instrument: the seat, the queue, the green screen and the
// camera that records.
#pragma once
#include "characters/states/house/BaseHouseState.h"

class TCroma;
class TGenericInstrument;

class BaseMusicState : public BaseHouseState {
public:
    using BaseHouseState::BaseHouseState;

    void OnEnterState() override;

protected:
    // ---- Who gets the instrument.
    PlayerStateManager* OtherUser() const;  // who is first in its queue, unless that is this character
    static bool IsAutomatic(const PlayerStateManager& character);
    bool GivesWayToAutomatic();  // if not, whoever plays it has to stop
    void TakeInstrument();
    void GiveBackInstrument();  // and the seat

    // ---- Playing.
    void StartAnimation(const platform::SceneObject* spot);
    void StopAnimation();
    void HoldPosition(const platform::SceneObject* spot);
    bool IsPickingUp() const;
    void PlaySound();
    void UnfoldCroma();  // if the video has one
    void ShowWebcam();   // once, while the Vidstar records
    void MoveOn();       // those whom nobody steers look for something else to do

    platform::Ref<TGenericInstrument> instrument;
    bool started = false;

private:
    platform::Ref<TCroma> croma_;
    bool showsWebcam_ = false, hushesMusic_ = false;
};
