// What all states share in which somebody records in the kitchen.
#pragma once
#include "characters/content/cooking/CookSpot.h"
#include "characters/states/house/BaseHouseState.h"

class TGenericUtensilio;

class BaseCocinaState : public BaseHouseState {
public:
    using BaseHouseState::BaseHouseState;

    void OnEnterState() override;
    void OnExitState() override;

protected:
    enum Needs { Tool, ToolAndFood };
    // Takes the order's plan, and the place. Without such a place or thing, or if somebody else comes first,
    // the state ends.
    void TakePlace(Needs needs, bool automatic);
    void TakeTool();        // the one to prepare with
    void StartTechnique();  // shows how one uses it
    // Every frame. False until the cook stands at the worktop; there it begins.
    bool HoldPlace();
    virtual void Begin() = 0;
    bool HasBegun() const { return hasBegun_; }

    CocinaStateData cocinaData;
    CookSpot spot{manager};
    platform::Ref<TGenericUtensilio> tObject1;

private:
    bool hasBegun_ = false;
};
