// Two record a video together at one thing. The player's character leads: it calls the partner to the second
// spot, begins for both when both stand ready, and sends the partner away at the end.
#pragma once
#include <string_view>

#include "characters/content/video/Webcam.h"
#include "characters/machine/EPlayerActions.h"
#include "characters/machine/EPlayerStates.h"
#include "characters/states/house/BaseHouseState.h"

class BaseDuoState : public BaseHouseState {
public:
    struct Duo {
        EPlayerStates state;
        EPlayerActions action;
        std::string_view trigger, playing;  // how both bodies begin, and the tag of playing
    };
    BaseDuoState(PlayerStateManager& manager, const Duo& duo) : BaseHouseState(manager), duo_(duo) {}

    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;
    void DoItWithMe();

protected:
    virtual platform::SceneObject* GetOwnSpot() const = 0;
    virtual bool MayUse() { return true; }    // on arrival; who can't has given up or paused the order
    virtual void OnBegin() {}                 // for each of the two
    virtual void KeepPlace();                 // every frame from then on
    virtual bool HasGotUp() { return true; }  // every frame once it is over, until it says yes

    platform::Ref<PlayerStateManager> targetPlayer;
    bool IAmActive = true, started = false;

private:
    bool TakeTurn();
    void GetReady(const platform::SceneObject& spot);
    void Begin();

    const Duo duo_;
    Webcam webcam_;
    bool usesThing_ = false, isReady_ = false, hasCalled_ = false;
};
