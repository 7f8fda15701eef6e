// What one sees while taking a selfie.
#pragma once
#include "ui/framework/UIGenericScreen.h"

class UISelfieScreen : public UIGenericScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void OnTakePhoto();
    void OnCancel() override;
};
