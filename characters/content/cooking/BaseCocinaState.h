// What all states share in which somebody records in the kitchen.
#pragma once
#include "characters/content/cooking/CookSpot.h"
#include "characters/states/house/BaseHouseState.h"

class TGenericUtensilio;

class BaseCocinaState : public BaseHouseState {
public:
    using BaseHouseState::BaseHouseState;

    void OnExitState() override;

protected:
    enum Needs { Tool, ToolAndFood };
    // Takes the order's plan, and the place. False: there is no such place or thing, or somebody else comes
    // first; the state has ended.
    bool TakePlace(Needs needs, bool automatic);
    void TakeTool();        // the one to prepare with
    void StartTechnique();  // shows how one uses it
    void StandExactly();
    void HoldPlace();  // every frame

    CocinaStateData cocinaData;
    CookSpot spot{manager};
    platform::Ref<TGenericUtensilio> tObject1;
};
