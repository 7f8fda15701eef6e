// Explains seasons once, after the tutorial; then comes the news of the current one.
#pragma once
#include "ui/fashion/shows/UnhurriedScreen.h"

class UIModaSeasonsTutorial : public UnhurriedScreen {
public:
    void Out(delegate_OutFinished callback) override;
};
