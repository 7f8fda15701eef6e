// What all states share in which somebody works at a fashion workbench: the place, the tools in the hands,
// and what moves on the bench meanwhile.
#pragma once
#include "characters/states/house/BaseHouseState.h"
#include "platform/core/Routine.h"
#include "world/SceneRefs.h"

class TGenericTaller;

class BaseWorkbenchState : public BaseHouseState {
public:
    using BaseHouseState::BaseHouseState;

    void OnExitState() override;

protected:
    void BeginWork(TGenericTaller& bench, platform::SceneObject* spot);
    void WearOutfit();  // the one that the video is about, until one leaves
    void HoldPlace();   // every frame
    void Sit(platform::SceneObject& chair);
    void GetUp(platform::SceneObject* spot);  // if one sits
    bool IsWorking() const { return isWorking_; }

    platform::Ref<TGenericTaller> workbench;

private:
    static platform::Routine TakeTools(platform::Ref<BaseWorkbenchState> self);
    void HoldChair();

    Node spot_, chair_, tools_[2];
    platform::Routines::Id taking_ = 0;
    bool isWorking_ = false, sits_ = false;
};
