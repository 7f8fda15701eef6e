// Explains seasons before the first one changes.
#pragma once
#include "ui/framework/UIGenericScreen.h"

class UIModaSeasonsTutorial : public UIGenericScreen {
public:
    void Out(delegate_OutFinished callback) override;
    void OnCloseTutorial();
};
