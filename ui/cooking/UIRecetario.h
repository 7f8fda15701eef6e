// All recipes the player knows, by cuisine.
#pragma once
#include "ui/framework/UIWindowScreen.h"

class UIRecetario : public UIWindowScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void InstantiateAll();
    void FilterCategory(int gastronomiaId);
    void enableTexts(bool atleastone, int type);
    void RBClick();
    void LBClick();
    void onClickClose();
    void OnButtonClose() override { onClickClose(); }
    void EstadoBotones() {}
};
