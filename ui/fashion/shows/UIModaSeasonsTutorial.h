// Explains seasons before the first one changes.
#pragma once
#include "ui/framework/UIWindowScreen.h"

class UIModaSeasonsTutorial : public UIWindowScreen {
public:
    void Out(delegate_OutFinished callback) override;
    void OnCloseTutorial();
    void OnButtonClose() override { OnCloseTutorial(); }
};
