// News that comes by itself. Its button shows after two seconds, so that nobody closes it by accident.
#pragma once
#include "platform/core/Routine.h"
#include "ui/framework/UIWindowScreen.h"

class UnhurriedScreen : public UIWindowScreen {
public:
    void In(delegate_InFinished callback) override;
    void OnCancel() override;

private:
    platform::Routine ShowButton();
};
