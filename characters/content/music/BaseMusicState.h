// What all states share in which somebody plays an instrument: who gets it, how it is fetched and brought
// back, the seat, the green screen and the camera that records.
#pragma once
#include "characters/content/video/Webcam.h"
#include "characters/machine/Settling.h"
#include "characters/states/house/BaseHouseState.h"
#include "characters/states/movement/ShortWalk.h"

class TCroma;
class TGenericInstrument;

class BaseMusicState : public BaseHouseState {
public:
    explicit BaseMusicState(PlayerStateManager& manager) : BaseHouseState(manager), walk_(manager) {}

    void OnEnterState() override;
    virtual void PassInstrument();  // the hand is at it: takes it, or puts it back

protected:
    // ---- Who gets the instrument.
    PlayerStateManager* OtherUser() const;  // who is first in its queue, unless that is this character
    bool GivesWayToAutomatic();             // if not, whoever plays it has to stop
    void TakeInstrument();                  // to play it at one's own seat
    void GiveBackInstrument();              // and the seat

    // ---- At home an instrument stands somewhere else than it is played. Each frame, until they are true.
    bool Fetch(const platform::SceneObject& seat);  // one is in the seat, with the instrument in hand
    bool BringBack();                               // it stands in its place again
    // As GoesOn, once it is brought back.
    bool KeepsPlaying(EPlayerActions action);

    // ---- Playing.
    void StartAnimation();
    void StopAnimation();  // also puts down at once what is still in the hands
    void HoldPosition(const platform::SceneObject* spot);
    bool IsPickingUp() const;
    void PlaySound();
    void UnfoldCroma();  // if the video has one
    void ShowWebcam();   // while the Vidstar records
    void MoveOn();       // those whom nobody steers look for something else to do

    platform::Ref<TGenericInstrument> instrument;
    bool started = false;

private:
    enum class Step { Comes, Reaches, Carries, Stands };
    bool Reach();
    void StopPlaying();

    ShortWalk walk_;
    Step step_{};
    bool hasInstrument_ = false, bringsBack_ = false;
    float reachedFor_ = 0;  // seconds
    platform::Ref<TCroma> croma_;
    Webcam webcam_;
    bool showsScenery_ = false, hushesMusic_ = false;
};
