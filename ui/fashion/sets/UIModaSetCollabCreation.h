// Tells a collaborator what kind of outfit to design.
#pragma once
#include "ui/framework/UIWindowScreen.h"

class PlayerStateManager;

class UIModaSetCollabCreation : public UIWindowScreen {
public:
    platform::Ref<PlayerStateManager> playerCreator;
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void SetData(PlayerStateManager& character);
    void UpdateCostValues();
    void OnStyleChange(int value);
    void OnBrandChange(int value);
    void OnSeasonChange(int value);
    void OnBudgetChange(int value);
    void OnClothChange(int value);
    void OnButonCreate();
    void StartCreation();
    void CloseButton();
    void OnButtonClose() override { CloseButton(); }
};
