// The talent tree of the channel: what one can do, and what one is good at.
#pragma once
#include "ui/framework/UIGenericScreen.h"

enum class HUDOptions : int;

class UITalents : public UIGenericScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void ToActives();
    void ToPasives();
    void OnHUDOption(HUDOptions op);
    void OnButtonClose();
};
