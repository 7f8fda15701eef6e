// Records a cooking video without the player's help: a whole dish, or how one uses a tool.
#pragma once
#include "characters/content/cooking/BaseCocinaState.h"

class TGenericIngrediente;

class CookingAlone : public BaseCocinaState {
public:
    void OnEnterState() override;
    void OnUpdate() override;
    void OnExitState() override;

protected:
    CookingAlone(PlayerStateManager& manager, EPlayerActions action, Needs needs)
        : BaseCocinaState(manager), action_(action), needs_(needs) {}
    void Begin() override;
    virtual void TakeUpTool() = 0;
    virtual void Work() {}  // every frame

private:
    const EPlayerActions action_;
    const Needs needs_;
};

class PlayerHouseCocinaStateAuto : public CookingAlone {
public:
    explicit PlayerHouseCocinaStateAuto(PlayerStateManager& manager)
        : CookingAlone(manager, EPlayerActions::PA_HouseCocinaAuto, ToolAndFood) {}

    void OnExitState() override;

protected:
    void TakeUpTool() override;
    void Work() override;

private:
    platform::Ref<TGenericIngrediente> ingrediente;
};

class PlayerHouseCocinaStateTecnicaAuto : public CookingAlone {
public:
    explicit PlayerHouseCocinaStateTecnicaAuto(PlayerStateManager& manager)
        : CookingAlone(manager, EPlayerActions::PA_HouseCocinaTecnicaAuto, Tool) {}

protected:
    void TakeUpTool() override;
};
