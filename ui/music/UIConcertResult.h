// How the concert went, and what it earned.
#pragma once
#include "ui/framework/UIGenericScreen.h"

enum class Escenario : int;

class UIConcertResult : public UIGenericScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void Default();
    void InitializeData();
    void Next();
    void ButtonClose();
    void SetConcertImage(Escenario scene);
};
